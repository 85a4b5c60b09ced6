import { GuideConfHelp } from '#config/helpers/GuideConfHelp';
import type { NewGuideConf } from '#config/rows/guide';
import { App } from '#core/App';
import { GuideConst } from './GuideConst.ts';

/** What a trigger tells: a number, or two that belong together. */
export type GuideArgument = number | readonly [number, number];

/** Decides whether a tutorial begins, and remembers in the player's client data that she has had it. */
export class GuideStepStart {
  readonly conf: NewGuideConf;
  private bDidImportantStep = false;
  /** What it may begin for only once in the player's life. Who leaves in the middle of it hasn't had it. */
  private onceKey: string | null = null;

  constructor(
    private readonly guideId: number,
    private readonly type: GuideConst,
    /** Testers start it whenever they like. */
    private readonly bTest = false,
  ) {
    this.conf = GuideConfHelp.getNewGuideConf(guideId, type)!;
    if (!this.isRepeated) this.bDidImportantStep = isSet(this.doneKey);
  }

  get maxStep(): number {
    return this.conf.maxStep;
  }

  bOpen(argument: GuideArgument): boolean {
    if (this.bTest) return true;
    if (this.bDidImportantStep || !this.accepts(argument || 0)) return false;
    if (this.conf.importantStep === 0) this.checkHasDidImportantStep(0);
    if (this.isRepeated) this.spend();
    return true;
  }

  /** The tutorial counts as done from its important step on: it doesn't begin again. */
  checkHasDidImportantStep(step: number): boolean {
    if (this.bDidImportantStep || this.isRepeated) return this.bDidImportantStep;
    this.bDidImportantStep = this.conf.importantStep <= step;
    if (this.bDidImportantStep) set(this.doneKey, this.onceKey);
    return this.bDidImportantStep;
  }

  /** Its occasion has passed, even if she hasn't seen enough of it. */
  spend(): void {
    set(this.onceKey);
  }

  /** It begins each time that its trigger comes. */
  private get isRepeated(): boolean {
    return this.conf.importantStep === this.conf.maxStep;
  }

  private get doneKey(): string {
    return `${this.guideId}_didImportantStep`;
  }

  private accepts(argument: GuideArgument): boolean {
    const { target } = this.conf;
    const [first, second] = pair(argument);
    const [from, to] = pair(target);
    const isTarget = first === from && second === to;
    switch (this.type) {
      case GuideConst.quest:
        return isTarget && App.ViewMgr.isShow('QuestView');
      case GuideConst.story:
        return isTarget && App.ViewMgr.isShow('PlotView');
      case GuideConst.firstOpenWin:
        return isTarget && this.once(`opened_${first}`);
      case GuideConst.lastChapterId:
        return this.once('lastChapterCondition');
      case GuideConst.firstOpenBuilding:
        return (
          isTarget &&
          App.getModel('BusinessModel').getBusinessData(first)?.level === 1 &&
          this.once(`fstOpenBuilding_${first}`)
        );
      case GuideConst.arenaGuide:
        return isTarget && this.once('arenaGuide');
      case GuideConst.guideStoryEnd:
        return true;
      case GuideConst.plotLose:
        return first >= from && first <= to && this.once(`plotLostGuide${from}_${to}`);
      default:
        return isTarget;
    }
  }

  private once(key: string): boolean {
    this.onceKey = key;
    return !isSet(key);
  }
}

const pair = (value: GuideArgument) => (typeof value === 'number' ? ([value, 0] as const) : value);

function isSet(key: string): boolean {
  return Boolean(App.getModel('CommModel').getClientDataValue(key));
}

function set(...keys: (string | null)[]): void {
  const model = App.getModel('CommModel');
  const news = keys.filter(key => key !== null);
  for (const key of news) model.setClientDataByKey(key, 1);
  if (news.length) App.getCtrl('CommCtrl').sendClientData();
}
