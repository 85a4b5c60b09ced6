import { goToTask, leadsSomewhere } from '#common/unlock/goToTask';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { questProgress } from '#config/questProgress';
import type { TaskConfig } from '#config/rows/quest';
import type { Emblem } from '#content/art/kit/emblems';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';
import { role } from '#engine/skin';
import type { SQuest } from '#proto/gen/quest';

/** Recommending a product takes a shop that has come so far. */
const PROMOTE = 29;
/** Emblems by what a task asks for. */
const SIGNS: Record<number, Emblem> = {
  1: 'home',
  2: 'wardrobe',
  10: 'shirt',
  11: 'bag',
  15: 'welfare',
  18: 'coin',
  20: 'task',
  22: 'story',
  [PROMOTE]: 'city',
};
const TONES = ['gold', 'blush', 'sky', 'lilac', 'mint'];

export interface DayTaskList extends Parts<'DayTaskListSkin'> {}

/** A task of the day. */
export class DayTaskList extends BaseItemRender<SQuest> {
  constructor() {
    super();
    this.skinName = 'DayTaskListSkin';
  }

  private get task(): TaskConfig {
    return DayTaskConfHelp.getTaskConfig(this._data!.id)!;
  }

  override initData(): void {
    super.initData();
    this.addTouchEvent(this.btnGet, () => App.getCtrl('QuestCtrl').CQuestFinish(this._data!.id));
    this.addTouchEvent(this.btnGo, this.go);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, des, activityExp = 0, targets } = this.task;
    const [kind, parameter, count, extra] = targets[0]!;
    const { value, target } = questProgress(this._data);
    const isClaimed = App.getModel('DayTaskModel').getIsQuestFinish(id);
    const isReached = value >= target;
    const leads = leadsSomewhere(this.task);
    this.imgGround.source = `assets/ui/places/task/pass_${isClaimed ? 'off' : TONES[id % TONES.length]}.png`;
    this.imgSign.source = `kit_json.emblem_${SIGNS[kind] ?? 'task'}`;
    this.imgSign.alpha = isClaimed ? 0.5 : 1;
    this.labName.text = formatLang(des, parameter, count, extra);
    this.labName.textColor = isClaimed ? role.textSoft : role.text;
    this.progress.maximum = target;
    this.progress.value = value;
    this.labProgress.text = `${Math.min(value, target)}/${target}`;
    this.labReward.text = `+${activityExp}`;
    // The tutorial points at it by this name.
    this.btnGet.name = `task_${id}`;
    this.btnGet.enabled = this.imgRed.visible = isReached && !isClaimed;
    this.btnGet.visible = (!leads || isReached) && !isClaimed;
    this.btnGo.visible = leads && !isReached && !isClaimed;
    this.imgDone.visible = isClaimed;
  }

  private go(): void {
    if (this.task.targets[0]![0] === PROMOTE && !this.canPromote()) return;
    goToTask(
      this.task,
      () => App.ViewMgr.close('TaskSysView'),
      () => App.ViewMgr.open(App.ViewConf.TaskSysView, [0]),
    );
  }

  private canPromote(): boolean {
    const [place = 0] = (this.task.view?.[1] as number[] | undefined) ?? [];
    const row = BusinessConfHelp.getBusinessConfs()[place]!;
    const shop = App.getModel('BusinessModel').getBusinessData(row.id);
    if (shop && shop.level >= row.proPosOpenLevel) return true;
    App.TipsCtrl.popTip(formatLang(App._T.find('PopTips15'), row.name, row.proPosOpenLevel));
    return false;
  }
}
