/**
 * Things that move by themselves: wings, tails, a cat, petals in the air. Each is a skeleton of its own that follows
 * the frames of the body's loop, so that all starts again without a jump.
 */
import type { BoneTimeline, KeyFrame, SkeletonData, SlotTimeline } from '#engine/skeleton/format';
import type { Drawing, Skeleton } from '../../types.ts';
import { mix, type Point, scatter } from './line.ts';
import { LOOP, type Motion, swing } from './motion.ts';
import { drawing } from './outfit.ts';
import { FRAME_RATE, onStage, rounded, UNIT } from './skeleton.ts';

/** A picture that swings round a point; both in the figure's 720 x 1280. */
export interface Limb {
  draw: () => string;
  pivot: Point;
  motion: Motion;
}
/** Small things on their way through the air, over and over. */
export interface Drift {
  /** Drawn round 0,0, no larger than `size` each way. */
  draw: (kind: number) => string;
  size: number;
  kinds?: number;
  count: number;
  /** Where they set out, how far they get, in the figure's measure. */
  area: readonly [x: number, y: number, width: number, height: number];
  way: readonly [x: number, y: number];
  /** Degrees on the way. */
  turn?: number;
  /** Loops of the body that one way takes. */
  loops?: 1 | 2;
  /** It stays where it is, always in sight and of full size. */
  steady?: boolean;
}
export type Moving = { limbs: readonly Limb[] } | { drifts: readonly Drift[] };

type Armature = SkeletonData['armature'][number];

/** `origin` is the point of the figure that lies at the skeleton's 0,0: the bone it hangs from. */
export function movingPart(name: string, moving: Moving, origin: Point): Skeleton {
  const { sprites, ...armature } = 'limbs' in moving ? puppet(moving.limbs, origin) : cloud(moving.drifts, origin);
  return { data: { name, frameRate: FRAME_RATE, armature: [{ name, ...armature }] }, sprites };
}

type Made = Omit<Armature, 'name'> & { sprites: Record<string, () => Drawing> };
const from = (origin: Point, p: Point): [number, number] => {
  const [[x, y], [ox, oy]] = [onStage([p[0], p[1]]), onStage([origin[0], origin[1]])];
  return [rounded(x - ox), rounded(y - oy)];
};

function puppet(limbs: readonly Limb[], origin: Point): Made {
  const names = limbs.map((_, i) => `limb${i + 1}`);
  return {
    bone: limbs.map(({ pivot }, i) => {
      const [x, y] = from(origin, pivot);
      return { name: names[i]!, transform: { x, y } };
    }),
    slot: names.map(name => ({ name, parent: name })),
    skin: [
      {
        slot: limbs.map(({ pivot }, i) => {
          const [x, y] = from(pivot, [360, 640]);
          return { name: names[i]!, display: [{ name: names[i]!, transform: { x, y, scX: SCALE, scY: SCALE } }] };
        }),
      },
    ],
    animation: [{ name: 'idle', duration: LOOP, bone: limbs.map(({ motion }, i) => swing(names[i]!, motion)) }],
    sprites: Object.fromEntries(limbs.map(({ draw }, i) => [names[i]!, () => drawing(720, 1280, draw)])),
  };
}
const SCALE = rounded(UNIT * 1e4) / 1e4;

/** The things of a drift as they hang in the air at one moment, for pictures. */
export const stillDrift = ({ draw, count, kinds = 1, area, steady }: Drift) =>
  Array.from({ length: count }, (_, i) => {
    const [x, y] = [area[0] + area[2] * scatter(i * 3 + 1), area[1] + area[3] * ((i + 0.5) / count)];
    const k = steady ? 1 : 0.7 + 0.6 * scatter(i * 7 + 1);
    return `<g transform="translate(${rounded(x)} ${rounded(y)}) rotate(${i * 47}) scale(${rounded(k)})">${draw(i % kinds)}</g>`;
  }).join('');

