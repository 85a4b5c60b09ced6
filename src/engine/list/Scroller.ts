import type { DisplayObject } from '../display/DisplayObject.ts';
import { Ev, type StageTouch, type StageWheel } from '../display/events.ts';
import { Group } from '../display/Group.ts';
import type { Stage } from '../display/Stage.ts';
import { registerElement } from '../skin/elements.ts';
import { clock } from '../time/Clock.ts';
import { type Axis, ScrollAxis } from './ScrollAxis.ts';

/** "auto": the player may scroll when the content is longer than the scroller. */
export type ScrollPolicy = 'on' | 'off' | 'auto';

/** So far a finger moves before a scroller takes it away from a button. */
const SLOP = 16;
/** A tap on a content that still has further to go only stops it. */
const STILL = 8;

/**
 * Shows a part of a larger group, its `viewport`: the only child. The position is the viewport's `scrollX` and
 * `scrollY`, which anybody may set, tween or read; the content's size is its `contentWidth` and `contentHeight`.
 *
 * `Ev.CHANGE` tells of every change of the position, by the player or by program; `Ev.END` that the content has come to
 * rest after the player has moved it or `scrollTo` has.
 */
export class Scroller extends Group {
  scrollPolicyX: ScrollPolicy = 'auto';
  scrollPolicyY: ScrollPolicy = 'auto';
  /** Whether the content gives way a little beyond its ends. */
  bounces = true;

  private readonly xAxis = new ScrollAxis(this, 'x');
  private readonly yAxis = new ScrollAxis(this, 'y');
  /** The stage whose finger is watched, and where that was last. */
  private watched: Stage | null = null;
  private last = { x: 0, y: 0 };
  private dragging = false;
  /** The range that the position was last fitted to. */
  private readonly range = { x: 0, y: 0, width: 0, height: 0 };

  constructor() {
    super();
    this.on(Ev.TOUCH_BEGIN, this.fingerDown, this);
    this.on(Ev.WHEEL, this.wheeled, this);
  }

  get viewport(): Group | null {
    return (this.children[0] as Group | undefined) ?? null;
  }
  set viewport(value: Group | null) {
    if (value === this.viewport) return;
    this.removeChildren();
    if (value) this.addChild(value);
  }

  override addChildAt<T extends DisplayObject>(child: T, index: number): T {
    if (!(child instanceof Group)) throw new Error('A scroller scrolls a group');
    if (this.viewport && this.viewport !== child) throw new Error('A scroller has one child: its viewport');
    super.addChildAt(child, index);
    child.on(Ev.SCROLL, this.scrolledTo, this);
    return child;
  }

  override removeChild(child: DisplayObject): void {
    child.off(Ev.SCROLL, this.scrolledTo, this);
    super.removeChild(child);
  }

  /** The furthest positions: 0 when everything shows. */
  get maxScrollX(): number {
    return Math.max(0, (this.viewport?.contentWidth ?? 0) - this.width);
  }
  get maxScrollY(): number {
    return Math.max(0, (this.viewport?.contentHeight ?? 0) - this.height);
  }

  /** Moves there in the given time; an axis that is left out stays. */
  scrollTo(to: { x?: number; y?: number }, ms = 300): void {
    if (to.x !== undefined) this.xAxis.travel(Math.max(0, Math.min(to.x, this.maxScrollX)), ms);
    if (to.y !== undefined) this.yAxis.travel(Math.max(0, Math.min(to.y, this.maxScrollY)), ms);
    clock.onTick(this.tick, this);
  }

  /** Ends a throw, or a way that `scrollTo` began. */
  stop(): void {
    this.xAxis.stop();
    this.yAxis.stop();
  }

  /**
   * Overridden, or replaced by the owner: where a throw comes to rest. `target` is its natural end, which may lie outside
   * of the content; `from` is the position where the finger let go.
   */
  flingTarget(_axis: Axis, target: number, _from: number): number {
    return target;
  }

  canScroll(axis: Axis): boolean {
    const policy = axis === 'x' ? this.scrollPolicyX : this.scrollPolicyY;
    if (policy !== 'auto') return policy === 'on';
    return (axis === 'x' ? this.maxScrollX : this.maxScrollY) > 0;
  }

  // ---- layout

  protected override measure(): void {
    this.measuredWidth = this.viewport?.preferredWidth ?? 0;
    this.measuredHeight = this.viewport?.preferredHeight ?? 0;
  }

  protected override arrange(width: number, height: number): void {
    this.viewport?.setLayoutSize(width, height);
    this.viewport?.setLayoutPosition(0, 0);
    if (this.clip?.width !== width || this.clip.height !== height) this.clip = { x: 0, y: 0, width, height };
  }

