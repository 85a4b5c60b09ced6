import { Appearance, Dirty } from './Appearance.ts';
import { Ev } from './events.ts';
import type { Group } from './Group.ts';

/**
 * An object's size, and its part in its parent's layout.
 *
 * The size is decided in this order: by the parent's layout (constraints and percentages), by `width` and `height`, by the
 * content. Reading a size is always up to date with the content.
 */
export abstract class LaidOut extends Appearance {
  parent: Group | null = null;

  private _width = Number.NaN;
  private _height = Number.NaN;
  protected laidWidth = Number.NaN;
  protected laidHeight = Number.NaN;
  protected measuredWidth = 0;
  protected measuredHeight = 0;
  private toldWidth = 0;
  private toldHeight = 0;

  /** The content must be measured again; the children must be placed again; something below needs either. */
  protected sizeDirty = true;
  protected placesDirty = true;
  belowDirty = true;

  private _includeInLayout = true;
  private constraints: Constraints | null = null;

  get width(): number {
    if (!Number.isNaN(this.laidWidth)) return this.laidWidth;
    if (!Number.isNaN(this._width)) return this._width;
    this.measureNow();
    return this.measuredWidth;
  }
  set width(value: number) {
    if (Object.is(this._width, value)) return;
    this._width = value;
    this.invalidateSize();
  }

  get height(): number {
    if (!Number.isNaN(this.laidHeight)) return this.laidHeight;
    if (!Number.isNaN(this._height)) return this._height;
    this.measureNow();
    return this.measuredHeight;
  }
  set height(value: number) {
    if (Object.is(this._height, value)) return;
    this._height = value;
    this.invalidateSize();
  }

  /** The size given with `width` and `height`: NaN when the content decides. */
  get ownWidth(): number {
    return this._width;
  }
  get ownHeight(): number {
    return this._height;
  }

  /** The size that the object would take if no layout asked for another. */
  get preferredWidth(): number {
    if (!Number.isNaN(this._width)) return this._width;
    this.measureNow();
    return this.measuredWidth;
  }
  get preferredHeight(): number {
    if (!Number.isNaN(this._height)) return this._height;
    this.measureNow();
    return this.measuredHeight;
  }

  get left(): number {
    return this.constraints?.left ?? Number.NaN;
  }
  set left(value: number) {
    this.constrain('left', value);
  }
  get right(): number {
    return this.constraints?.right ?? Number.NaN;
  }
  set right(value: number) {
    this.constrain('right', value);
  }
  get top(): number {
    return this.constraints?.top ?? Number.NaN;
  }
  set top(value: number) {
    this.constrain('top', value);
  }
  get bottom(): number {
    return this.constraints?.bottom ?? Number.NaN;
  }
  set bottom(value: number) {
    this.constrain('bottom', value);
  }
  get horizontalCenter(): number {
    return this.constraints?.horizontalCenter ?? Number.NaN;
  }
  set horizontalCenter(value: number) {
    this.constrain('horizontalCenter', value);
  }
  get verticalCenter(): number {
    return this.constraints?.verticalCenter ?? Number.NaN;
  }
  set verticalCenter(value: number) {
    this.constrain('verticalCenter', value);
  }
  get percentWidth(): number {
    return this.constraints?.percentWidth ?? Number.NaN;
  }
  set percentWidth(value: number) {
    this.constrain('percentWidth', value);
  }
  get percentHeight(): number {
    return this.constraints?.percentHeight ?? Number.NaN;
  }
  set percentHeight(value: number) {
    this.constrain('percentHeight', value);
  }

  /** The size that is fixed from outside, whatever the content asks for: NaN when the content decides. */
  get fixedWidth(): number {
    return Number.isNaN(this.laidWidth) ? this._width : this.laidWidth;
  }
  get fixedHeight(): number {
    return Number.isNaN(this.laidHeight) ? this._height : this.laidHeight;
  }
  get hasFixedSize(): boolean {
    return !Number.isNaN(this.fixedWidth) && !Number.isNaN(this.fixedHeight);
  }

