import type { AnimationData, BoneTimeline, KeyFrame, SlotData, SlotTimeline } from '#engine/skeleton/format';
import type { Drawing, Lazy, Skeleton } from '../types.ts';

/** Where a piece is at a moment, from its own place: x, y, size, breadth alone, turn, and how much of it shows. */
export interface Pose {
  x?: number;
  y?: number;
  s?: number;
  w?: number;
  r?: number;
  a?: number;
}
/** Frame by frame; what a pose doesn't name is as in the piece's own place. */
export type Keys = [frame: number, pose: Pose, curve?: number[]][];

export interface Piece {
  name: string;
  /** One of the sprites; without it the slot is filled by the game. */
  sprite?: string;
  at?: [x: number, y: number];
  scale?: number;
  /** It grows from its left edge. */
  fromLeft?: boolean;
  /** By the animations. Where it has none, it stands still. */
  moves?: Record<string, Keys>;
}

export const SPRING = [0.3, 1.6, 0.6, 1];
export const EASE = [0.4, 0, 0.6, 1];

/** A skeleton of single pieces, back to front. `lengths` are the frames of its animations, 24 a second. */
export function puppet(
  name: string,
  lengths: Record<string, number>,
  pieces: readonly Piece[],
  sprites: Record<string, Lazy<Drawing>>,
): Skeleton {
  const slot: SlotData[] = pieces.map(({ name }) => ({ name, parent: name }));
  const bone = pieces.map(({ name, at: [x, y] = [0, 0], scale = 1 }) => {
    return { name, transform: { x, y, scX: scale, scY: scale } };
  });
  const displays = pieces.map(({ name, sprite, fromLeft }) => {
    const pivot = fromLeft ? { x: 0, y: 0.5 } : { x: 0.5, y: 0.5 };
    return { name, display: sprite ? [{ name: sprite, pivot }] : [] };
  });
  const animation = Object.entries(lengths).map(([action, duration]): AnimationData => {
    const moving = pieces.flatMap(({ name, moves }) => (moves?.[action] ? [{ name, keys: moves[action] }] : []));
    return {
      name: action,
      duration,
      bone: moving.map(({ name, keys }) => boneTimeline(name, keys, duration)),
      slot: moving.map(({ name, keys }) => slotTimeline(name, keys, duration)),
    };
  });
  return {
    data: { name, frameRate: 24, armature: [{ name, bone, slot, skin: [{ slot: displays }], animation }] },
    sprites,
  };
}

/** Holds the first pose until its frame, and the last one to the end. */
function frames<V extends object>(keys: Keys, length: number, value: (pose: Pose) => V): (KeyFrame & V)[] {
  const first = keys[0]!;
  const lead = first[0] > 0 ? [{ duration: first[0], ...value(first[1]) }] : [];
  return [
    ...lead,
    ...keys.map(([frame, pose, curve], i) => {
      const next = keys[i + 1]?.[0];
      const way = curve ? { curve } : { tweenEasing: 0 };
      return { duration: (next ?? length) - frame, ...(next !== undefined && way), ...value(pose) };
    }),
  ];
}

function boneTimeline(name: string, keys: Keys, length: number): BoneTimeline {
  return {
    name,
    translateFrame: frames(keys, length, ({ x = 0, y = 0 }) => ({ x, y })),
    scaleFrame: frames(keys, length, ({ s = 1, w = 1 }) => ({ x: s * w, y: s })),
    rotateFrame: frames(keys, length, ({ r = 0 }) => ({ rotate: r })),
  };
}

function slotTimeline(name: string, keys: Keys, length: number): SlotTimeline {
  return { name, colorFrame: frames(keys, length, ({ a = 1 }) => ({ value: { aM: Math.round(a * 100) } })) };
}
