/*
 * Moves a display object through a short list of offsets, one on each tick, and then puts it back
 * where it stood. `shock` claims the target and picks the list, `start` notes the resting position
 * and hands `step` to the timer, and `step` finally calls `stop`, which frees the target. The
 * target field doubles as the busy flag.
 */
import type { DisplayObject } from '#engine';
import type { Point } from '../numbers/MathUtils.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { TimerMgr } from '../time/TimerMgr.ts';

declare module '#core/App' {
  interface Services {
    ShockUtils: ShockUtils;
  }
}

/** Shakes one thing at a time: a map up and down, a sprite from side to side. */
export class ShockUtils extends SingtonClass {
  static readonly MAP = 0;
  static readonly SPRITE = 1;

  readonly mapPoss: readonly Point[] = [
    { x: 0, y: 3 },
    { x: 0, y: 0 },
    { x: 0, y: -2 },
  ];
  readonly spritePoss: readonly Point[] = [
    { x: 5, y: 0 },
    { x: -5, y: 0 },
    { x: 5, y: 0 },
  ];
  /** How many times the places are gone through. */
  repeatCount = 1;

  private _target: DisplayObject | null = null;
  private _type = ShockUtils.MAP;
  private _shockPoss = this.mapPoss;
  /**
   * Offsets are added to this resting position, not to the current one, so they never pile up.
   */
  private _rx = 0;
  private _ry = 0;
  private _shockCount = 0;

  /** Does nothing while something else is shaking. */
  shock(type = ShockUtils.MAP, target: DisplayObject | null = null, repeat = 3): void {
    if (this._target) return;
    this._type = type;
    this._target = target;
    this._shockPoss = type === ShockUtils.MAP ? this.mapPoss : this.spritePoss;
    this.start(repeat);
  }

  start(repeat = 1): void {
    this.repeatCount = repeat;
    this._shockCount = 0;
    if (!this._target) return;
    this._rx = this._target.x;
    this._ry = this._target.y;
    TimerMgr.getInstance().doFrame(1, 0, this.step, this);
  }

  stop(): void {
    if (!this._target) return;
    // Has to run before the target is cleared, since `place` reads it.
    this.place({ x: 0, y: 0 });
    this._target = null;
    TimerMgr.getInstance().remove(this.step, this);
  }

  destroy(): void {
    this.stop();
  }

  private step(): void {
    // Three places gone through three times make nine moves; the tenth call ends the shake.
    if (this._shockCount >= this._shockPoss.length * this.repeatCount) return this.stop();
    this.place(this._shockPoss[this._shockCount % this._shockPoss.length]!);
    this._shockCount++;
  }

  private place(offset: Point): void {
    const target = this._target!;
    if (this._type === ShockUtils.SPRITE) target.x = this._rx + offset.x;
    target.y = this._ry + offset.y;
  }
}
