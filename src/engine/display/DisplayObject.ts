import { Emitter, type EngineEvent } from './Emitter.ts';
import { Ev, listensToTouches } from './events.ts';
import type { Group } from './Group.ts';
import { Matrix, type Rect } from './Matrix.ts';
import type { Stage } from './Stage.ts';

/** What the painter has to look at again. */
export const Dirty = { PLACE: 1, LOOK: 2, CONTENT: 4, CHILDREN: 8, ALL: 15 } as const;

/** 20 numbers: four rows (red, green, blue, alpha) of four factors and an offset from 0 to 1. */
export type ColorMatrix = readonly number[];

let lastId = 0;

/**
 * Anything that can stand on the stage. It knows nothing of the renderer: the painter follows what `changed` reports.
 *
 * Its size is decided in this order: by its parent's layout (constraints and percentages), by `width` and `height`,
 * by its content. Reading a size is always up to date with the content.
 */
export abstract class DisplayObject extends Emitter {
  readonly id: number;
  name = '';
  parent: Group | null = null;
  stage: Stage | null = null;

  /** The object that this one masks; a mask is neither drawn nor touched itself. */
  masks: DisplayObject | null = null;

  /** Bits of `Dirty` that the painter hasn't followed yet, and what it made of this object. */
  dirty: number = Dirty.ALL;
  painted: unknown = null;

  private _x = 0;
  private _y = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _rotation = 0;
  private _anchorX = 0;
  private _anchorY = 0;
  private _alpha = 1;
  private _visible = true;
  private _filters: readonly ColorMatrix[] | null = null;
  private _mask: DisplayObject | null = null;
  private _clip: Rect | null = null;
  private _matrix: Matrix | null = null;
  private _touchEnabled: boolean | undefined;

  private _width = Number.NaN;
  private _height = Number.NaN;
  protected laidWidth = Number.NaN;
  protected laidHeight = Number.NaN;
  protected measuredWidth = 0;
  protected measuredHeight = 0;
  private toldWidth = 0;
  private toldHeight = 0;
  private toldOnStage = false;

  /** The content must be measured again; the children must be placed again; something below needs either. */
  protected sizeDirty = true;
  protected placesDirty = true;
  belowDirty = true;

  private _includeInLayout = true;
  private constraints: Constraints | null = null;

  constructor() {
    super();
    this.id = ++lastId;
  }

