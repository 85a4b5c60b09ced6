import { GameWinManager } from '#common/unlock/GameWinManager';
import { goToTask, leadsSomewhere } from '#common/unlock/goToTask';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BeginnerTaskConfHelp } from '#config/helpers/BeginnerTaskConfHelp';
import { questProgress } from '#config/questProgress';
import type { TaskConfig } from '#config/rows/quest';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { formatLang, StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import type { Parts } from '#engine';

const OVER = '活动已结束';
const TONES = ['blush', 'mint', 'lilac', 'gold'];

export interface BeginnerTaskList extends Parts<'BeginnerTaskListSkin'> {}

/** A task of the first week. */
export class BeginnerTaskList extends BaseItemRender<TaskConfig> {
  constructor() {
    super();
    this.skinName = 'BeginnerTaskListSkin';
  }

  override initData(): void {
    super.initData();
    this.addTouchEvent(this.slot, () => this.slot.popupItemTips());
    this.addTouchEvent(this.btnGet, this.claim);
    this.addTouchEvent(this.btnGo, this.go);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, des, targets, activityExp = 0, award } = this._data;
    const quest = App.getModel('QuestModel').getBeginnerQuestData(id) ?? { id, progressList: [] };
    const { value, target } = questProgress(quest);
    const isClaimed = App.getModel('BeginnerTaskModel').getInfoData()?.finishQidList.includes(id) ?? false;
    const isReady = BeginnerTaskConfHelp.getQuestRed(id);
    const isOver = !BeginnerTaskConfHelp.getTaskTime();
    const color = ColorUtil.getConditionColor1(value >= target);
    const have = `<font size=32 color=${color}>${Math.min(value, target)}</font><font size=32>/${target}</font>`;
    this.labName.textFlow = StringUtils.parseHtmlText(formatLang(des, targets[0]![1], have));
    this.imgGround.source = `assets/ui/places/task/label_${isClaimed ? 'off' : TONES[id % TONES.length]}.png`;
    this.progress.maximum = target;
    this.progress.value = value;
    this.labExp.text = `积分+${activityExp}`;
    this.labExp.visible = !isClaimed;
    this.slot.data = award[0] ?? null;
    this.slot.visible = award.length > 0;
    this.imgRed.visible = isReady && !isOver;
    this.btnGet.visible = isReady;
    this.btnGet.currentState = isOver ? 'disabled' : '';
    this.btnGo.visible = !isClaimed && !isReady && leadsSomewhere(this._data);
    this.imgDone.visible = isClaimed;
  }

  private claim(): void {
    if (BeginnerTaskConfHelp.getTaskTime()) App.getCtrl('QuestCtrl').CQuestFinish(this._data!.id);
    else App.TipsCtrl.popTip(OVER);
  }

  /** When she comes back, the task's day shows. */
  private go(): void {
    const { day } = BeginnerTaskConfHelp.getBeginnerQuestGroupConf(this._data!.id)!;
    goToTask(
      this._data!,
      () => App.ViewMgr.close('WeifareView'),
      () => GameWinManager.setWinID(SystemInfo.BEGINNER_TASK, [2, day - 1]),
    );
  }
}
