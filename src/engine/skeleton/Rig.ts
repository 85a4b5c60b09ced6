/*
 * Turns the plain data of an armature into a form that poses can be computed from quickly: names
 * become indices, transforms become matrices and key frames become tracks. The `Rig` constructor
 * prepares bones, then slots, then animations, in that order, since each animation lays out its
 * tracks by the indices of the finished bones and slots. Everything is shared between armatures
 * and stays as built, except the animations' caches, which `cachedPose` fills during play.
 */
import { Matrix } from '../display/Matrix.ts';
import type { Texture } from '../display/Texture.ts';
import type { AnimationData, ArmatureData, TransformData } from './format.ts';
import type { Pose } from './Pose.ts';
import { Track } from './Track.ts';

/** A picture as a slot shows it, or an armature of the same skeleton. */
export interface RigDisplay {
  readonly name: string;
  readonly texture: Texture | null;
  readonly rig: Rig | null;
  /** From the display's own space to its bone's. */
  readonly place: Matrix;
}

export interface RigSlot {
  readonly name: string;
  readonly bone: number;
  /**
   * The display shown at rest, and wherever an animation has no display track for the slot.
   */
  readonly index: number;
  readonly displays: readonly RigDisplay[];
}

export interface RigBone {
  /**
   * Index of the parent bone, -1 for none. Parents must come before their children in the list,
   * because `Pose` reads the parent's matrix from the pose it is just filling.
   */
  readonly parent: number;
  /**
   * Kept beside its matrix because tracks change the single values before a new matrix is made
   * from them.
   */
  readonly rest: Required<TransformData>;
  readonly restMatrix: Matrix;
}

/** An armature's data, made ready for use and shared by all armatures built from it. */
export class Rig {
  readonly name: string;
  readonly bones: readonly RigBone[];
  readonly slots: readonly RigSlot[];
  readonly animations: ReadonlyMap<string, RigAnimation>;

  constructor(data: ArmatureData, frameRate: number, find: DisplayFinder) {
    this.name = data.name;
    const boneIndex = new Map(data.bone.map((bone, i) => [bone.name, i]));
    const slotIndex = new Map(data.slot.map((slot, i) => [slot.name, i]));
    this.bones = data.bone.map(bone => {
      const rest = { ...REST, ...bone.transform };
      return { parent: boneIndex.get(bone.parent ?? '') ?? -1, rest, restMatrix: transformed(new Matrix(), rest) };
    });
    // Only the first skin counts. Without a skin the map is empty, and a slot it doesn't name gets
    // no displays.
    const displays = new Map(data.skin[0]?.slot.map(slot => [slot.name, slot.display]));
    this.slots = data.slot.map(slot => ({
      name: slot.name,
      bone: boneIndex.get(slot.parent) ?? 0,
      index: slot.displayIndex ?? 0,
      displays: (displays.get(slot.name) ?? []).map(({ name, type, transform, pivot }) => {
        const texture = type === 'armature' ? null : find.texture(name);
        const place = transformed(new Matrix(), { ...REST, ...transform });
        const { x, y } = pivot ?? { x: 0.5, y: 0.5 };
        // The pivot is a fraction of the picture's size, the middle by default: a picture of 100
        // by 40 is moved by -50 and -20 before the display's own transform applies. Inner
        // armatures have no texture and keep their origin.
        if (texture) place.setProduct(place, new Matrix(1, 0, 0, 1, -x * texture.width, -y * texture.height));
        return { name, texture, rig: type === 'armature' ? find.rig(name) : null, place };
      }),
    }));
    this.animations = new Map(
      data.animation.map(a => [a.name, new RigAnimation(a, frameRate, this, boneIndex, slotIndex)]),
    );
  }
}

/** Where a rig finds what its displays name. */
export interface DisplayFinder {
  texture(name: string): Texture | null;
  rig(name: string): Rig | null;
}

const REST: Required<TransformData> = { x: 0, y: 0, skX: 0, skY: 0, scX: 1, scY: 1 };

/**
 * Changes relative to the bone's rest: x, y and rotate are added to it, the scales multiplied with
 * it. A null track leaves its value at rest.
 */
export interface BoneTracks {
  x: Track | null;
  y: Track | null;
  rotate: Track | null;
  scaleX: Track | null;
  scaleY: Track | null;
}

export class RigAnimation {
  readonly name: string;
  /** Seconds. */
  readonly duration: number;
  readonly frameCount: number;
  /** 0 is for ever. */
  readonly playTimes: number;
  /** By bone and by slot; null where the animation leaves one alone. */
  readonly bones: (BoneTracks | null)[];
  readonly shown: (Track | null)[];
  readonly alphas: (Track | null)[];
  /** Poses that were asked for before, by the number of their moment. */
  readonly cache: Pose[] = [];

  constructor(
    data: AnimationData,
    readonly frameRate: number,
    rig: Rig,
    boneIndex: Map<string, number>,
    slotIndex: Map<string, number>,
  ) {
    this.name = data.name;
    // At least one frame, so that the duration, by which `AnimationState` divides to count rounds,
    // isn't 0: no frames at a rate of 24 still last 1/24 of a second.
    this.frameCount = Math.max(1, data.duration);
    this.duration = this.frameCount / frameRate;
    this.playTimes = data.playTimes ?? 0;
    this.bones = rig.bones.map(() => null);
    this.shown = rig.slots.map(() => null);
    this.alphas = rig.slots.map(() => null);
    for (const { name, translateFrame, rotateFrame, scaleFrame } of data.bone ?? []) {
      const index = boneIndex.get(name);
      if (index === undefined) continue;
      const tracks: BoneTracks = {
        x: Track.from(translateFrame, key => key.x, 0),
        y: Track.from(translateFrame, key => key.y, 0),
        rotate: Track.from(rotateFrame, key => key.rotate, 0),
        scaleX: Track.from(scaleFrame, key => key.x, 1),
        scaleY: Track.from(scaleFrame, key => key.y, 1),
      };
      // A bone without a single track stays null, and `Pose` then uses its ready `restMatrix`
      // instead of building one.
      if (Object.values(tracks).some(Boolean)) this.bones[index] = tracks;
    }
    for (const { name, displayFrame, colorFrame } of data.slot ?? []) {
      const index = slotIndex.get(name);
      if (index === undefined) continue;
      this.shown[index] = Track.from(displayFrame, key => key.value ?? 0, Number.NaN);
      // Opacity comes in percent: 50 becomes 0.5, and a key that names none is opaque.
      this.alphas[index] = Track.from(colorFrame, key => (key.value?.aM ?? 100) / 100, 1);
    }
  }
}

const RADIANS = Math.PI / 180;

/**
 * Angles are in degrees: skY turns the x axis and skX the y axis. Equal angles give a plain
 * rotation, 90 for both at scale 1 giving 0, 1, -1, 0; different ones slant the picture. `into` is
 * overwritten, and `Pose` passes the same matrix for every moved bone, so a result must be used
 * before the next call.
 */
export function transformed(into: Matrix, { x, y, skX, skY, scX, scY }: Required<TransformData>): Matrix {
  return into.set(
    Math.cos(skY * RADIANS) * scX,
    Math.sin(skY * RADIANS) * scX,
    -Math.sin(skX * RADIANS) * scY,
    Math.cos(skX * RADIANS) * scY,
    x,
    y,
  );
}
