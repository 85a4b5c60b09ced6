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

/** A way in small steps, so that it looks like a curve. Between keys with `jumps` nothing moves. */
const STEPS = 16;
const round = (n: number) => Math.round(n * 100) / 100;
function keys<F>(make: (step: number) => F, jumps = -1) {
  return Array.from({ length: STEPS }, (_, i) => ({
    duration: LOOP / STEPS,
    tweenEasing: i === jumps ? null : 0,
    ...make(i),
  }));
}

/** The airship hovers. */
const hover = (at: number) => (Math.PI * 2 * at) / STEPS;
const ship: BoneTimeline = {
  name: 'ship',
  translateFrame: [
    ...keys(i => ({ x: round(26 * Math.sin(hover(i))), y: round(6 * Math.sin(2 * hover(i))) })),
    { duration: 0, x: 0, y: 0 },
  ],
  rotateFrame: [...keys(i => ({ rotate: round(Math.sin(2 * hover(i))) })), { duration: 0, rotate: 0 }],
};

/** Blossom from the trees: each petal floats to the right and down, and begins anew unseen. */
const PETALS = Array.from({ length: 12 }, (_, i) => ({
  name: `petal${i}`,
  x: -400 + ((i * 137) % 600),
  y: -1000 + ((i * 89) % 320),
  scale: 0.7 + ((i * 3) % 5) / 8,
  /** The step of the loop in which it sets out. */
  start: (i * 5) % STEPS,
}));
function fall({ start }: { start: number }) {
  const last = (start + STEPS - 1) % STEPS;
  const way = (i: number) => ((i + STEPS - start) % STEPS) / (STEPS - 1);
  return {
    translateFrame: keys(i => ({ x: round(240 * way(i) + 20 * Math.sin(way(i) * 9)), y: round(600 * way(i)) }), last),
    rotateFrame: keys(i => ({ rotate: round(540 * way(i)) }), last),
    colorFrame: keys(i => ({ value: { aM: Math.round(100 * Math.min(1, 5 * way(i), 5 * (1 - way(i)))) } }), last),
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
            bone: [
              ship,
              ...PETALS.map(petal => {
                const { translateFrame, rotateFrame } = fall(petal);
                return { name: petal.name, translateFrame, rotateFrame };
              }),
            ],
            slot: PETALS.map(petal => ({ name: petal.name, colorFrame: fall(petal).colorFrame })),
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
