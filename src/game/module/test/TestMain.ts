/*
 * Plays a cross-fade on two stacked pictures: each tap of the button flips a flag and sends both
 * through the same scales, up or down, while only the upper one changes its opacity.
 */
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, type Group, type Parts, Tween } from '#engine';

export interface TestMain extends Parts<'TestMainSkin'> {}
/** For developers: two pictures grow or shrink through each other. */
export class TestMain extends BaseUxView {
  clickBtnState = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TestMainSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btn, this.onBtnClick);
    const { width, height } = this.grpScrollRect;
    // Cuts the growing pictures off at the group's own edges; its size comes from the skin.
    this.grpScrollRect.clip = { x: 0, y: 0, width, height };
  }

  private onBtnClick(): void {
    this.clickBtnState = !this.clickBtnState;
    if (this.clickBtnState) this.toBig(this.imgB, this.imgA);
    else this.toSmall(this.imgB, this.imgA);
  }

  toBig(upper: DisplayObject, lower: DisplayObject): void {
    // Opacity stays 0 in the first step, rises to 1 in the second and has no entry for the third,
    // so it stays 1.
    zoom(upper, [1, 1.4, 1.8, 2.2], [0, undefined, 1]);
    zoom(lower, [1, 1.4, 1.8, 2.2], [1]);
  }

  toSmall(upper: DisplayObject, lower: DisplayObject): void {
    zoom(upper, [2.2, 1.8, 1.4, 1], [1, undefined, 0]);
    zoom(lower, [2.2, 1.8, 1.4, 1], [1]);
  }
}

/**
 * Milliseconds for each step; four scales make three steps, 3000 in all.
 */
const STEP = 1000;

/** From the first scale and opacity to each of the next in a step; an opacity that is missing stays. */
function zoom(image: DisplayObject, scales: number[], alphas: (number | undefined)[]): void {
  image.scaleX = image.scaleY = scales[0]!;
  image.alpha = alphas[0]!;
  const tween = Tween.get(image);
  for (let i = 1; i < scales.length; i++) {
    const scale = { scaleX: scales[i], scaleY: scales[i] };
    tween.to(alphas[i] === undefined ? scale : { ...scale, alpha: alphas[i] }, STEP);
  }
}
