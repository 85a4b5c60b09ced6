/*
 * Draws a wreath of leaves, gold sprigs and peonies as SVG markup, in one of three sets of
 * colours. `wreath` gives the ground without peonies; `bloomsOf` gives only their places, measured
 * from its middle, in the fields that `openPeony` takes. `petalStorm` draws rays and loose petals
 * on a larger ground of its own. The scatter comes from seeded `random`, so a picture repeats
 * exactly as long as the order of the `next()` calls stays the same.
 */
import { at, blurBox, C, circle, fading, glow, group, lin, line, mix, path, random, range } from '../../kit/svg.ts';

/** Whatever grows a level is shown in a wreath that comes into bloom: peonies in the colours of its place. */

export type Tones = readonly [edge: string, middle: string, heart: string];
/**
 * Three sets for each kind, since `tone` and the loose petals count modulo 3, and `wreath` takes
 * its lace from the first two.
 */
export const BLOOMS = {
  bond: [
    ['#FFE4E6', '#F79DAF', '#C9486A'],
    ['#FFF9F0', '#FFDCC8', '#EFA08E'],
    ['#FFC9C4', '#EF7F86', '#A8304F'],
  ],
  handbook: [
    ['#F3EBFF', '#C3A9EA', '#7F5FBE'],
    ['#FFFDFA', '#EADDF8', '#B79BDD'],
    ['#FFE1EE', '#E79DC6', '#A8508C'],
  ],
  card: [
    ['#FFF3CC', '#F2C66A', '#B97B2C'],
    ['#FFFDF6', '#FBE7C6', '#DDAF62'],
    ['#F7D3E2', '#C96F98', '#7E3560'],
  ],
} satisfies Record<string, readonly Tones[]>;
/**
 * A kind added to `BLOOMS` must also get a ribbon, or `RIBBONS` no longer type-checks.
 */
export type Blooming = keyof typeof BLOOMS;

/** The ribbon below it, as `verdict` takes it. */
export const RIBBONS = {
  bond: ['#F0A2AE', '#CF5F79', '#A8455F'],
  handbook: ['#A98BD6', '#7F5FBE', '#5C3F98'],
  card: ['#A8648C', '#7E3560', '#5A2046'],
} as const satisfies Record<Blooming, readonly string[]>;

/**
 * Grows upwards from the origin to a notched tip at -r, so the first tone colours the tip. It
 * needs two tones or more: with one, `lin` would divide 0 by 0 for the offset.
 */
const petal = (r: number, tones: readonly string[], wide = 1) =>
  path(
    `M0 ${r * 0.1}C${-r * 0.66 * wide} ${-r * 0.2} ${-r * 0.64 * wide} ${-r * 0.98} ${-r * 0.14} ${-r}Q0 ${-r * 0.92} ${r * 0.14} ${-r}C${r * 0.64 * wide} ${-r * 0.98} ${r * 0.66 * wide} ${-r * 0.2} 0 ${r * 0.1}Z`,
    lin([...tones]),
    { stroke: mix(tones[0]!, C.white, 0.5), 'stroke-width': r * 0.022 },
  );

