import { BasicLayout, type Layout } from './BasicLayout.ts';
import { Dirty, DisplayObject, type TouchSearch } from './DisplayObject.ts';
import { Ev } from './events.ts';
import { Matrix } from './Matrix.ts';
import type { Stage } from './Stage.ts';

const basic = new BasicLayout();

/** Holds children, back to front, and places them by its layout. */
export class Group extends DisplayObject {
  readonly children: DisplayObject[] = [];
  /** Off: nothing below takes touches, and the group only in its own name. */
  touchChildren = true;

  private _fadesAsWhole = false;
  private _layout: Layout = basic;
  private _scrollX = 0;
  private _scrollY = 0;
  /** The room that the children take, scrolled or not; the layout writes it. */
  contentWidth = 0;
  contentHeight = 0;

  /** While it fades, nothing shows what lies behind it in the group: else a pale face has hair on it. */
  get fadesAsWhole(): boolean {
    return this._fadesAsWhole;
  }
  set fadesAsWhole(value: boolean) {
    this._fadesAsWhole = value;
    this.changed(Dirty.LOOK);
  }

  /** The children as a layout places them one after the other. */
  get inOrder(): readonly DisplayObject[] {
    return this.children;
  }

  get layout(): Layout {
    return this._layout;
  }
  set layout(value: Layout | null) {
    if (value) value.group = this;
    this._layout = value ?? basic;
    this.childChanged();
  }

  /** How far the content is moved to the left and up. */
  get scrollX(): number {
    return this._scrollX;
  }
  set scrollX(value: number) {
    if (this._scrollX === value) return;
    this._scrollX = value;
    this.scrolled();
  }
  get scrollY(): number {
    return this._scrollY;
  }
  set scrollY(value: number) {
    if (this._scrollY === value) return;
    this._scrollY = value;
    this.scrolled();
  }

  addChild<T extends DisplayObject>(child: T): T {
    return this.addChildAt(child, this.children.length);
  }

  /** An index past the end puts the child on top. A child of another group leaves it first. */
  addChildAt<T extends DisplayObject>(child: T, index: number): T {
    if (this.isWithin(child)) throw new Error('An object cannot be its own ancestor');
    if (child.parent === this) {
      this.setChildIndex(child, index);
      return child;
    }
    child.parent?.removeChild(child);
    this.children.splice(Math.max(0, Math.min(index, this.children.length)), 0, child);
    child.parent = this;
    this.changed(Dirty.CHILDREN);
    this.childChanged();
    if (this.stage) child.setStage(this.stage);
    return child;
  }

  removeChild(child: DisplayObject): void {
    const index = this.children.indexOf(child);
    if (index < 0) return;
    // It hears of its leaving while it still knows where it stood.
    if (child.stage) child.setStage(null);
    else if (child.awaitsLeaving) child.tellStage();
    const now = this.children.indexOf(child);
    if (now < 0) return;
    this.children.splice(now, 1);
    child.parent = null;
    this.changed(Dirty.CHILDREN);
    this.childChanged();
  }

  removeChildren(): void {
    while (this.children.length) this.removeChild(this.children[this.children.length - 1]!);
  }

  setChildIndex(child: DisplayObject, index: number): void {
    const from = this.children.indexOf(child);
    const to = Math.max(0, Math.min(index, this.children.length - 1));
    if (from < 0 || from === to) return;
    this.children.splice(from, 1);
    this.children.splice(to, 0, child);
    this.changed(Dirty.CHILDREN);
    this.childChanged();
  }

  /** The first direct child of that name. */
  getChildByName(name: string): DisplayObject | null {
    return this.children.find(c => c.name === name) ?? null;
  }

  /** Something about a child asks for another layout: its size, constraints, order. */
  childChanged(): void {
    if (this.placesDirty && this.sizeDirty) return this.markUpwards();
    if (Number.isNaN(this.ownWidth) || Number.isNaN(this.ownHeight)) return this.invalidateSize();
    this.placesDirty = true;
    this.markUpwards();
  }

  /** A child moved by itself, which only matters where the children's places decide the group's size. */
  childMoved(): void {
    if (this.layout.followsPlaces && !this.hasFixedSize) this.childChanged();
  }

  override layoutPass(): void {
    super.layoutPass();
    // By index: an arrangement below may add rows here.
    for (let i = 0; i < this.children.length; i++) {
      const child = this.children[i]!;
      if (child.belowDirty) child.layoutPass();
    }
  }

  protected override measure(): void {
    const size = this.layout.measure(this);
    this.measuredWidth = size.width;
    this.measuredHeight = size.height;
  }

  protected override arrange(width: number, height: number): void {
    this.layout.arrange(this, width, height);
  }

  protected scrolled(): void {
    this.changed(Dirty.PLACE);
    if (this.hasListener(Ev.SCROLL)) this.emit(Ev.SCROLL);
  }

  override findTouched(x: number, y: number, found: TouchSearch): DisplayObject | null {
    if (this.touchChildren) {
      const outer = found.passive;
      found.passive = null;
      const matrix = new Matrix();
      for (let i = this.children.length - 1; i >= 0; i--) {
        const child = this.children[i]!;
        if (!child.visible || child.masks) continue;
        const p = child.localMatrix(matrix).unapply(x + this._scrollX, y + this._scrollY);
        if (!child.showsPoint(p.x, p.y)) continue;
        const hit = child.findTouched(p.x, p.y, found);
        if (hit) return hit;
      }
      // A picture that nobody listens to is touched for the group around it.
      const passive = found.passive as DisplayObject | null;
      found.passive = outer;
      if (passive) {
        if (this.touchEnabled) return passive;
        found.passive ??= this.leftToParent(passive);
        return null;
      }
    }
    return this.touchEnabled && this.containsPoint(x, y) ? this : null;
  }

  // A listener or a component may have taken children elsewhere meanwhile: hence the copies and the questions.

  override changeStage(stage: Stage | null): void {
    super.changeStage(stage);
    for (const child of [...this.children]) {
      if (child.parent === this && this.stage === stage && child.stage !== stage) child.changeStage(stage);
    }
  }

  override tellStage(): void {
    super.tellStage();
    for (const child of [...this.children]) if (child.parent === this) child.tellStage();
  }
}
