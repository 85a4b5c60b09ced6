import { Matrix } from '../display/Matrix.ts';
import { type Rig, type RigAnimation, transformed } from './Rig.ts';

/** How an armature stands at one moment: where its bones are, and what its slots show. */
export class Pose {
  /** Six numbers a bone: its matrix in the armature's space. */
  readonly bones: Float32Array;
  /** By slot: the shown display, and its opacity. */
  readonly shown: Int16Array;
  readonly alphas: Float32Array;

  constructor(rig: Rig) {
    this.bones = new Float32Array(rig.bones.length * 6);
    this.shown = new Int16Array(rig.slots.length);
    this.alphas = new Float32Array(rig.slots.length);
  }

  /** Takes the pose of an animation at a time in seconds; without one, that of rest. */
  take(rig: Rig, animation: RigAnimation | null, time: number): this {
    const frame = animation ? time * animation.frameRate : 0;
    for (let i = 0; i < rig.bones.length; i++) this.placeBone(i, rig, animation, frame);
    for (let i = 0; i < rig.slots.length; i++) {
      // A time that was a frame's exact beginning may come back from the division a hair too small.
      this.shown[i] = animation?.shown[i]?.at(frame + 1e-4) ?? rig.slots[i]!.index;
      this.alphas[i] = animation?.alphas[i]?.at(frame) ?? 1;
    }
    return this;
  }

  copy(other: Pose): this {
    this.bones.set(other.bones);
    this.shown.set(other.shown);
    this.alphas.set(other.alphas);
    return this;
  }

  /** Stands between two poses. What slots show can't be mixed and is the new pose's. */
  mix(from: Pose, to: Pose, way: number): this {
    for (let i = 0; i < this.bones.length; i++) this.bones[i] = from.bones[i]! + (to.bones[i]! - from.bones[i]!) * way;
    for (let i = 0; i < this.alphas.length; i++) {
      this.alphas[i] = from.alphas[i]! + (to.alphas[i]! - from.alphas[i]!) * way;
    }
    this.shown.set(to.shown);
    return this;
  }

  private placeBone(index: number, rig: Rig, animation: RigAnimation | null, frame: number): void {
    const { parent, rest, restMatrix } = rig.bones[index]!;
    const tracks = animation?.bones[index];
    let local = restMatrix;
    if (tracks) {
      const turn = tracks.rotate?.at(frame) ?? 0;
      moving.x = rest.x + (tracks.x?.at(frame) ?? 0);
      moving.y = rest.y + (tracks.y?.at(frame) ?? 0);
      moving.skX = rest.skX + turn;
      moving.skY = rest.skY + turn;
      moving.scX = rest.scX * (tracks.scaleX?.at(frame) ?? 1);
      moving.scY = rest.scY * (tracks.scaleY?.at(frame) ?? 1);
      local = transformed(moved, moving);
    }
    const whole = parent < 0 ? local : product.setProduct(boneMatrix(this, parent, outer), local);
    const at = index * 6;
    this.bones[at] = whole.a;
    this.bones[at + 1] = whole.b;
    this.bones[at + 2] = whole.c;
    this.bones[at + 3] = whole.d;
    this.bones[at + 4] = whole.tx;
    this.bones[at + 5] = whole.ty;
  }
}

const moving = { x: 0, y: 0, skX: 0, skY: 0, scX: 1, scY: 1 };
const moved = new Matrix();
const outer = new Matrix();
const product = new Matrix();

export function boneMatrix(pose: Pose, bone: number, into: Matrix): Matrix {
  const { bones } = pose;
  const at = bone * 6;
  return into.set(bones[at]!, bones[at + 1]!, bones[at + 2]!, bones[at + 3]!, bones[at + 4]!, bones[at + 5]!);
}

const CACHED_RATE = 24;

/** The pose at the last of 24 moments a second, computed once for all armatures of the rig. */
export function cachedPose(rig: Rig, animation: RigAnimation, time: number): Pose {
  const index = Math.floor(time * CACHED_RATE + 1e-4);
  animation.cache[index] ??= new Pose(rig).take(rig, animation, index / CACHED_RATE);
  return animation.cache[index];
}