/** Wide open, its heart at (x, y). */
export function openPeony(x: number, y: number, r: number, [edge, middle, heart]: Tones, turn = 0): string {
  // Size, count, tones and width, largest first so that smaller rings cover the feet of the
  // larger. Each ring is turned 23 degrees further: petal 1 of the second stands at 360 / 7 + 23 =
  // 74.4.
  const rings = [
    [1, 8, [edge, middle, heart], 1.1],
    [0.82, 7, [edge, mix(edge, middle, 0.6), heart], 1.1],
    [0.63, 6, [mix(edge, C.white, 0.4), middle, heart], 1.16],
    [0.44, 5, [mix(edge, C.white, 0.5), middle, heart], 1.2],
  ] as const;
  return group(
    circle(0, r * 0.12, r * 0.94, '#3A0F2C', { opacity: 0.34, filter: blurBox(r * 0.12, -r, -r, 2 * r, 2.2 * r) }) +
      rings
        .map(([size, count, tones, wide], k) =>
          range(count, i =>
            group(petal(r * size, tones, wide), { transform: `rotate(${(i * 360) / count + k * 23})` }),
          ),
        )
        .join('') +
      circle(0, 0, r * 0.17, heart) +
      range(9, i => circle(Math.cos(i * 0.7) * r * 0.13, Math.sin(i * 0.7) * r * 0.13, r * 0.04, '#FFE08A')),
    { transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn})` },
  );
}

const leaf = (long: number, tones: readonly string[]) =>
  path(
    `M0 0C${-long * 0.34} ${-long * 0.2} ${-long * 0.3} ${-long * 0.72} 0 ${-long}C${long * 0.3} ${-long * 0.72} ${long * 0.34} ${-long * 0.2} 0 0Z`,
    lin([...tones]),
  ) + line(`M0 0V${-long * 0.84}`, '#E4F7EA', 1.6, { opacity: 0.6 });

/**
 * Angle 0 is up and grows clockwise, as in SVG's `rotate`: a quarter turn gives (r, 0).
 */
const around = (angle: number, r: number) => [Math.sin(angle) * r, -Math.cos(angle) * r] as const;
const round = (count: number, draw: (angle: number, i: number) => string) =>
  range(count, i => draw((i / count) * Math.PI * 2, i));

/** Round (370, 370) of a ground of 740: paper lace, leaves and gold. What it holds has room up to 232 from the middle. */
export function wreath(kind: Blooming): string {
  // The seed is the length of the name, so `bond` and `card` (both 28) get the same leaves in the
  // same places.
  const next = random(kind.length * 7);
  const tones = BLOOMS[kind];
  const lace = (r: number, n: number, tone: string, size: number) =>
    round(n, a => {
      // At 246, 40 circles stand 38.6 apart; with radius 23 they overlap into an unbroken
      // scalloped edge.
      const [x, y] = around(a, r);
      return circle(x, y, size, tone);
    });
  return at(
    370,
    370,
    glow(0, 0, 370, '#FFF0C8', 0.85) +
      lace(246, 40, mix(tones[0]![0], C.white, 0.4), 23) +
      lace(250, 40, mix(tones[0]![1], C.white, 0.2), 9) +
      circle(0, 0, 250, lin(['#FFFDF8', tones[1]![0], tones[0]![0]])) +
      lace(226, 60, tones[0]![1], 4) +
      circle(0, 0, 214, 'none', {
        stroke: tones[0]![1],
        'stroke-width': 2,
        'stroke-dasharray': '3 8',
        'stroke-linecap': 'round',
      }) +
      round(34, (a, i) => {
        const [x, y] = around(a, 276 + (i % 3) * 12);
        // Leans to alternate sides of the outward direction: 62 to 86 degrees for odd leaves, -58
        // to -34 for even ones.
        const turn = (a * 180) / Math.PI + (i % 2 ? 62 : -58) + next() * 24;
        return group(leaf(66 + next() * 22, i % 3 ? ['#9FDDB8', '#3F8F78'] : ['#C9EBC8', '#5FAE8B']), {
          transform: `translate(${x} ${y}) rotate(${turn})`,
        });
      }) +
      round(12, a => {
        const [x, y] = around(a + 0.2, 306);
        return group(
          line('M0 0Q4-26 0-54', C.gold[300], 3) +
            range(5, i => circle(i % 2 ? 7 : -7, -12 - i * 9, 4.6, lin(['#FFF3C8', C.gold[400]]))) +
            circle(0, -57, 5, '#FFF3C8'),
          { transform: `translate(${x} ${y}) rotate(${(a * 180) / Math.PI + 24 - next() * 48})` },
        );
      }),
  );
}

export interface Bloom {
  /** From the wreath's middle. */
  x: number;
  y: number;
  r: number;
  /**
   * 0 to 2, an index into the sets of a kind.
   */
  tone: number;
  turn: number;
}
/** Its peonies, the small ones behind the large ones. */
export function bloomsOf(): Bloom[] {
  // No kind goes in, so the places are the same for all three.
  const next = random(28);
  const ring = (shift: number, radius: () => number, size: (i: number) => number, tone: number) =>
    Array.from({ length: 12 }, (_, i): Bloom => {
      // A shift of 0.26 is half the step of 30 degrees, which puts the smaller peonies into the
      // gaps between the large ones.
      const [x, y] = around((i / 12) * Math.PI * 2 + shift, radius());
      return { x, y, r: size(i), tone: (i + tone) % 3, turn: next() * 90 };
    });
  return [
    ...ring(0.26, () => 252, () => 22 + next() * 6, 2),
    ...ring(0.26, () => 306 + next() * 12, () => 38 + next() * 7, 1),
    ...ring(0, () => 288, i => [68, 50, 60, 54][i % 4]!, 0),
  ]; // biome-ignore format: a table
}

/** Light behind it, and petals that fly off: 960 x 1560, round (480, 580). */
export function petalStorm(kind: Blooming): string {
  const next = random(9);
  const tones = BLOOMS[kind];
  return (
    at(
      480,
      580,
      range(22, i =>
        group(path('M0-60L-34-860H34Z', fading('#FFE9C8', 0, i % 2 ? 0.3 : 0.17)), {
          transform: `rotate(${i * 16.36})`,
        }),
      ) + glow(0, 0, 520, tones[0]![1], 0.7),
    ) +
    range(104, i => {
      const [x, y] = [next() * 960, next() * 1560];
      // Keeps the wreath and a box below it free. (480, 1000) is 420 from the middle, yet falls in
      // the box. A dropped petal has used two random numbers, a kept one uses five, so changing
      // these limits moves all later petals.
      if (Math.hypot(x - 480, y - 580) < 330 || (y > 890 && y < 1400 && Math.abs(x - 480) < 290)) return '';
      return group(petal(17 + next() * 15, [tones[i % 3]![0], tones[i % 3]![1]]), {
        transform: `translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${(next() * 360).toFixed(0)}) scale(1 ${(0.5 + next() * 0.5).toFixed(2)})`,
      });
    })
  );
}
