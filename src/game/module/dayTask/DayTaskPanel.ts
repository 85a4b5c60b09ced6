import { DayTaskEvents } from '#common/events/DayTaskEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import type { RewardLiheCom } from '#common/widgets/RewardLiheCom';
import { eRunActionType } from '#common/widgets/rowMotions';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { App } from '#core/App';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Box, type DisplayObject, Ease, type Label, type Parts, Tween } from '#engine';
import { color, role } from '#engine/skin';
import type { SDailyQuestFinishAll, SQuest } from '#proto/gen/quest';
import { stagesReached } from './stagesReached.ts';

/** The bar's length, half a chest's width, and what the bar counts from one chest to the next. */
const [LENGTH, HALF, STAGE] = [500, 25, 100];
const FLOAT = { height: 8, ms: 1600 };
const NONE = -1;

export interface DayTaskPanel extends Parts<'DayTaskPanelSkin'> {}

/** The tasks of the day, and the chests that their points open. */
export class DayTaskPanel extends BaseUxView {
  private get model() {
    return App.getModel('DayTaskModel');
  }

  constructor() {
    super();
    this.skinName = 'DayTaskPanelSkin';
    for (const { com } of this.chests) com.showBg(false);
    this.progress.maximum = STAGE * this.chests.length;
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnAll, this.claimAll);
    for (const [i, { com }] of this.chests.entries()) this.addTouchEvent(com, () => this.touchChest(i + 1));
    Tween.get<DisplayObject>(this.grpShip, { loop: true, override: true })
      .to({ y: -FLOAT.height }, FLOAT.ms, Ease.sineInOut)
      .to({ y: 0 }, FLOAT.ms, Ease.sineInOut);
  }

  override open(): void {
    super.open();
    this.placeChests();
    this.model.upDayTaskRed();
    this.list.selectedIndex = 0;
    this.showChests();
    this.list.updateSource(DayTaskConfHelp.getDayTaskList());
  }

  protected override addModelEvents(): void {
    App.getModel('QuestModel').addEventListen(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, this.refresh, this);
    this.model.addEventListen(DayTaskEvents.QUEST_DAILYQUESTINFO_CHANGE, this.update, this);
    this.model.addEventListen(DayTaskEvents.QUESTDAILY_QUESTFINISHALL_CHANGE, this.claimedAll, this);
  }

  // ---- tasks

  private refresh(): void {
    this.list.updateSource(DayTaskConfHelp.getDayTaskList(), eRunActionType.Null);
    this.showClaimAll();
  }

  /** The row whose task has been claimed leaves. While all are being claimed, the answer to that tells which. */
  private update(): void {
    this.showChests();
    if (this.list.selectedIndex !== NONE) this.list.updateSource(DayTaskConfHelp.getDayTaskList());
  }

  private claimAll(): void {
    this.list.selectedIndex = NONE;
    App.getCtrl('DayTaskCtrl').CQuestDailyQuestFinishAll();
    App.Session.whenOver(() => this.giveUp());
  }

  /** The server has claimed nothing. */
  private giveUp(): void {
    if (this.list.selectedIndex !== NONE || !this.stage) return;
    this.list.selectedIndex = 0;
    this.refresh();
  }

  private claimedAll({ ids }: SDailyQuestFinishAll): void {
    const rows = (this.list.items as SQuest[]).flatMap(({ id }, i) => (ids.includes(id) ? [i] : []));
    const tasks = DayTaskConfHelp.getDayTaskList();
    this.list.selectedIndex = rows[0] ?? 0;
    if (rows.length > 1) this.list.updateSource(tasks, eRunActionType.EnterEff1, 0, 0, rows);
    else this.list.updateSource(tasks);
    this.showChests();
  }

  private showClaimAll(): void {
    const isReady = DayTaskConfHelp.getIsRedPoind();
    this.btnAll.enabled = isReady;
    if (!isReady) this.mcAll.stop();
    else if (!this.mcAll.effect?.visible) this.mcAll.play();
  }

  // ---- chests

  private get chests() {
    return [1, 2, 3, 4].map(n => ({
      com: this.part<RewardLiheCom>(`com${n}`)!,
      places: [this.part(`grpChest${n}`)!, this.part(`grpStage${n}`)!],
      ground: this.part<Box>(`imgStage${n}`)!,
      label: this.part<Label>(`labStage${n}`)!,
    }));
  }

  private placeChests(): void {
    const rows = DayTaskConfHelp.getDailyQuestStageList();
    for (const [i, { places, label }] of this.chests.entries()) {
      label.text = `${rows[i]?.activityExp ?? ''}`;
      for (const place of places) place.x = Math.floor((LENGTH * (i + 1)) / rows.length - HALF);
    }
  }

  private showChests(): void {
    const activity = this.model.getAllActivity();
    const rows = DayTaskConfHelp.getDailyQuestStageList();
    for (const [i, { com, ground, label }] of this.chests.entries()) {
      const { stage, activityExp } = rows[i]!;
      const isReached = activity >= activityExp;
      const isAwarded = this.model.getIsAwarded(stage);
      com.rewardState = isAwarded ? 2 : Number(isReached);
      RedPointUtils.showRedPoint2(com, isReached && !isAwarded, 0, 0.7, 12, 14);
      ground.fill = isReached ? color.gold[500] : color.white;
      label.textColor = isReached ? color.white : role.textSoft;
    }
    const { reached, fraction } = stagesReached(
      activity,
      rows.map(row => row.activityExp),
    );
    this.progress.value = STAGE * (reached + fraction);
    this.labActivity.text = `活跃度 ${activity}/${DayTaskConfHelp.getMaxactivityExp()}`;
    this.showClaimAll();
  }

  private touchChest(number: number): void {
    const row = DayTaskConfHelp.getDailyQuestStageList()[number - 1]!;
    if (this.chests[number - 1]!.com.rewardState === 1) App.getCtrl('DayTaskCtrl').CQuestDailyQuestStageAward(number);
    else App.ViewMgr.open(App.ViewConf.CommRewardTips, [row.award]);
  }
}
