import { App } from '#core/App';
import { findClass } from '#core/findClass';
import { TimerMgr } from '#core/time/TimerMgr';
import { type DisplayObject, Ev, type Handler, type StageTouch, stage, takerOf } from '#engine';

const LONG_PRESS_GUIDE = 2;

/** Tells a long press of an object, which counts while the finger is still down, from a short one. */
export class LongPressComponent {
  static readonly LONG_PRESS_DURATION = 1000;
  /** So far the finger may stray. */
  static readonly LONG_PRESS_MAX_DIS = 10;

  /** A press that may still become something. */
  private isValid = false;
  /** Whichever of its pictures the finger is on. */
  private touched: DisplayObject | null = null;
  private start = { x: 0, y: 0 };
  private readonly handlers: [type: string, handler: Handler][] = [
    [Ev.TOUCH_BEGIN, this.began],
    [Ev.TOUCH_MOVE, this.moved],
    [Ev.TOUCH_END, this.ended],
    [Ev.TOUCH_CANCEL, this.drop],
    [Ev.TOUCH_RELEASE_OUTSIDE, this.drop],
  ];

  constructor(
    private target: DisplayObject | null,
    private thisArg: unknown,
    private longPressCB: (() => void) | null = null,
    private shortPressCB: ((touch: StageTouch) => void) | null = null,
  ) {
    for (const [type, handler] of this.handlers) target?.on(type, handler, this);
  }

  remove(): void {
    this.drop();
    for (const [type, handler] of this.handlers) this.target?.off(type, handler, this);
    this.target = this.longPressCB = this.shortPressCB = this.touched = null;
    this.thisArg = null;
  }

  /** Not while the tutorial waits for something else. */
  get hasLongPress(): boolean {
    const wanted = findClass('NewGuideMgr')?.getInstance().getCurrOperationType ?? 0;
    return this.longPressCB !== null && (wanted === 0 || wanted === LONG_PRESS_GUIDE);
  }

  private began({ target, stageX, stageY }: StageTouch): void {
    this.drop();
    this.isValid = true;
    this.touched = takerOf(target);
    this.start = { x: stageX, y: stageY };
    if (this.hasLongPress) {
      stage.keepsFinger = true;
      TimerMgr.getInstance().doTimer(LongPressComponent.LONG_PRESS_DURATION, 1, this.held, this);
    }
  }

  private moved({ target, stageX, stageY }: StageTouch): void {
    if (!this.isValid || !this.hasLongPress || takerOf(target) !== this.touched) return;
    const distance = Math.hypot(stageX - this.start.x, stageY - this.start.y);
    if (distance > LongPressComponent.LONG_PRESS_MAX_DIS) this.drop();
  }

  private held(): void {
    if (!this.isValid) return;
    this.drop();
    this.longPressCB?.call(this.thisArg);
  }

  private ended(touch: StageTouch): void {
    if (!this.isValid || takerOf(touch.target) !== this.touched) return;
    this.drop();
    this.shortPressCB?.call(this.thisArg, touch);
    App.SoundMgr.playUIClick();
  }

  private drop(): void {
    if (this.isValid) stage.keepsFinger = false;
    this.isValid = false;
    TimerMgr.getInstance().remove(this.held, this);
  }
}
