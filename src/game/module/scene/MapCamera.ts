import { ScrollBarType } from '#core/stage/ScrollBarType';
import { UxUtils } from '#core/stage/UxUtils';
import { type Group, type Scroller, Tween } from '#engine';

const ZOOM = 200;

/** Leads the player's look along the street. */
export class MapCamera {
  constructor(
    private readonly scroller: Scroller,
    private readonly near: Group,
    private readonly far: Group,
  ) {}

  moveTo(x: number, ms = 400, callback?: () => void): number {
    this.stop();
    const scrollX = Math.max(0, Math.min(x, UxUtils.getScrollBottomPosition(this.scroller, ScrollBarType.HScrollBar)));
    const way = Tween.get(this.near).to({ scrollX }, ms);
    if (callback) way.call(callback);
    return scrollX;
  }

  stop(): void {
    Tween.removeTweens(this.near);
  }

  /** From afar everything shows anyway. */
  show(place: Group): number | undefined {
    this.scroller.stop();
    if (this.near.scaleX !== 1) return undefined;
    return this.moveTo(place.x - (this.scroller.width - place.width) / 2);
  }

  /** `x` is where the look rests, as the map shows now; else its middle. */
  zoom(isNear: boolean, x?: number): void {
    const { scroller, near, far } = this;
    const scale = isNear ? 1 : scroller.width / near.contentWidth;
    const range = Math.max(0, near.contentWidth * scale - scroller.width);
    const wanted = x === undefined ? range / 2 : x / near.scaleX - scroller.width / 2;
    this.stop();
    scroller.stop();
    near.scrollX = near.scrollY = 0;
    Tween.get(near).to({ scrollX: Math.max(0, Math.min(wanted, range)), scaleX: scale, scaleY: scale }, ZOOM);
    Tween.get(far, { override: true }).to({ scaleX: scale, scaleY: scale }, ZOOM);
  }
}
