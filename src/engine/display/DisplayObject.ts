import { Dirty } from './Appearance.ts';
import type { EngineEvent } from './Emitter.ts';
import { Ev, listensToTouches } from './events.ts';
import { LaidOut } from './LaidOut.ts';
import { Matrix } from './Matrix.ts';
import type { Stage } from './Stage.ts';

export { type ColorMatrix, Dirty } from './Appearance.ts';

let lastId = 0;

/**
 * Anything that can stand on the stage: its place in the tree, the touches that it takes, and what shows of it. It knows
 * nothing of the renderer: the painter follows what `changed` reports.
 */
export abstract class DisplayObject extends LaidOut {
  readonly id: number;
  name = '';
  stage: Stage | null = null;

  /** The object that this one masks; a mask is neither drawn nor touched itself. */
  masks: DisplayObject | null = null;

  /** Bits of `Dirty` that the painter hasn't followed yet, and what it made of this object. */
  dirty: number = Dirty.ALL;
  painted: unknown = null;

  private _mask: DisplayObject | null = null;
  private _zoom = 1;
  private _touchEnabled: boolean | undefined;
  private toldOnStage = false;

  constructor() {
    super();
    this.id = ++lastId;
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

  override changed(bits: number): void {
    if (this.dirty === 0) (this.stage ?? this.masks?.stage)?.repaint.push(this);
    this.dirty |= bits;
  }

  // ---- touches

  /**
   * Whether the object takes touches in its own area. Unless it is set, it does when somebody listens to them. Switched
   * off, it hears only of those that its children take: they are asked on their own.
   */
  get touchEnabled(): boolean {
    return this._touchEnabled ?? this.touchedByDefault();
  }
  set touchEnabled(value: boolean) {
    this._touchEnabled = value;
  }

  /** What was set, if anything was. */
  get touchSetting(): boolean | undefined {
    return this._touchEnabled;
  }
  set touchSetting(value: boolean | undefined) {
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
    found.passive ??= this.leftToParent(this);
    return null;
  }

  /** The touch that nobody here takes begins at `passive`; beyond the object itself where it has been switched off. */
  protected leftToParent(passive: DisplayObject): DisplayObject {
    return this._touchEnabled === false && this.parent ? this.parent : passive;
  }

  /** False where a clip or a mask hides the own point. */
  showsPoint(x: number, y: number): boolean {
    const { clip, mask } = this;
    if (clip && (x < clip.x || y < clip.y || x >= clip.x + clip.width || y >= clip.y + clip.height)) return false;
    if (!mask) return true;
    const p = mask.parent ? this.localToStage(x, y) : { x, y };
    const q = mask.stageToLocal(p.x, p.y);
    return mask.containsPoint(q.x, q.y);
  }

  // ---- coordinates

  /** Grows or shrinks it about its middle, apart from the scale that layouts and windows know. */
  get zoom(): number {
    return this._zoom;
  }
  set zoom(value: number) {
    if (this._zoom === value) return;
    this._zoom = value;
    this.changed(Dirty.PLACE);
  }

  override localMatrix(into = new Matrix()): Matrix {
    super.localMatrix(into);
    const zoom = this._zoom;
    if (zoom === 1) return into;
    const edge = (1 - zoom) / 2;
    return into.setProduct(into, new Matrix(zoom, 0, 0, zoom, this.width * edge, this.height * edge));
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

  /**
   * The stage came or went. The whole subtree stands on it, with all components built, before anybody hears of it.
   * Only `Group` and `Stage` call it.
   */
  setStage(stage: Stage | null): void {
    if (this.stage === stage) return;
    this.changeStage(stage);
    this.tellStage();
  }

  /** The stage has gone, and this one hasn't heard of it yet: it leaves while others are being told. */
  get awaitsLeaving(): boolean {
    return this.toldOnStage && !this.stage;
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