function cloud(drifts: readonly Drift[], origin: Point): Made {
  const made: Made = { bone: [], slot: [], skin: [{ slot: [] }], animation: [], sprites: {} };
  const bones: BoneTimeline[] = [];
  const slots: SlotTimeline[] = [];
  const duration = LOOP * Math.max(...drifts.map(drift => drift.loops ?? 1));
  drifts.forEach((drift, d) => {
    const { draw, size, kinds = 1, count, area, way, turn = 0 } = drift;
    // Nearer and farther clouds hold different numbers, and so they spread differently.
    const seed = d + count * 17;
    for (let kind = 0; kind < kinds; kind++)
      made.sprites[`d${d}k${kind}`] = () =>
        drawing(size, size, () => `<g transform="translate(${size / 2} ${size / 2})">${draw(kind)}</g>`);
    for (let i = 0; i < count; i++) {
      const name = `d${d}n${i}`;
      const start: Point = [area[0] + area[2] * scatter(i * 3 + seed), area[1] + area[3] * ((i + 0.5) / count)];
      const [x, y] = from(origin, start);
      const k = drift.steady ? SCALE : rounded(SCALE * (0.9 + 0.7 * scatter(i * 7 + seed)));
      made.bone.push({ name, transform: { x, y } });
      made.slot.push({ name, parent: name });
      made.skin[0]!.slot.push({ name, display: [{ name: `d${d}k${i % kinds}`, transform: { scX: k, scY: k } }] });
      if (drift.steady) continue;
      const length = LOOP * (drift.loops ?? 1);
      const at = Math.round(length * scatter(i * 11 + seed));
      bones.push(flight(name, duration, length, at, [way[0] * UNIT, way[1] * UNIT], turn, i));
      slots.push({ name, colorFrame: fading(duration, length, at) });
    }
  });
  made.animation.push({ name: 'idle', duration, bone: bones, slot: slots });
  return made;
}

/** Way of one thing, 0 to 1, in steps; where it ends it starts again, unseen. */
const STEPS = 8;
const linear = <F>(duration: number, frame: F): F & KeyFrame => ({ duration, tweenEasing: 0, ...frame });
function steps<F>(duration: number, length: number, start: number, make: (way: number) => F): (F & KeyFrame)[] {
  const step = length / STEPS;
  const marks = new Set([0, duration]);
  for (let at = start % step; at < duration; at += step) marks.add(Math.round(at));
  const frames = [...marks].sort((a, b) => a - b);
  return frames.flatMap((frame, i) => {
    const wayAt = (f: number) => (((f - start) % length) + length) % length;
    const way = wayAt(frame) / length;
    const next = frames[i + 1];
    if (next === undefined) return [linear(0, make(way || 1))];
    // The jump back takes no time: the last frame before it is the end of the way.
    if (way === 0 && i > 0) return [linear(next - frame, make(0))];
    const ends = wayAt(next) === 0;
    return ends && next - frame > 1
      ? [linear(next - frame - 1, make(way)), { duration: 1, ...make(1) } as F & KeyFrame]
      : [linear(next - frame, make(way))];
  });
}
function flight(
  name: string,
  duration: number,
  length: number,
  start: number,
  [dx, dy]: readonly [number, number],
  turn: number,
  seed: number,
): BoneTimeline {
  const waver = 16 * (scatter(seed) - 0.3);
  return {
    name,
    translateFrame: steps(duration, length, start, way => ({
      x: rounded(dx * way + waver * Math.sin(way * 2 * Math.PI)),
      y: rounded(dy * way),
    })),
    ...(turn && {
      rotateFrame: steps(duration, length, start, way => ({ rotate: rounded(mix(-turn / 2, turn / 2, way)) })),
    }),
  };
}
const fading = (duration: number, length: number, start: number) =>
  steps(duration, length, start, way => ({ value: { aM: Math.round(100 * Math.min(1, 4 * way, 4 * (1 - way))) } }));
