import type { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { TimerMgr } from '#core/time/TimerMgr';
import { Ev } from '#engine';
import { ProgressBarEx } from './ProgressBarEx.ts';

/** How long a sweep takes, and the last slide; after that the bar rests as long again. */
const STEP = 500;

/** A bar that is filled once for every level that was gained, and then shows the rest. Its scale goes to 100. */
export class CountProgressBar extends ProgressBarEx {
  /** The sweeps that are still to come. */
  private _num = 0;
  private _running = false;
  private sweeping = false;
  private _endValue = 0;
  private _endMaxValue = 100;
  private progressCb: CallFunc | null = null;
  private comCb: CallFunc | null = null;

  constructor() {
    super();
    this.on(Ev.END, this.swept, this);
  }

  /**
   * Sweeps that often, telling how many are left after each, and slides to the value. Asked again while it runs, it adds
   * the new sweeps and goes to the new end.
   */
  changeEx(
    sweeps: number,
    endValue: number,
    endMax: number,
    progressCb: CallFunc | null = null,
    completeCb: CallFunc | null = null,
  ): void {
    this._endValue = endValue;
    this._endMaxValue = endMax;
    this.progressCb = progressCb;
    this.comCb = completeCb;
    this._num += sweeps;
    if (this._running) return;
    this._running = true;
    this.next();
  }

  /** Shows a value at once; whoever waits for the end is not called. */
  stop(value: number, maximum: number): void {
    this.stopEx();
    this.slideDuration = 0;
    this.maximum = 100;
    this.value = percent(value, maximum);
  }

  stopEx(): void {
    TimerMgr.getInstance().remove(this.settled, this);
    this._num = 0;
    this._running = this.sweeping = false;
    this.progressCb?.free();
    this.comCb?.free();
    this.progressCb = this.comCb = null;
  }

  private next(): void {
    this.maximum = 100;
    this.slideDuration = STEP;
    if (this._num > 0) {
      this._num--;
      if (this.shownValue >= 100) this.jump(0);
      this.sweeping = true;
      this.value = 100;
    } else {
      this.value = percent(this._endValue, this._endMaxValue);
      TimerMgr.getInstance().doTimer(2 * STEP, 1, this.settled, this);
    }
  }

  private swept(): void {
    if (!this.sweeping) return;
    this.sweeping = false;
    this.progressCb?.exepn([this._num]);
    // Whoever was told may have stopped it.
    if (!this._running) return;
    this.jump(0);
    this.next();
  }

  private settled(): void {
    // Levels gained during the last slide have their sweeps too.
    if (this._num > 0) return this.next();
    this.jump(percent(this._endValue, this._endMaxValue));
    const { comCb } = this;
    this._running = false;
    this.progressCb = this.comCb = null;
    comCb?.exe();
  }

  /** Nothing moves off the stage: the bar stands at its end when it comes back. */
  protected override onRemoved(): void {
    super.onRemoved();
    if (this._running) this.stop(this._endValue, this._endMaxValue);
  }
}

function percent(value: number, maximum: number): number {
  return maximum > 0 ? (value / maximum) * 100 : 0;
}

registerClasses({ CountProgressBar });