  override layoutPass(): void {
    super.layoutPass();
    const { range, maxScrollX: x, maxScrollY: y, width, height } = this;
    if (range.x === x && range.y === y && range.width === width && range.height === height) return;
    Object.assign(range, { x, y, width, height });
    this.contentChanged();
  }

  /** The content or the scroller has another size: a position beyond the new end moves back to it. */
  protected contentChanged(): void {
    if (this.dragging) return;
    this.xAxis.fit();
    this.yAxis.fit();
  }

  // ---- the player

  private fingerDown(event: StageTouch): void {
    const { stage } = this;
    if (!stage || stage.touchOwner || !(this.canScroll('x') || this.canScroll('y'))) return;
    this.watch(stage);
    this.last = this.stageToLocal(event.stageX, event.stageY);
    // A finger on a moving content holds it, and taps nothing.
    if (this.xAxis.left > STILL || this.yAxis.left > STILL) this.take();
  }

  private fingerMoved(event: StageTouch): void {
    const at = this.stageToLocal(event.stageX, event.stageY);
    let x = at.x - this.last.x;
    let y = at.y - this.last.y;
    if (!this.dragging) {
      if (!this.isMeant(x, y)) return;
      this.take();
      // The content starts from where it stands, without a jump.
      x -= Math.max(-SLOP, Math.min(x, SLOP));
      y -= Math.max(-SLOP, Math.min(y, SLOP));
    }
    this.last = at;
    this.xAxis.drag(x);
    this.yAxis.drag(y);
  }

  private fingerUp(): void {
    this.unwatch();
    if (!this.dragging) return;
    this.dragging = false;
    this.xAxis.release();
    this.yAxis.release();
  }

  private fingerLost(): void {
    if (this.stage?.touchOwner === this) return;
    if (this.dragging) {
      // What is taken away from the player is no throw.
      this.xAxis.grab(clock.now);
      this.yAxis.grab(clock.now);
    }
    this.fingerUp();
  }

  /** A finger's way belongs to the scroller that goes its direction, the innermost of them. */
  private isMeant(x: number, y: number): boolean {
    const along: Axis = Math.abs(x) > Math.abs(y) ? 'x' : 'y';
    const across: Axis = along === 'x' ? 'y' : 'x';
    if (Math.max(Math.abs(x), Math.abs(y)) <= SLOP) return false;
    if (this.canScroll(along)) return true;
    return Math.min(Math.abs(x), Math.abs(y)) > SLOP && this.canScroll(across) && !this.isInScroller(along);
  }

  private isInScroller(axis: Axis): boolean {
    for (let p = this.parent; p; p = p.parent) if (p instanceof Scroller && p.canScroll(axis)) return true;
    return false;
  }

  private take(): void {
    this.dragging = true;
    this.xAxis.grab(clock.now);
    this.yAxis.grab(clock.now);
    clock.onTick(this.tick, this);
    this.stage!.takeTouch(this);
  }

  private watch(stage: Stage): void {
    this.watched = stage;
    stage.on(Ev.TOUCH_MOVE, this.fingerMoved, this);
    stage.on(Ev.TOUCH_END, this.fingerUp, this);
    stage.on(Ev.TOUCH_CANCEL, this.fingerLost, this);
  }

  private unwatch(): void {
    this.watched?.off(Ev.TOUCH_MOVE, this.fingerMoved, this);
    this.watched?.off(Ev.TOUCH_END, this.fingerUp, this);
    this.watched?.off(Ev.TOUCH_CANCEL, this.fingerLost, this);
    this.watched = null;
  }

  private wheeled(event: StageWheel): void {
    // A plain wheel also turns what only goes sideways.
    const sideways = !this.canScroll('y') && !this.isInScroller('y');
    const x = this.xAxis.roll(sideways ? event.deltaX || event.deltaY : event.deltaX);
    const y = this.yAxis.roll(event.deltaY);
    if (!x && !y) return;
    event.stopPropagation();
    clock.onTick(this.tick, this);
  }

  // ---- time

  private tick(elapsed: number, now: number): void {
    if (this.dragging) {
      this.xAxis.remember(now);
      this.yAxis.remember(now);
      return;
    }
    const x = this.xAxis.advance(elapsed);
    const y = this.yAxis.advance(elapsed);
    if (x || y) return;
    clock.offTick(this.tick, this);
    this.emit(Ev.END);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.unwatch();
    this.dragging = false;
    this.stop();
    clock.offTick(this.tick, this);
  }

  private scrolledTo(): void {
    if (this.hasListener(Ev.CHANGE)) this.emit(Ev.CHANGE);
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    scroller: Scroller;
  }
}
registerElement('scroller', Scroller);
