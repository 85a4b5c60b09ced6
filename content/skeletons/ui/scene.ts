import type { BoneTimeline } from '#engine/skeleton/format';
import { C, drawing, path } from '../../art/kit/svg.ts';
import { DAY } from '../../art/scenes/light.ts';
import { airship } from '../../art/scenes/sky.ts';
import type { Skeleton } from '../../types.ts';

/** What moves in the street of the login screen. Its origin is the middle of the lower edge. */
const FRAME_RATE = 24;
/** Frames until everything is where it was. */
const LOOP = 480;
const [SHIP_W, SHIP_H] = [160, 96];

const petal = (tone: string) =>
  drawing(20, 16, path('M2 10C2 3 10 0 18 4C16 12 8 16 2 10Z', tone) + path('M4 10C8 8 12 6 16 5', C.white, { opacity: 0.5 })); // biome-ignore format: one shape

/** Goes round in small steps, so that it looks like a curve. */
const STEPS = 16;
const round = (n: number) => Math.round(n * 100) / 100;
function sway(name: string, x: number, y: number, turn: number): BoneTimeline {
  const frames = <F>(make: (way: number) => F) =>
    Array.from({ length: STEPS + 1 }, (_, i) => ({
      duration: i < STEPS ? LOOP / STEPS : 0,
      tweenEasing: 0,
      ...make((2 * Math.PI * i) / STEPS),
    }));
  return {
    name,
    translateFrame: frames(way => ({ x: round(x * Math.sin(way)), y: round(y * Math.sin(2 * way)) })),
    rotateFrame: frames(way => ({ rotate: round(turn * Math.sin(2 * way + 1)) })),
  };
}

/** Blossom from the trees, each on its own way: from the left to the right, downwards. */
const PETALS = Array.from({ length: 10 }, (_, i) => ({
  name: `petal${i}`,
  x: -420 + ((i * 137) % 560),
  y: -980 + ((i * 89) % 300),
  late: ((i * 5) % 10) / 10,
  scale: 0.7 + ((i * 3) % 5) / 8,
}));
const WAY = { x: 260, y: 620, turn: 540 };
function fall(name: string, late: number): BoneTimeline {
  const begin = Math.round(LOOP * late);
  const at = (part: number) => ({ x: round(WAY.x * part + 24 * Math.sin(part * 12)), y: round(WAY.y * part) });
  const parts = Array.from({ length: STEPS + 1 }, (_, i) => i / STEPS);
  // The way is cut where the loop ends: its second part comes first.
  const frames = parts.map(part => ({ frame: (begin + part * LOOP) % LOOP, part })).sort((a, b) => a.frame - b.frame);
  const cut = 1 - late;
  const all = late ? [{ frame: 0, part: cut }, ...frames.filter(f => f.frame > 0)] : frames.slice(0, -1);
  const keys = all.map(({ frame, part }, i) => ({ part, duration: (all[i + 1]?.frame ?? LOOP) - frame }));
  return {
    name,
    // A petal that has landed starts again from its tree, unseen.
    translateFrame: keys.map(({ part, duration }) => ({ duration, tweenEasing: part === 1 ? null : 0, ...at(part) })),
    rotateFrame: keys.map(({ part, duration }) => ({ duration, tweenEasing: part === 1 ? null : 0, rotate: WAY.turn * part })), // biome-ignore format: as above
  };
}

const scene: Skeleton = {
  data: {
    name: 'scene',
    frameRate: FRAME_RATE,
    armature: [
      {
        name: 'scene',
        bone: [
          { name: 'ship', transform: { x: -232, y: -1214 } },
          ...PETALS.map(({ name, x, y }) => ({ name, transform: { x, y } })),
        ],
        slot: [{ name: 'ship', parent: 'ship' }, ...PETALS.map(({ name }) => ({ name, parent: name }))],
        skin: [
          {
            slot: [
              { name: 'ship', display: [{ name: 'airship' }] },
              ...PETALS.map(({ name, scale }, i) => ({
                name,
                display: [{ name: `petal${i % 2}`, transform: { scX: scale, scY: scale } }],
              })),
            ],
          },
        ],
        animation: [
          {
            name: 'effect',
            duration: LOOP,
            bone: [sway('ship', 26, 6, 1.2), ...PETALS.map(({ name, late }) => fall(name, late))],
          },
        ],
      },
    ],
  },
  sprites: {
    airship: drawing(SHIP_W, SHIP_H, airship(84, 38, DAY, { scale: 0.38, banner: '' })),
    petal0: petal(C.blush[300]),
    petal1: petal(C.blush[200]),
  },
};
export default [scene];