  // ---- place and look

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    if (this._x === value) return;
    this._x = value;
    this.moved();
  }

  get y(): number {
    return this._y;
  }
  set y(value: number) {
    if (this._y === value) return;
    this._y = value;
    this.moved();
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (this._scaleX === value) return;
    this._scaleX = value;
    this.moved();
  }

  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (this._scaleY === value) return;
    this._scaleY = value;
    this.moved();
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation;
  }
  set rotation(value: number) {
    if (this._rotation === value) return;
    this._rotation = value;
    this.moved();
  }

  /** The own point that stands at x, y, and about which the object turns and grows. */
  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(value: number) {
    if (this._anchorX === value) return;
    this._anchorX = value;
    this.moved();
  }

  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(value: number) {
    if (this._anchorY === value) return;
    this._anchorY = value;
    this.moved();
  }

  /** Replaces place, scale, rotation and anchor at once: for skeletons, whose bones also shear. */
  get matrix(): Matrix | null {
    return this._matrix;
  }
  set matrix(value: Matrix | null) {
    this._matrix = value;
    this.changed(Dirty.PLACE);
  }

  get alpha(): number {
    return this._alpha;
  }
  set alpha(value: number) {
    if (this._alpha === value) return;
    this._alpha = value;
    this.changed(Dirty.LOOK);
  }

  get visible(): boolean {
    return this._visible;
  }
  set visible(value: boolean) {
    if (this._visible === value) return;
    this._visible = value;
    this.changed(Dirty.LOOK);
  }

  get filters(): readonly ColorMatrix[] | null {
    return this._filters;
  }
  set filters(value: readonly ColorMatrix[] | null) {
    this._filters = value;
    this.changed(Dirty.LOOK);
  }

  /**
   * What it covers at the moment is what shows. It stands anywhere in the tree; one that was put nowhere lies in the
   * object's own space.
   */
  get mask(): DisplayObject | null {
    return this._mask;
  }
  set mask(value: DisplayObject | null) {
    const before = this._mask;
    if (before === value) return;
    if (value?.masks) value.masks.mask = null;
    this._mask = value;
    if (before) before.masks = null;
    if (value) value.masks = this;
    // What masks nothing shows itself again.
    before?.changed(Dirty.LOOK);
    value?.changed(Dirty.LOOK);
    this.changed(Dirty.LOOK);
  }

  /** Only this part of the own area shows and takes touches. */
  get clip(): Rect | null {
    return this._clip;
  }
  set clip(value: Rect | null) {
    this._clip = value;
    this.changed(Dirty.LOOK);
  }

  // ---- size and layout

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
    // Written past the setters: a layout's own moves must not ask for the next layout.
    const nx = Number.isNaN(x) ? this._x : x + this.boxOffsetX;
    const ny = Number.isNaN(y) ? this._y : y + this.boxOffsetY;
    if (this._x === nx && this._y === ny) return;
    this._x = nx;
    this._y = ny;
    this.changed(Dirty.PLACE);
  }

  /** From the left edge of the unturned box to x, mirrored objects included. */
  get boxOffsetX(): number {
    return this._scaleX < 0 ? (this._anchorX - this.width) * this._scaleX : this._anchorX * this._scaleX;
  }
  get boxOffsetY(): number {
    return this._scaleY < 0 ? (this._anchorY - this.height) * this._scaleY : this._anchorY * this._scaleY;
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
    let root: DisplayObject = this;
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

  private moved(): void {
    this.changed(Dirty.PLACE);
    if (this.parent && this._includeInLayout) this.parent.childMoved();
  }

  private constrain(side: keyof Constraints, value: number): void {
    if (Object.is(this.constraints?.[side] ?? Number.NaN, value)) return;
    this.constraints = { ...this.constraints, [side]: value };
    this.parent?.childChanged();
  }

  // ---- touches

  /**
   * Whether the object takes touches in its own area. Unless it is set, it does when somebody listens to them.
   * Children are asked on their own.
   */
  get touchEnabled(): boolean {
    return this._touchEnabled ?? this.touchedByDefault();
  }
  set touchEnabled(value: boolean) {
    this._touchEnabled = value;
  }

  protected touchedByDefault(): boolean {
    return listensToTouches(this);
  }

  /** Whether the own point belongs to the object: its box, unless pictures and skeletons look closer. */
  containsPoint(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  /** Whether the object shows anything at this point of the stage. */
  hitTestPoint(stageX: number, stageY: number): boolean {
    const p = this.stageToLocal(stageX, stageY);
    return this.visible && this.showsPoint(p.x, p.y) && this.containsPoint(p.x, p.y);
  }

  /** Finds what takes a touch at the own point; `passive` remembers what only its ancestors may take. */
  findTouched(x: number, y: number, found: TouchSearch): DisplayObject | null {
    if (!this.containsPoint(x, y)) return null;
    if (this.touchEnabled) return this;
    found.passive ??= this;
    return null;
  }

  /** False where a clip or a mask hides the own point. */
  showsPoint(x: number, y: number): boolean {
    const clip = this._clip;
    if (clip && (x < clip.x || y < clip.y || x >= clip.x + clip.width || y >= clip.y + clip.height)) return false;
    const mask = this._mask;
    if (!mask) return true;
    const p = mask.parent ? this.localToStage(x, y) : { x, y };
    const q = mask.stageToLocal(p.x, p.y);
    return mask.containsPoint(q.x, q.y);
  }

  // ---- coordinates

  localMatrix(into = new Matrix()): Matrix {
    const m = this._matrix;
    if (m) return into.set(m.a, m.b, m.c, m.d, m.tx, m.ty);
    const angle = (this._rotation * Math.PI) / 180;
    const cos = this._rotation === 0 ? 1 : Math.cos(angle);
    const sin = this._rotation === 0 ? 0 : Math.sin(angle);
    const a = cos * this._scaleX;
    const b = sin * this._scaleX;
    const c = -sin * this._scaleY;
    const d = cos * this._scaleY;
    const ax = this._anchorX;
    const ay = this._anchorY;
    return into.set(a, b, c, d, this._x - a * ax - c * ay, this._y - b * ax - d * ay);
  }

  stageMatrix(into = new Matrix()): Matrix {
    this.localMatrix(into);
    const step = new Matrix();
    for (let p = this.parent; p; p = p.parent) {
      into.setProduct(p.localMatrix(step).translate(-p.scrollX, -p.scrollY), into);
    }
    return into;
  }

  localToStage(x: number, y: number): { x: number; y: number } {
    return this.stageMatrix().apply(x, y);
  }

  stageToLocal(x: number, y: number): { x: number; y: number } {
    return this.stageMatrix().unapply(x, y);
  }

  // ---- tree

  removeFromParent(): void {
    this.parent?.removeChild(this);
  }

  /** Whether the object is `other` or stands below it. */
  isWithin(other: DisplayObject): boolean {
    for (let p: DisplayObject | null = this; p; p = p.parent) if (p === other) return true;
    return false;
  }

  /** Reports to the painter. */
  changed(bits: number): void {
    if (this.dirty === 0) (this.stage ?? this.masks?.stage)?.repaint.push(this);
    this.dirty |= bits;
  }

  /**
   * The stage came or went. The whole subtree stands on it, with all components built, before anybody hears of it.
   * Only `Group` and `Stage` call it.
   */
  setStage(stage: Stage | null): void {
    if (this.stage === stage) return;
    this.changeStage(stage);
    this.tellStage();
  }

  /** Groups pass it on. */
  changeStage(stage: Stage | null): void {
    if (this.stage && this.painted) this.stage.released.push(this);
    this.stage = stage;
    if (stage) {
      this.dirty = Dirty.ALL;
      stage.repaint.push(this);
    }
  }

  /** Groups pass it on. Each coming is told once, and only then its leaving, whatever listeners do meanwhile. */
  tellStage(): void {
    const on = this.stage !== null;
    if (this.toldOnStage === on) return;
    this.toldOnStage = on;
    if (on) this.onAdded();
    else this.onRemoved();
    this.emit(on ? Ev.ADDED : Ev.REMOVED);
  }

  /** Overridden hooks, called before the listeners of `Ev.ADDED` and `Ev.REMOVED`. */
  protected onAdded(): void {}
  protected onRemoved(): void {}

  protected override deliver(event: EngineEvent): void {
    if (!event.bubbles) return super.deliver(event);
    // The way is taken before the first listener may change the tree.
    const way: DisplayObject[] = [];
    for (let p: DisplayObject | null = this; p; p = p.parent) way.push(p);
    for (const object of way) {
      object.deliverHere(event);
      if (event.stopped) return;
    }
  }

  private deliverHere(event: EngineEvent): void {
    super.deliver(event);
  }
}

export interface TouchSearch {
  passive: DisplayObject | null;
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
