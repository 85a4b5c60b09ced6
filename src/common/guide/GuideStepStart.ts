import { GuideConfHelp } from '#config/helpers/GuideConfHelp';
import type { NewGuideConf } from '#config/rows/NewGuideConf';
import { App } from '#core/App';
import { GuideConst } from './GuideConst.ts';

/** What a trigger tells: a number, or two that belong together. */
export type GuideArgument = number | readonly [number, number];

/** Decides whether a tutorial begins, and remembers in the player's client data that she has had it. */
export class GuideStepStart {
  readonly conf: NewGuideConf;
  private bDidImportantStep = false;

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
    return true;
  }

  /** The tutorial counts as done from its important step on: it doesn't begin again. */
  checkHasDidImportantStep(step: number): boolean {
    if (this.bDidImportantStep || this.isRepeated) return this.bDidImportantStep;
    this.bDidImportantStep = this.conf.importantStep <= step;
    if (this.bDidImportantStep) set(this.doneKey);
    return this.bDidImportantStep;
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
      case GuideConst.lastChapterId:
        return once('lastChapterCondition');
      case GuideConst.firstOpenBuilding:
        return (
          isTarget &&
          App.getModel('BusinessModel').getBusinessData(first)?.level === 1 &&
          once(`fstOpenBuilding_${first}`)
        );
      case GuideConst.arenaGuide:
        return isTarget && once('arenaGuide');
      case GuideConst.guideStoryEnd:
        return true;
      case GuideConst.plotLose:
        return first >= from && first <= to && once(`plotLostGuide${from}_${to}`);
      default:
        return isTarget;
    }
  }
}

const pair = (value: GuideArgument) => (typeof value === 'number' ? ([value, 0] as const) : value);

/** True for the first time in the player's life. */
function once(key: string): boolean {
  if (isSet(key)) return false;
  set(key);
  return true;
}

function isSet(key: string): boolean {
  return Boolean(App.getModel('CommModel').getClientDataValue(key));
}

function set(key: string): void {
  App.getModel('CommModel').setClientDataByKey(key, 1);
  App.getCtrl('CommCtrl').sendClientData();
}
