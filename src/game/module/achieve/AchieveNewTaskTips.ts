import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import { App } from '#core/App';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, type Group, type Parts, Tween } from '#engine';
import type { Achieve } from '#proto/gen/achieve';
import { progressText } from './achievements.ts';

const STEP = 100;
const STAY = 2000;
/** What an achievement often brings at the same moment: their names stand where the star flies. */
const PRESENTS = ['PopupView', 'ClothesGetNewTipsView', 'ClothesGetNewDrawingTips'];
const ABOVE = 24;
/** Where the star begins: long numbers push the bar back. */
const STAR = 388;

export interface AchieveNewTaskTips extends Parts<'AchieveNewTaskTipsSkin'> {}

/** A star flies past with what has just been achieved. Whatever lies below it can be tapped. */
export class AchieveNewTaskTips extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'AchieveNewTaskTipsSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  override open({ id, process }: Achieve): void {
    super.open();
    const { title, hasStage, targets } = AchieveConfHelp.getAchieveConfs()[id]!;
    const stage = hasStage ? AchieveConfHelp.getAchieveStage(id, process) : undefined;
    const [kind, , count] = targets[0]!;
    const target = stage?.targetCounts[0] ?? count;
    this.labTitle.text = `${title}${stage?.stage ?? ''}`;
    const { progress, grpTips, labCount } = this;
    Object.assign(progress, { maximum: target, value: 0 });
    labCount.text = progressText(kind, target, target, ' / ');
    const tooLong = Math.max(0, Number(labCount.left) + labCount.textWidth - STAR);
    progress.width -= tooLong;
    labCount.left = Number(labCount.left) - tooLong;
    labCount.text = progressText(kind, 0, target, ' / ');
    Object.assign(grpTips, { alpha: 0, scaleX: 0 });
    Tween.get<DisplayObject>(grpTips, { override: true })
      .to({ alpha: 1, scaleX: 1 }, STEP)
      .wait(STEP)
      .call(() => {
        progress.value = target;
        labCount.text = progressText(kind, target, target, ' / ');
      })
      .wait(STEP)
      .call(() => this.mcEff.play())
      .wait(STAY)
      .call(() => this.closeSelf());
    this.makeRoom();
  }

  /** Still before it can be seen. */
  @delayFrame(3)
  private makeRoom(): void {
    if (PRESENTS.some(key => App.ViewMgr.isShow(key))) Object.assign(this.grpTips, { bottom: Number.NaN, top: ABOVE });
  }
}
