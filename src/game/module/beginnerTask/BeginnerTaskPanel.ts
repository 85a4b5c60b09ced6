import { SuitFigure } from '#common/dressUp/SuitFigure';
import { AchieveEvents } from '#common/events/AchieveEvents';
import { BeginnerTaskEvents } from '#common/events/BeginnerTaskEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { BeginnerTaskConfHelp } from '#config/helpers/BeginnerTaskConfHelp';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { TaskConfig } from '#config/rows/quest';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { delayFrame } from '#core/time/wrappers';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type EngineEvent, Ev, type Parts, type StageTouch, Tween } from '#engine';
import type { WeifareView } from '../weifare/WeifareView.ts';
import { BeginnerTaskItem } from './BeginnerTaskItem.ts';

/** The branch as the code counts on it: its length, and what belongs to the great prize at its end. */
const [LENGTH, PRIZE, EDGE] = [542, 142, 8];
const [STAGE, LAST_STAGE] = [100, 124];
/** Where that begins on the screen, and how much longer it is there. */
const BRANCH = { x: -30, scale: 1.13 };
/** How high the blossoms hang: the wood climbs and falls. */
const HEIGHTS = [179, 103, 152, 71];
const MIDDLE = 47.5;

const OVER = '活动已结束';
const SECOND = 1000;
const DAYS = [1, 2, 3, 4, 5, 6, 7];
/** Behind the peony, and in the middle of the page. */
const BEHIND = { x: 590, y: 745, scaleX: 0.79, scaleY: 0.79 };
const STEP = 320;

export interface BeginnerTaskPanel extends Parts<'BeginnerTaskPanelSkin'> {}

/** The tasks of the first week, day by day, and the blossoms that their points open. */
export class BeginnerTaskPanel extends BaseUxView {
  private readonly her: SuitFigure;
  private readonly chests: BeginnerTaskItem[];
  private tasks: readonly TaskConfig[] = [];
  /** She stands in the middle, and nothing else shows. */
  private isPreview = false;

