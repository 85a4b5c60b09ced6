import { Emitter } from './Emitter.ts';
import { Matrix, type Rect } from './Matrix.ts';

/** What the painter has to look at again. */
export const Dirty = { PLACE: 1, LOOK: 2, CONTENT: 4, CHILDREN: 8, ALL: 15 } as const;

/** 20 numbers: four rows (red, green, blue, alpha) of four factors and an offset from 0 to 1. */
export type ColorMatrix = readonly number[];

/** Where an object stands and how it looks. */
export abstract class Appearance extends Emitter {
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
  private _clip: Rect | null = null;
  private _matrix: Matrix | null = null;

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

  /** Only this part of the own area shows and takes touches. */
  get clip(): Rect | null {
    return this._clip;
  }
  set clip(value: Rect | null) {
    this._clip = value;
    this.changed(Dirty.LOOK);
  }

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

  /** Reports to the painter, in bits of `Dirty`. */
  abstract changed(bits: number): void;

  protected moved(): void {
    this.changed(Dirty.PLACE);
  }

  /** Past the setters: a layout's own moves must not ask for the next layout. */
  protected putAt(x: number, y: number): void {
    if (this._x === x && this._y === y) return;
    this._x = x;
    this._y = y;
    this.changed(Dirty.PLACE);
  }
}
