import { type ColorMatrix, DisplayObject } from '../display/DisplayObject.ts';
import { Matrix } from '../display/Matrix.ts';
import { Sprite } from '../display/Sprite.ts';
import type { Armature } from './Armature.ts';
import { boneMatrix, type Pose } from './Pose.ts';
import type { RigDisplay, RigSlot } from './Rig.ts';

/** What a slot can show: the pictures and armatures of a skeleton, or any display object. */
export type SlotDisplay = RigDisplay | DisplayObject;

/**
 * A place in an armature where one thing shows at a time, moved by its bone.
 *
 * What it shows can be exchanged: for the displays of another skeleton's slot (`SkeletonFactory.replaceSlotDisplayList`)
 * or for a display object of one's own, which then follows the bone by its anchor and gets its own place back when it
 * leaves.
 */
export class Slot {
  readonly name: string;

  private list: readonly SlotDisplay[];
  private index: number;
  /** What the animation asked for last: only its changes count, so that a choice made from outside lasts. */
  private animated = Number.NaN;
  /** Whether the animation decides now what shows. */
  private isDriven = false;

  /** What hangs in the armature, and the slot's own picture and armature, made when first needed. */
  private hung: DisplayObject | null = null;
  private wasInLayout = true;
  private sprite: Sprite | null = null;
  private inner: Armature | null = null;

  private readonly bone = new Matrix();
  private readonly matrix = new Matrix();
  private alpha = 1;
  private _filters: readonly ColorMatrix[] | null = null;

  constructor(
    readonly armature: Armature,
    private readonly rig: RigSlot,
  ) {
    this.name = rig.name;
    this.list = rig.displays;
    this.index = rig.index;
  }

  /** The object that shows now: a Sprite for a picture of the skeleton. */
  get display(): DisplayObject | null {
    return this.current ? this.hung : null;
  }
  /** Shows this object and nothing else; null empties the slot. While the animation hides the slot, it waits. */
  set display(value: DisplayObject | null) {
    this.list = value ? [value] : [];
    if (value && this.index < 0 && !this.isDriven) this.index = 0;
    this.refresh();
  }

  get displayList(): readonly SlotDisplay[] {
    return this.list;
  }
  set displayList(value: readonly SlotDisplay[]) {
    this.list = value;
    this.refresh();
  }

  /** Which of the list shows, -1 none. It holds until the animation comes to another display. */
  get displayIndex(): number {
    return this.index;
  }
  set displayIndex(value: number) {
    if (this.index === value) return;
    this.index = value;
    this.refresh();
  }

  /** They stay with the slot, whatever it shows. */
  get filters(): readonly ColorMatrix[] | null {
    return this._filters;
  }
  set filters(value: readonly ColorMatrix[] | null) {
    this._filters = value;
    if (this.hung) this.hung.filters = value;
  }

  /** Takes over what the pose says; what stayed the same costs nothing. Only the armature calls it. */
  follow(pose: Pose, at: number, isDriven: boolean): void {
    this.isDriven = isDriven;
    const alpha = pose.alphas[at]!;
    if (alpha !== this.alpha) {
      this.alpha = alpha;
      if (this.hung) this.hung.alpha = alpha;
    }
    const moved = !isSame(this.bone, pose.bones, this.rig.bone * 6);
    if (moved) boneMatrix(pose, this.rig.bone, this.bone);
    const shown = pose.shown[at]!;
    if (shown !== this.animated) {
      this.animated = shown;
      this.index = shown;
      this.refresh();
    } else if (moved) this.place();
  }

  /** What hangs in the armature, be it hidden at the moment. */
  get hangs(): DisplayObject | null {
    return this.hung;
  }

  /** The shown object was taken out of the armature by somebody else. */
  lose(): void {
    if (this.hung !== this.sprite) this.list = [];
    this.letGo();
  }

  private get current(): SlotDisplay | null {
    if (this.index < 0) return null;
    const [first] = this.list;
    // An object of one's own stands for all displays of the slot.
    return first instanceof DisplayObject ? first : (this.list[this.index] ?? null);
  }

  private refresh(): void {
    const display = this.current;
    const object = !display || display instanceof DisplayObject ? display : this.made(display);
    const before = this.hung;
    if (object === before) return this.place();
    if (!object && before === this.sprite) {
      // Blinking pictures come and go too often to be taken out each time.
      this.sprite!.visible = false;
      return;
    }
    if (before) {
      this.letGo();
      this.armature.removeChild(before);
    }
    if (object) this.hang(object);
    this.place();
  }

  /** The sprite or the armature that stands for a display of the skeleton. */
  private made(display: RigDisplay): DisplayObject | null {
    if (display.rig) {
      if (this.inner?.rig !== display.rig) this.inner = this.armature.inner(display.rig);
      this.inner.animation.play();
      return this.inner;
    }
    if (!display.texture) return null;
    if (!this.sprite) {
      this.sprite = new Sprite();
      this.sprite.pixelHit = true;
    }
    this.sprite.texture = display.texture;
    this.sprite.visible = true;
    return this.sprite;
  }

  private hang(object: DisplayObject): void {
    object.removeFromParent();
    this.wasInLayout = object.includeInLayout;
    object.includeInLayout = false;
    if (this.alpha !== 1) object.alpha = this.alpha;
    if (this._filters) object.filters = this._filters;
    this.hung = object;
    this.armature.hang(object, this);
  }

  private letGo(): void {
    const object = this.hung;
    if (!object) return;
    this.hung = null;
    object.matrix = null;
    object.includeInLayout = this.wasInLayout;
    if (this.alpha !== 1) object.alpha = 1;
    if (this._filters) object.filters = null;
  }

  private place(): void {
    const object = this.hung;
    const display = this.current;
    if (!object || !display) return;
    if (display instanceof DisplayObject) {
      const { a, b, c, d, tx, ty } = this.bone;
      const { anchorX: x, anchorY: y } = object;
      this.matrix.set(a, b, c, d, tx - a * x - c * y, ty - b * x - d * y);
    } else this.matrix.setProduct(this.bone, display.place);
    object.matrix = this.matrix;
  }
}

function isSame(m: Matrix, all: Float32Array, at: number): boolean {
  return (
    m.tx === all[at + 4] &&
    m.ty === all[at + 5] &&
    m.a === all[at] &&
    m.b === all[at + 1] &&
    m.c === all[at + 2] &&
    m.d === all[at + 3]
  );
}