  constructor() {
    super();
    this.skinName = 'BeginnerTaskPanelSkin';
    this.her = new SuitFigure(this.grpPosition);
    const [, ...rest] = BeginnerTaskConfHelp.getBeginnerQuestStageConfs();
    this.chests = rest.map(() => this.grpChests.addChild(new BeginnerTaskItem()));
    for (const [i, chest] of this.chests.entries()) {
      const x = Math.floor(((i + 1) * (LENGTH - PRIZE)) / rest.length) + EDGE;
      Object.assign(chest, { x: x - MIDDLE, y: HEIGHTS[i] ?? 0 });
    }
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.CHANGING, this.tabBar, this.chooseDay);
    this.addTouchEvent(this, this.tapped);
    addButtonClickSound(this.btnCk);
    UxUtils.setList(this.tabBar, DAYS);
  }

  /** With the place of a day; without it, or with the first, the one that has most to say. */
  override open(tab?: number): void {
    super.open();
    this.tabBar.selectedIndex = tab || BeginnerTaskConfHelp.getTabIdx();
    this.showDay();
    this.countDown();
    App.TimerMgr.doTimer(SECOND, 0, this.countDown, this);
    const suitId = BeginnerTaskConfHelp.getSuitId();
    const suit = ClosetConfHelp.getSuitConf(suitId ?? 0);
    this.btnCk.visible = suit !== undefined;
    this.labPrize.text = `大奖 · ${suit?.name ?? ''}`;
    if (suit) this.her.show(suitId);
    this.showFirst();
  }

  @delayFrame(1)
  private showFirst(): void {
    this.showChests();
    UxUtils.scrollToIndex(this.scrTab, this.tabBar, this.tabBar.selectedIndex);
  }

  protected override addModelEvents(): void {
    App.getModel('AchieveModel').addEventListen(AchieveEvents.NEW_DAY, this.refresh, this);
    App.getModel('QuestModel').addEventListen(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, this.refresh, this);
    const { BEGINNER_QUEST_INFO_CHANGE } = BeginnerTaskEvents;
    App.getModel('BeginnerTaskModel').addEventListen(BEGINNER_QUEST_INFO_CHANGE, this.refresh, this);
  }

  override close(): void {
    super.close();
    App.TimerMgr.remove(this.countDown, this);
    if (this.isPreview) this.endPreview();
  }

  private refresh(): void {
    UxUtils.setList(this.list, this.tasks);
    UxUtils.setList(this.tabBar, DAYS);
    this.showChests();
  }

  // ---- days

  private chooseDay(event: EngineEvent): void {
    App.SoundMgr.playUIClick();
    const day = this.tabBar.selectedIndex + 1;
    if (day <= BeginnerTaskConfHelp.getBeginnerQuestDay()) return this.showDay();
    App.TipsCtrl.popTip(`第${day}天解锁`);
    event.preventDefault();
  }

  private showDay(): void {
    this.tasks = [...BeginnerTaskConfHelp.getBeginnerQuestList(this.tabBar.selectedIndex + 1)];
    UxUtils.delaySetList(this.list, this.tasks);
    UxUtils.scrollToIndex(this.scroller, this.list, 0);
  }

  private countDown(): void {
    const left = BeginnerTaskConfHelp.getTaskTime();
    const isOver = left <= 0;
    const isNews = isOver && this.labTips.visible;
    this.labTips.visible = this.labTips.includeInLayout = !isOver;
    this.labTime.text = isOver
      ? OVER
      : App.DateUtils.getFormatBySecond(Math.ceil(left / SECOND), TimeFormat.WHOLE_DAYS);
    if (!isOver) return;
    App.TimerMgr.remove(this.countDown, this);
    if (isNews) this.refresh();
  }

  // ---- chests

  private showChests(): void {
    const rows = BeginnerTaskConfHelp.getBeginnerQuestStageConfs();
    for (const [i, chest] of [...this.chests, this.bigItem].entries()) chest.data = rows[i]!;
    const { activityExp = 0 } = App.getModel('BeginnerTaskModel').getInfoData() ?? {};
    this.labExp.text = `${activityExp}`;
    const end = BRANCH.x - this.imgSap.x + BRANCH.scale * (EDGE + this.progressOf(activityExp));
    this.imgSap.clip = { x: 0, y: 0, width: Math.max(0, end), height: this.imgSap.height };
  }

  /** How far the sap has risen, from 0 to the branch's end. */
  private progressOf(points: number): number {
    const needs = BeginnerTaskConfHelp.getBeginnerQuestStageConfs().map(row => row.activityExp);
    const reached = needs.filter(need => points >= need).length;
    if (reached === needs.length) return LENGTH - 2 * EDGE;
    const before = needs[reached - 1] ?? 0;
    const length = reached === needs.length - 1 ? LAST_STAGE : STAGE;
    return STAGE * reached + (length * (points - before)) / (needs[reached]! - before);
  }

  // ---- the suit

  private tapped({ target }: StageTouch): void {
    if (this.isPreview) this.endPreview();
    else if (target.isWithin(this.btnCk)) this.beginPreview();
  }

  private get host(): WeifareView | undefined {
    return App.ViewMgr.getView<WeifareView>('WeifareView');
  }

  private beginPreview(): void {
    this.isPreview = true;
    this.host?.showBeginnerPosition();
    this.grpPage.visible = this.grpHead.visible = false;
    this.grpClip.clip = null;
    this.her.show(BeginnerTaskConfHelp.getSuitId());
    const middle = { x: 360, y: this.height - this.grpGarden.y - 90, scaleX: 1.2, scaleY: 1.2 };
    Tween.get<DisplayObject>(this.grpPosition, { override: true }).to(middle, STEP, Ease.quadOut);
  }

  private endPreview(): void {
    this.isPreview = false;
    this.host?.hideBeginnerPosition();
    this.grpPage.visible = this.grpHead.visible = true;
    this.grpClip.clip = { x: 0, y: -60, width: 720, height: 608 };
    Tween.removeTweens(this.grpPosition);
    Object.assign(this.grpPosition, BEHIND);
    this.her.rest();
  }
}
