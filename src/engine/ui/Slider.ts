import { Ev, type StageTouch } from '../display/events.ts';
import { registerElement } from '../skin/elements.ts';
import { Range } from './Range.ts';

/** The player moves the skin's part `thumb` along the bar; `Ev.CHANGE` tells of every new value. */
export class Slider extends Range {
  /** Values are whole multiples of it; 0 for any value. */
  step = 0;

  constructor() {
    super();
    this.touchChildren = false;
    this.on(Ev.TOUCH_BEGIN, this.grabbed, this);
    this.on(Ev.TOUCH_MOVE, this.dragged, this);
  }

  protected override rangeChanged(): void {
    this.placesDirty = true;
    this.markUpwards();
  }

  protected override arrange(width: number, height: number): void {
    super.arrange(width, height);
    const thumb = this.part('thumb');
    thumb?.setLayoutPosition(Math.round((width - thumb.width) * this.partOf(this.value)), Number.NaN);
  }

  private grabbed(event: StageTouch): void {
    const { stage } = this;
    if (!stage) return;
    // Neither a scroller around it takes the finger away, nor the next finger.
    stage.takeTouch(this);
    stage.keepsFinger = true;
    this.dragged(event);
  }

  private dragged(event: StageTouch): void {
    if (this.stage?.touchOwner !== this) return;
    const room = this.width - (this.part('thumb')?.width ?? 0);
    const part = room > 0 ? (event.local.x - (this.width - room) / 2) / room : 0;
    const value = this.minimum + part * (this.maximum - this.minimum);
    const before = this.value;
    this.value = this.step ? Math.round(value / this.step) * this.step : value;
    if (this.value !== before) this.emit(Ev.CHANGE);
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    slider: Slider;
  }
}
registerElement('slider', Slider);
