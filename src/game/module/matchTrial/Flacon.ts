import { anchorInMiddle } from '#core/utils/middle';
import { type DisplayObject, Ease, Tween } from '#engine';
import type { MatchTrialView } from './MatchTrialView.ts';

const A = 'assets/ui/places/trial/';
const RISING = 500;
const PRESSED = 160;
/** The flacon's hollow in its picture, and how much of that the golden line stands at. */
const HOLLOW = { top: 160, foot: 297 };
const GOAL = 0.6;
/** The silk ball lies at the left, as in a mirror. */
const BALL = { scaleX: -1, scaleY: 1 };

/** Her outfit, distilled: its strength fills the flacon, and the golden line is what the level asks for. */
export class Flacon {
  private readonly level = { part: 0 };
  private theme = 0;

  constructor(private readonly view: MatchTrialView) {
    anchorInMiddle(view.imgAtomiser);
  }

  show(theme: number, power: number, asked: number): void {
    if (theme !== this.theme) this.dress(theme);
    const part = asked ? Math.min(1, (power / asked) * GOAL) : 0;
    Tween.get(this.level, { override: true, onChange: this.fill, onChangeObj: this }).to(
      { part },
      RISING,
      Ease.quadOut,
    );
  }

  /** The colour, the stopper and the sparks belong to the theme. */
  private dress(theme: number): void {
    this.theme = theme;
    const { imgEssence, imgSurface, imgStopper, imgAtomiser } = this.view;
    const parts = { essence: imgEssence, surface: imgSurface, stopper: imgStopper, atomiser: imgAtomiser };
    for (const [name, image] of Object.entries(parts)) image.source = `${A}${name}_${theme}.png`;
  }

  private fill(): void {
    const { grpEssence, imgSurface } = this.view;
    const { part } = this.level;
    const top = HOLLOW.foot - part * (HOLLOW.foot - HOLLOW.top);
    grpEssence.visible = imgSurface.visible = part > 0.01;
    grpEssence.clip = { x: 0, y: top, width: grpEssence.width, height: grpEssence.height };
    imgSurface.y = top - imgSurface.height / 2;
  }

  /** The silk ball blows the scent to the examiner. */
  press(): void {
    const { scaleX, scaleY } = BALL;
    Tween.get<DisplayObject>(this.view.imgAtomiser, { override: true })
      .to({ scaleX: scaleX * 0.86, scaleY: scaleY * 0.9 }, PRESSED / 2)
      .to({ scaleX, scaleY }, PRESSED, Ease.backOut);
  }

  stop(): void {
    Tween.removeTweens(this.level);
    Tween.removeTweens(this.view.imgAtomiser);
  }
}