  /** Drops all constraints: x and y hold again. */
  removeConstraints(): void {
    this.constraints = null;
    this.setLayoutSize(Number.NaN, Number.NaN);
    this.parent?.childChanged();
  }

  get includeInLayout(): boolean {
    return this._includeInLayout;
  }
  set includeInLayout(value: boolean) {
    if (this._includeInLayout === value) return;
    this._includeInLayout = value;
    this.parent?.childChanged();
  }

  /** The parent's layout gives the size; NaN leaves it to the object. */
  setLayoutSize(width: number, height: number): void {
    if (Object.is(this.laidWidth, width) && Object.is(this.laidHeight, height)) return;
    this.laidWidth = width;
    this.laidHeight = height;
    this.resized();
  }

  /** The parent's layout puts the own box's left upper corner at (x, y) of its space; NaN leaves an axis alone. */
  setLayoutPosition(x: number, y: number): void {
    this.putAt(Number.isNaN(x) ? this.x : x + this.boxOffsetX, Number.isNaN(y) ? this.y : y + this.boxOffsetY);
  }

  /** From the left edge of the unturned box to x, mirrored objects included. */
  get boxOffsetX(): number {
    return this.scaleX < 0 ? (this.anchorX - this.width) * this.scaleX : this.anchorX * this.scaleX;
  }
  get boxOffsetY(): number {
    return this.scaleY < 0 ? (this.anchorY - this.height) * this.scaleY : this.anchorY * this.scaleY;
  }

  /** The content asks for another size. */
  invalidateSize(): void {
    this.sizeDirty = true;
    this.placesDirty = true;
    this.changed(Dirty.CONTENT);
    this.markUpwards();
    if (this.parent && this._includeInLayout) this.parent.childChanged();
  }

  /** Lays out the whole tree that the object belongs to, at once. */
  validateNow(): void {
    let root: LaidOut = this;
    while (root.parent) root = root.parent;
    root.validate();
  }

  /** Called on a root: measures and places until nothing asks for more. */
  validate(): void {
    for (let round = 0; round < 20 && this.belowDirty; round++) this.layoutPass();
  }

  /** Only what is dirty is visited. */
  layoutPass(): void {
    this.belowDirty = false;
    if (this.sizeDirty) this.measureNow();
    const width = this.width;
    const height = this.height;
    if (width !== this.toldWidth || height !== this.toldHeight) {
      this.toldWidth = width;
      this.toldHeight = height;
      this.placesDirty = true;
      this.changed(Dirty.CONTENT);
      this.emit(Ev.RESIZE);
    }
    if (this.placesDirty) {
      this.placesDirty = false;
      this.arrange(width, height);
    }
  }

  /** Overridden: finds `measuredWidth` and `measuredHeight` from the content. */
  protected measure(): void {}

  /** Overridden: places what the object holds, its size being decided. */
  protected arrange(_width: number, _height: number): void {}

  /** Overridden by content whose one length depends on the other, like wrapped text. */
  protected resized(): void {
    this.placesDirty = true;
    this.markUpwards();
  }

  /** Tells all ancestors that there is work below them. */
  protected markUpwards(): void {
    this.belowDirty = true;
    for (let p = this.parent; p && !p.belowDirty; p = p.parent) p.belowDirty = true;
  }

  protected measureNow(): void {
    if (!this.sizeDirty) return;
    this.sizeDirty = false;
    this.measure();
  }

  protected override moved(): void {
    super.moved();
    if (this.parent && this._includeInLayout) this.parent.childMoved();
  }

  private constrain(side: keyof Constraints, value: number): void {
    if (Object.is(this.constraints?.[side] ?? Number.NaN, value)) return;
    this.constraints = { ...this.constraints, [side]: value };
    this.parent?.childChanged();
  }
}

interface Constraints {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  horizontalCenter?: number;
  verticalCenter?: number;
  percentWidth?: number;
  percentHeight?: number;
}
