import { type DisplayObject, Ease, Tween } from '#engine';

const WAY = 200;
const TIME = 200;
const SWING = 10;

/** Two pages that take turns: one slides out to the side and fades, the other comes in after it. */
export class PageTurner<P extends DisplayObject> {
  isTurning = false;

  constructor(
    public shown: P,
    public next: P,
  ) {}

  /** Forwards (1) or back (-1). */
  turn(direction: 1 | -1, done?: () => void): void {
    const { shown, next }: { shown: DisplayObject; next: DisplayObject } = this;
    this.isTurning = true;
    const rest = shown.x;
    Object.assign(next, { visible: true, alpha: 0, x: rest + WAY * direction });
    Tween.get(shown, { override: true }).to({ x: rest - WAY * direction, alpha: 0 }, TIME, Ease.quadIn);
    Tween.get(next, { override: true })
      .to({ x: rest, alpha: 1 }, TIME, Ease.quadOut)
      .call(() => {
        Object.assign(shown, { visible: false, alpha: 1, x: rest });
        [this.shown, this.next] = [this.next, this.shown];
        this.isTurning = false;
        done?.();
      });
  }

  /** The arrows beckon, as long as their window is open. */
  swing(left: DisplayObject, right: DisplayObject): void {
    for (const [arrow, by] of [
      [left, -SWING],
      [right, SWING],
    ] as const) {
      const { x } = arrow;
      Tween.get(arrow, { override: true, loop: true })
        .to({ x: x + by }, 1000)
        .to({ x }, 1000);
    }
  }
}
