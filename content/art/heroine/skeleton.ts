/**
 * Turns drawings into skeletons. A part's picture lies in its slot exactly where it lies in the drawing, measured from
 * the body's bone that carries the slot: put into the body it fits, and moves with the bone.
 */
import type { BoneData, DisplayData, SkeletonData, TransformData } from '#engine/skeleton/format';
import type { Drawing, Skeleton } from '../../types.ts';
import { drawing, placed } from './outfit.ts';
import { group } from './paint.ts';
import { BONES, type BodySlot, type Bone, type Layers, SLOTS, type Slot, slotPlace } from './slots.ts';

/** The drawing is 1280 high; on the stage she stands 740 tall, and the ground between her feet is the origin. */
export const UNIT = 2 / 3;
export const FRAME_RATE = 24;
const GROUND = BONES.ground.at;

export const rounded = (n: number) => Math.round(n * 100) / 100;
export const onStage = ([x, y]: readonly [number, number]) =>
  [rounded((x - GROUND[0]) * UNIT), rounded((y - GROUND[1]) * UNIT)] as const;

/** The part of the drawing that a picture shows, and how many pixels it gives to a unit of the drawing. */
interface Window {
  x: number;
  y: number;
  width: number;
  height: number;
  scale: number;
}
const FIGURE: Window = { x: 0, y: 0, width: 720, height: 1280, scale: 1 };
/** Her face is small and looked at most. */
const FEATURES: Window = { x: 281, y: 127, width: 160, height: 150, scale: 2 };
const onFace = /^(head-skin|blush|eyes|mouth|brows|makeup-.+)$/;
const windowOf = (slot: Slot | BodySlot) => (onFace.test(slot) ? FEATURES : FIGURE);

export function sprite(slot: Slot | BodySlot, draw: () => string): () => Drawing {
  const { x, y, width, height, scale } = windowOf(slot);
  return () => ({
    ...drawing(width, height, () => {
      const markup = placed(slot, draw);
      return x || y ? group(`translate(${-x} ${-y})`, markup) : markup;
    }),
    scale,
  });
}

/** Where the middle of a slot's picture lies, seen from a point on the stage. */
export function placeOf(slot: Slot | BodySlot, from: readonly [number, number]): TransformData {
  const { x, y, width, height, scale } = windowOf(slot);
  const [cx, cy] = onStage([x + width / 2, y + height / 2]);
  const k = rounded((UNIT / scale) * 1e4) / 1e4;
  return { x: rounded(cx - from[0]), y: rounded(cy - from[1]), scX: k, scY: k };
}
export const boneAt = (bone: Bone) => onStage(BONES[bone].at);

/** An empty picture for slots that wait for a garment. */
export const BLANK: Drawing = { svg: '', width: 4, height: 4 };

/** The skeleton of a worn piece: a picture for each slot that it fills, each on a bone that stands where the body's does. */
export function part(name: string, layers: Layers): Skeleton {
  const filled = SLOTS.filter(slot => layers[slot.name as Slot]);
  const bones = [...new Set(filled.map(slot => slot.bone))];
  const display = (slot: Slot): DisplayData => ({ name: slot, transform: placeOf(slot, boneAt(slotPlace(slot).bone)) });
  return {
    data: still(name, {
      bone: bones.map((bone): BoneData => ({ name: bone, transform: { x: boneAt(bone)[0], y: boneAt(bone)[1] } })),
      slot: filled.map(slot => ({ name: slot.name, parent: slot.bone })),
      skin: [{ slot: filled.map(slot => ({ name: slot.name, display: [display(slot.name as Slot)] })) }],
    }),
    sprites: Object.fromEntries(filled.map(({ name: slot }) => [slot, sprite(slot, layers[slot as Slot]!)])),
  };
}

/** Fills slots with nothing, so that what the body shows itself comes into its own. */
export const emptyPart = (name: string, slots: readonly Slot[]): Skeleton => ({
  data: still(name, {
    bone: [{ name: 'ground' }],
    slot: slots.map(slot => ({ name: slot, parent: 'ground' })),
    skin: [{ slot: slots.map(slot => ({ name: slot, display: [{ name: 'blank' }] })) }],
  }),
  sprites: { blank: BLANK },
});

const still = (
  name: string,
  parts: Pick<SkeletonData['armature'][number], 'bone' | 'slot' | 'skin'>,
): SkeletonData => ({
  name,
  frameRate: FRAME_RATE,
  armature: [{ name, ...parts, animation: [{ name: 'idle', duration: 1 }] }],
});
