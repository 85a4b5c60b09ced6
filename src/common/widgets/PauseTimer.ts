import { clock } from '#engine';

/** Knows how much of a delay was left when it was paused. Start it again with that. */
export class PauseTimer {
  private _delay = 0;
  private _startTick = 0;
  private _pauseTick = 0;

  start(delay: number): void {
    this._delay = delay;
    this._startTick = clock.now;
  }

  pause(): void {
    this._pauseTick = clock.now;
  }

  getLastDelay(): number {
    return this._delay - (this._pauseTick - this._startTick);
  }
}
