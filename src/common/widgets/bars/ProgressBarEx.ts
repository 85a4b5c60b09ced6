import { registerClasses } from '#core/classes';
import { type Color, ProgressBar } from '#engine';
import { bound } from '../bound.ts';

/**
 * A progress bar that wraps when a level changes: it fills to the top, begins anew at the bottom and goes on to the new
 * value. Its skin needs a `labelDisplay` for that, shown or not: the bar looks where it is each time it writes the label.
 */
export class ProgressBarEx extends ProgressBar {
  /** The pictures of the track and of the fill: windows colour a bar with the latter. */
  @bound bgSoure = 'dayTask_json.dayTask_4';
  @bound thumbSoure = 'dayTask_json.dayTask_3';
  @bound labelColor: Color = 0xffffff;
  @bound labelSize = 20;

  /** The wrap that is due: after filling (above 0) or draining (below). */
  private goUp = 0;
  private _min = this.minimum;
  private _max = this.maximum;
  private _val = this.value;

  /** Where the bar goes, whatever it shows on the way. */
  get min(): number {
    return this._min;
  }
  get max(): number {
    return this._max;
  }
  get val(): number {
    return this._val;
  }

  /** Goes to a value, in another range if that is given; round the upper end (goUp > 0) or the lower one if wanted. */
  change(goUp: number, value: number, maximum = this._max, minimum = this._min): void {
    this.goUp = Math.trunc(goUp);
    this._val = Math.trunc(value);
    this._max = Math.trunc(maximum);
    this._min = Math.trunc(minimum);
    if (!this.goUp || !this.stage || !(this.slideDuration > 0)) return this.applyTarget();
    const end = this.goUp > 0 ? this.maximum : this.minimum;
    if (this.shownValue === end) this.wrap();
    else this.value = end;
  }

  protected override labelText(value: number, maximum: number): string {
    if ((this.goUp > 0 && value >= this.maximum) || (this.goUp < 0 && value <= 0)) this.wrap();
    return super.labelText(value, maximum);
  }

  private wrap(): void {
    this.jump(this.goUp > 0 ? this.minimum : this.maximum);
    this.applyTarget();
  }

  private applyTarget(): void {
    this.goUp = 0;
    this.minimum = this._min;
    this.maximum = this._max;
    this.value = this._val;
  }

  /** To a value without sliding. */
  protected jump(value: number): void {
    const { slideDuration, goUp } = this;
    this.goUp = this.slideDuration = 0;
    this.value = value;
    this.slideDuration = slideDuration;
    this.goUp = goUp;
  }
}

registerClasses({ ProgressBarEx });
