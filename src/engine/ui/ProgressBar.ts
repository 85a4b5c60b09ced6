import type { DisplayObject } from '../display/DisplayObject.ts';
import { Ev } from '../display/events.ts';
import { registerElement } from '../skin/elements.ts';
import { motion } from '../skin/tokens.ts';
import type { Label } from '../text/Label.ts';
import { Ease } from '../tween/Ease.ts';
import { Tween } from '../tween/Tween.ts';
import { Range } from './Range.ts';

/**
 * Fills the skin's part `thumb` up to the value, and writes the value on the part `labelDisplay`. On the stage the fill
 * slides to a new value; `Ev.END` tells that it has arrived.
 */
export class ProgressBar extends Range {
  /** Where the fill grows to. */
  direction: 'right' | 'left' | 'down' | 'up' = 'right';
  /** How long the fill takes to a new value; at 0 it jumps. */
  slideDuration: number = motion.progress.ms;

  private readonly slide = { value: 0 };
  /** The value that the slide leads to. */
  private goal = 0;
  /** How far the last layout moved the fill from its place. */
  private shift = { x: 0, y: 0 };

  /** What the bar shows at the moment: on its way to the value, or the value itself. */
  get shownValue(): number {
    return this.fit(this.slide.value);
  }

  protected override rangeChanged(): void {
    const { slide, value } = this;
    // A bar that is set to the same value again and again still arrives in time.
    if (this.goal === value && this.slideDuration > 0) return this.redraw();
    this.goal = value;
    Tween.removeTweens(slide);
    if (this.stage && this.slideDuration > 0 && slide.value !== value) {
      Tween.get(slide, { onChange: this.redraw, onChangeObj: this })
        .to({ value }, this.slideDuration, Ease.quadOut)
        .call(() => this.emit(Ev.END));
    } else slide.value = value;
    this.redraw();
  }

  /** Overridden: the text for the shown value. */
  protected labelText(value: number, maximum: number): string {
    return `${Math.round(value)}/${maximum}`;
  }

  /** Overridden: how much of the fill shows, from 0 to 1. */
  protected filledPart(): number {
    return this.partOf(this.shownValue);
  }

  /** Overridden: makes the fill, which stands at its full size, as long as it is to be. */
  protected drawFill(thumb: DisplayObject, part: number): void {
    const { width, height } = thumb;
    const upright = this.direction === 'down' || this.direction === 'up';
    const whole = upright ? height : width;
    const length = Math.round(whole * part);
    const before = this.direction === 'left' || this.direction === 'up' ? whole - length : 0;
    const area = upright ? { x: 0, y: before, width, height: length } : { x: before, y: 0, width: length, height };
    // A short fill is cut off: squeezed, the borders of its picture would lose their shape.
    const cut = length < SHORTEST;
    thumb.clip = cut ? area : null;
    this.shift = cut ? { x: 0, y: 0 } : { x: area.x, y: area.y };
    if (cut) return;
    thumb.setLayoutSize(area.width, area.height);
    this.moveFill(thumb, area.x, area.y);
  }

  protected override arrange(width: number, height: number): void {
    const thumb = this.part('thumb');
    if (thumb) this.moveFill(thumb, -this.shift.x, -this.shift.y);
    super.arrange(width, height);
    if (thumb) this.drawFill(thumb, this.filledPart());
  }

  protected override skinApplied(): void {
    super.skinApplied();
    this.shift = { x: 0, y: 0 };
    this.redraw();
  }

  protected override onRemoved(): void {
    super.onRemoved();
    Tween.removeTweens(this.slide);
    this.slide.value = this.goal;
    this.redraw();
  }

  private redraw(): void {
    this.placesDirty = true;
    this.markUpwards();
    const label = this.part<Label>('labelDisplay');
    if (!label) return;
    const shown = this.shownValue;
    const text = this.labelText(shown, this.maximum);
    // A subclass may send the bar elsewhere when it is asked for a text.
    if (shown === this.shownValue) label.text = text;
  }

  private moveFill(thumb: DisplayObject, x: number, y: number): void {
    if (x || y) thumb.setLayoutPosition(thumb.x - thumb.boxOffsetX + x, thumb.y - thumb.boxOffsetY + y);
  }
}

const SHORTEST = 20;

declare module '../skin/elements.ts' {
  interface Elements {
    progressbar: ProgressBar;
  }
}
registerElement('progressbar', ProgressBar);
