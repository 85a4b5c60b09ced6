import {
  at,
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  glow,
  group,
  lin,
  line,
  mix,
  type Point,
  path,
  random,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { garland } from '../../scenes/garland.ts';
import { hedge, tree } from '../../scenes/green.ts';
import { AT_HOME, type Light } from '../../scenes/light.ts';
import { skyline, stars } from '../../scenes/sky.ts';
import { floorJoints } from '../floorJoints.ts';

/** Alone with him: a terrace. His gifts lie in a box like chocolates, and a locket fills with the bond. */
interface Hour extends Light {
  /** The sun or the moon, the far houses and the near ones, the floor. */
  orb: readonly [x: number, y: number, tone: string];
  town: readonly [far: string, near: string];
  floor: readonly [string, string];
  trees: readonly [Tree, Tree];
}
type Tree = NonNullable<Parameters<typeof tree>[3]>['kind'];

/** Each of them has an hour of his own. */
export const HOURS = {
  dusk: {
    ...AT_HOME,
    lit: false,
    t: tone => mix(tone, '#B56B8F', 0.26),
    sky: ['#7F86CE', '#C795C6', '#F8B6A8', '#FFE0B4'],
    haze: '#F0B6B4',
    cloud: '#FFE0D6',
    orb: [504, 560, '#FFF7DC'],
    town: ['#C99BC0', '#A9709A'],
    floor: ['#D59A9C', '#B97A8C'],
    trees: ['blossom', 'gold'],
  },
  dawn: {
    ...AT_HOME,
    lit: false,
    t: tone => mix(tone, '#7FA6C9', 0.16),
    sky: ['#7FB4DE', '#B9DDEB', '#FBE3C2', '#FFD9A6'],
    haze: '#F6DEC0',
    cloud: '#FFF6EA',
    orb: [180, 540, '#FFF6CC'],
    town: ['#A9C6D8', '#7FA3BE'],
    floor: ['#D9B79A', '#B98F7E'],
    trees: ['green', 'green'],
  },
  night: {
    ...AT_HOME,
    lit: false,
    t: tone => mix(tone, '#2B2A66', 0.46),
    sky: ['#1F2458', '#3B3D84', '#6E5C9E', '#A97FA6'],
    haze: '#6E5C9E',
    cloud: '#7A72B4',
    orb: [560, 250, '#FFF9E2'],
    town: ['#54508F', '#37346F'],
    floor: ['#7B5E86', '#54406E'],
    trees: ['sage', 'blossom'],
  },
} satisfies Record<string, Hour>;

const [W, H, RAIL] = [960, 1560, 690];
/** Phones see the middle 720. */
const EDGE = 120;

/** With its boards, which run towards the town. */
export const terrace = (hour: Hour) =>
  view(hour) +
  floorJoints(
    17,
    W / 2,
    { y: RAIL + 124, step: 66 },
    { y: H, step: 210 },
    { tone: hour.floor[1], width: 3, opacity: 0.5 },
  );

export function view(hour: Hour): string {
  const next = random(6);
  const { sky, orb, town, floor, trees } = hour;
  const [x, y, tone] = [EDGE + orb[0], orb[1], orb[2]];
  const bulbs = (from: Point, to: Point, sag: number) =>
    garland(from, to, sag, ['#6E4468', 2.4], 11, (x, y) => {
      return glow(x, y + 10, 36, '#FFE9A8', 0.95) + circle(x, y + 9, 7, '#FFFBE8');
    });
  return (
    rect(0, 0, W, H, 0, lin([sky[0], [sky[1], 0.21], [sky[2], 0.38], [sky[3], 0.6]])) +
    stars(next, 54, [W, 260]) +
    glow(x, y, 420, tone, 0.9) +
    circle(x, y, 62, tone) +
    range(4, i =>
      path(`M${-60 + i * 250} ${330 + (i % 3) * 46}q60-30 130-12t150-4q70 8 110 26q-190 18-390-10Z`, hour.cloud, {
        opacity: 0.5,
      }),
    ) +
    skyline(W, RAIL - 40, hour, { seed: 11, tall: 300, tone: town[0], depth: 0.45 }) +
    group(skyline(W, RAIL, hour, { seed: 4, tall: 190, tone: town[1], depth: 0.2 }), {
      filter: blurBox(1.2, 0, 400, W, 300),
    }) +
    range(36, () => rect(next() * W, RAIL - 20 - next() * 130, 6, 9, 2, '#FFE9A8', { opacity: 0.9 })) +
    group(
      tree(EDGE + 20, RAIL + 30, hour, { h: 330, kind: trees[0], seed: 3 }) +
        tree(W - EDGE - 6, RAIL + 30, hour, { h: 360, kind: trees[1], seed: 8 }),
      { filter: blurBox(2, 0, 300, W, 460) },
    ) +
    bulbs([-240, 130], [EDGE - 20, 150], 46) +
    bulbs([EDGE - 20, 150], [500, 120], 46) +
    bulbs([500, 120], [W - EDGE + 20, 210], 40) +
    bulbs([W - EDGE + 20, 210], [W + 240, 170], 40) +
    // balustrade with boxes of flowers
    range(17, i =>
      path(`M${i * 60 - 10} ${RAIL + 24}q16 34 0 74v30h24v-30q-16-40 0-74Z`, lin(['#FFEFE4', '#DDB2B4'].map(hour.t))),
    ) +
    rect(-4, RAIL + 8, W + 8, 20, 6, lin(['#FFF6EC', '#E9C4BE'].map(hour.t))) +
    at(0, RAIL + 12, hedge(0, 0, W, hour, { h: 40, seed: 9, bloom: '#F08FA2' })) +
    rect(0, RAIL + 124, W, H, 0, lin([...floor]))
  );
}

/** A heart to hang on a chain, 120 x 130: its glass, what fills it, the shape that cuts that, and the shine over it. */
const LOCKET = 'M60 118C18 86 8 62 12 42C17 18 48 12 60 38C72 12 103 18 108 42C112 62 102 86 60 118Z';
export const locketGlass = () =>
  line('M60 20Q44 2 20-8M60 20Q76 2 100-8', C.gold[400], 3) +
  circle(60, 20, 8, 'none', { stroke: C.gold[500], 'stroke-width': 4 }) +
  group(path(LOCKET, '#7E2443'), { transform: 'translate(0 6)', opacity: 0.3 }) +
  path(LOCKET, BRASS, {
    stroke: C.gold[500],
    'stroke-width': 13,
    'stroke-linejoin': 'round',
  }) +
  path(LOCKET, '#FFF3EE');
export const locketShape = () => path(LOCKET, C.white);
/** Its surface at the top, 92 deep when the heart is full. */
export const locketFill = () =>
  path('M0 10q15-9 30 0t30 0t30 0t30 0V130H0Z', lin([C.blush[400], C.blush[600]])) +
  path('M0 16q15 9 30 0t30 0t30 0t30 0V8q-15 9-30 0t-30 0t-30 0t-30 0Z', '#FFC2CE', { opacity: 0.8 }) +
  range(6, i => circle(24 + i * 15, 32 + ((i * 29) % 40), 2.4 + (i % 3), C.white, { opacity: 0.6 }));
export const locketShine = () => path('M24 44Q26 28 42 28Q32 34 31 50Z', C.white, { opacity: 0.85 });

/** The same as one picture, `full` from 0 to 1. */
export const locket = (full: number) =>
  locketGlass() + clip(locketShape(), at(0, 108 - full * 92, locketFill())) + locketShine();

/** The open box: a rim of ribbon and tissue paper. */
export const chocolateBox = (w: number, h: number) =>
  rect(0, 26, w, h, 34, lin([C.blush[500], C.blush[700]])) +
  ring(7, 33, w - 14, h - 20, 28, C.gold[300], 3) +
  range(Math.ceil(w / 36), i =>
    path(
      `M${i * 36} 34Q${i * 36 + 18} ${2 + (i % 3) * 6} ${i * 36 + 36} 34V46H${i * 36}Z`,
      lin([C.white, C.blush[100]]),
    ),
  ) +
  rect(14, 40, w - 28, h - 34, 24, lin(['#FFF7F3', C.blush[100]]));
/** A hollow for one of its chocolates. */
export const hollow = (w: number, h = w) =>
  rect(0, 0, w, h, 26, lin(['#EBC0BC', ['#F9DEDA', 0.2], '#FFF1EC'])) + ring(1, 1, w - 2, h - 2, 25, C.gold[300], 1.6);

/** The pleated cup in which a gift lies, seen from above. */
export const paperCup = (r: number, chosen = false) => {
  const n = 28;
  const [a, b] = chosen ? [C.blush[400], C.blush[600]] : [C.gold[200], C.gold[400]];
  return at(
    r,
    r,
    range(n, i =>
      group(
        path(
          `M0 0L-${(r * 0.13).toFixed(1)}-${r * 0.97}L${(r * 0.13).toFixed(1)}-${r * 0.97}Z`,
          i % 2 ? a! : mix(a!, C.white, 0.55),
        ),
        { transform: `rotate(${(i * 360) / n})` },
      ),
    ) +
      circle(0, 0, r * 0.78, lin([b!, mix(a!, C.white, 0.3)])) +
      circle(0, 0, r * 0.7, lin(['#FFF9F2', '#FFF1E2'])),
  );
};
