/*
 * Draws one quest as a row of the homework list, joining its config row with the progress and
 * claimed stages that the pass model holds for the same id. Each change of data works out
 * everything afresh: the stage to aim at, the text, the bar, and which of the two buttons may
 * show. A claim is just a request to the controller; the row learns the outcome when its data is
 * set again, and compares it with what it showed before to decide on the animation.
 */
import { GameWinManager } from '#common/unlock/GameWinManager';
import { goToTask, leadsSomewhere } from '#common/unlock/goToTask';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { eHomework, type PassQuestConf } from '#config/rows/passCheck';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { ObjectPool } from '#core/ObjectPool';
import { formatLang, StringUtils } from '#core/texts/StringUtils';
import { type DisplayObject, Ease, type Parts, Tween } from '#engine';

/**
 * Picked by id % 4, so a quest keeps its colour wherever it stands in the list: id 6 gives 'sky'.
 */
const COVERS = ['coral', 'mint', 'sky', 'lilac'];
const PROGRESS = '完成度:<font color=#1bae2d>{0}</font>/{1}';

export interface PassCheckTaskList extends Parts<'PassCheckTaskListSkin'> {}

/** An exercise book: a quest, with its next stage. */
export class PassCheckTaskList extends BaseItemRender<PassQuestConf> {
  /** The quest that it showed last, and the stages claimed then. */
  private shown = { id: 0, claimed: 0 };

  constructor() {
    super();
    this.skinName = 'PassCheckTaskListSkin';
  }

  /**
   * The claim handler reads the data at the moment of the tap, so a row that has since been given
   * another quest claims the one it now shows.
   */
  override initData(): void {
    super.initData();
    this.addTouchEvent(this.btnReceive, () => App.getCtrl('PassCheckCtrl').CPassQuestAward(this._data!.id));
    this.addTouchEvent(this.btnGoto, this.go);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, des, type, isExtra = false } = this._data;
    const { questList = [], isPaid = false } = App.getModel('PassCheckModel').getPassInfo() ?? {};
    const { awardedStage: claimed = 0, process = 0 } = questList.find(quest => quest.id === id) ?? {};
    // The stage to show is the one after the last claimed, capped at the last: with 3 stages, 1
    // claimed shows stage 2, and 3 claimed still shows stage 3. Without the cap a finished quest
    // would have no stage to read a target from.
    const stages = PassCheckConfHelp.getPassQuestStageMaxLen(id);
    const isDone = claimed >= stages;
    const { targetCount, exp } = PassCheckConfHelp.getPassQuestStageConf(id, Math.min(claimed + 1, stages))!;
    const isLocked = isExtra && !isPaid;
    const isReady = process >= targetCount;
    const count = Math.min(process, targetCount);

    // Extra comes before done, so an extra quest keeps its tartan cover even when it is finished.
    const cover = isExtra ? 'tartan' : isDone ? 'grey' : COVERS[id % COVERS.length];
    this.imgBook.source = `assets/ui/places/course/book_${cover}.png`;
    this.starCom.visible = this.starCom.includeInLayout = stages > 1 || type === eHomework.THIS_WEEK;
    this.starCom.show(claimed, stages);
    this.labExp.text = `+${exp}`;
    this.labDes.textFlow = StringUtils.parseHtmlText(
      formatLang(des, `<font color=#1bae2d>${count}</font>/${targetCount}`),
    );
    this.labProgress.textFlow = StringUtils.parseHtmlText(formatLang(PROGRESS, count, targetCount));
    this.progress.maximum = targetCount;
    this.progress.value = count;
    this.grpExtra.visible = isExtra;
    this.grpLock.visible = isLocked;
    this.imgYlq.visible = isDone;
    this.grpReward.visible = !isDone;
    // Both buttons lie on the same spot in the skin; isReady parts them, so at most one is
    // visible.
    this.btnReceive.visible = !isDone && !isLocked && isReady;
    this.btnGoto.visible = !isDone && !isLocked && !isReady && leadsSomewhere(this._data);
    // The id must match, or a row passed on to a quest with more claimed stages would celebrate
    // for nothing. The check has to come before shown is overwritten.
    if (this.shown.id === id && this.shown.claimed < claimed) this.celebrate(isDone);
    this.shown = { id, claimed };
  }

  /** Its experience flies to the board, and the teacher's stamp comes down. */
  private celebrate(isDone: boolean): void {
    const board = App.ViewMgr.getView('WeifareView')?.getUIChild('labPro');
    App.IconFlyUtils.flyIcon(this.imgExp, board, 400, false, 1, copy => {
      copy.removeFromParent();
      ObjectPool.push(copy);
    });
    if (!isDone) return;
    Tween.get<DisplayObject>(this.imgYlq, { override: true })
      .set({ scaleX: 1.8, scaleY: 1.8, alpha: 0 })
      .to({ scaleX: 1, scaleY: 1, alpha: 1 }, 160, Ease.quadIn);
  }

  /** She comes back to her homework, unless the place is another page of the same window. */
  private go(): void {
    // Inside the same window nothing is closed: a sysId selects the page, and without one the
    // window is opened with the params of the quest's view.
    const { view, sysId } = this._data!;
    const [key, params = null] = view ?? [];
    if (key !== 'WeifareView') {
      goToTask(
        this._data!,
        () => App.ViewMgr.close('WeifareView'),
        () => GameWinManager.setWinID(SystemInfo.WEIFARE_PASS_CHECK),
      );
    } else if (sysId) GameWinManager.setWinID(sysId, params);
    else App.ViewMgr.open(App.ViewConf.WeifareView, params);
  }
}
