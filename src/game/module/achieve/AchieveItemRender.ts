/*
 * Fills one row of the list from an Achievement and answers taps on its prize. dataChanged writes
 * texts, bar and plates at once, while the clip and the stars wait one frame in show. touchPrize
 * reads the same data later to choose between claiming and a mere look.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import type { Parts } from '#engine';
import { type Achievement, inWords, isCompleted, progressText } from './achievements.ts';

/** A star with its gap. */
const STAR = 32;

export interface AchieveItemRender extends Parts<'AchieveItemRenderSkin'> {}

/** An achievement: the prize can be had by a tap on it. */
export class AchieveItemRender extends BaseItemRender<Achievement> {
  constructor() {
    super();
    this.skinName = 'AchieveItemRenderSkin';
    this.imgBg.source = 'assets/ui/commom/panel_dixiao.png';
  }

  override initData(): void {
    super.initData();
    this.addTouchEvent(this.slot, this.touchPrize);
  }

  protected override dataChanged(): void {
    // Stands before the check for data, so that a row left empty doesn't go on playing.
    this.mcSuccess.stop();
    if (!this._data) return;
    const { id, title, des, awards, count, targetCount, targetType } = this._data;
    const isDone = isCompleted(this._data);
    const isReady = AchieveConfHelp.getIsSucces(id, App.getModel('AchieveModel').getAchieveById(id));
    this.labTitle.text = title;
    // The stars follow the title, which is taken to be one font size wide per character. Three
    // characters at a size of 30 would give 42 + 90 + 5 = 137.
    this.stars.left = 42 + [...title].length * this.labTitle.size + 5;
    this.labDes.text = formatLang(des, inWords(targetType, targetCount));
    this.slot.data = awards[0] ?? null;
    this.slot.alpha = isDone ? 0.5 : 1;
    this.progress.maximum = targetCount;
    this.progress.value = count;
    this.labCount.text = progressText(targetType, count, targetCount);
    this.imgTick.visible = this.imgDone.visible = isDone;
    this.imgRed.visible = this.imgReady.visible = isReady;
    this.show(isReady);
  }

  @delayFrame(1)
  private show(isReady: boolean): void {
    if (!this._data) return;
    if (isReady) this.mcSuccess.play();
    const { id, stage } = this._data;
    const stages = AchieveConfHelp.getAchieveMaxStage(id);
    this.stars.width = stages * STAR;
    this.stars.starMaxCount = stages;
    // The stage asked for next doesn't shine yet: at stage 3 two stars do, and three once that
    // last stage has been claimed.
    this.stars.starCount = stage === null ? 0 : stage - (isCompleted(this._data) ? 0 : 1);
  }

  private touchPrize(): void {
    const { id, awards, count, targetCount } = this._data!;
    // A completed entry also has its count at the target, so the count alone can't tell a claimed
    // prize from a waiting one.
    if (targetCount > count || isCompleted(this._data!)) App.ViewMgr.open(App.ViewConf.CommRewardTips, [awards]);
    else App.getCtrl('AchieveCtrl').CGetAward(id);
  }
}
