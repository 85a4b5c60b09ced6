import { registerClasses } from '#core/classes';
import { TimerMgr } from '#core/time/TimerMgr';
import type { ProgressBar } from '#engine';
import { MovieClipSetter } from '../MovieClipSetter.ts';

const STEP = 10;
/** After so many steps without a movement the bar has arrived. */
const PATIENCE = 10;
/** The light is in the right part of its picture. */
const LIGHT = 62;

/** Sparks at the end of a bar, for as long as it fills. It stands beside the bar, in the same group. */
export class BarGlow extends MovieClipSetter {
  override effectSource = 'eff_bar';
  override playCount = -1;
  override playOnAdd = false;
  override autoRemove = false;
  private still = 0;

  /** Shows itself and goes along. */
  follow(bar: ProgressBar): void {
    this.still = 0;
    this.play();
    this.go(bar);
    TimerMgr.getInstance().removeAll(this);
    TimerMgr.getInstance().doTimer(STEP, 0, () => this.go(bar), this);
  }

  override stop(): void {
    TimerMgr.getInstance().removeAll(this);
    super.stop();
  }

  private go(bar: ProgressBar): void {
    const x = Math.round(bar.x + (bar.width * bar.shownValue) / bar.maximum - LIGHT);
    this.still = x === this.x ? this.still + 1 : 0;
    this.x = x;
    if (this.still >= PATIENCE) this.stop();
  }
}

registerClasses({ BarGlow });
