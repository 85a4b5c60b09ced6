/*
 * Draws trees, hedges, pots and flowers as SVG strings, layered from dark foliage to light.
 * Scattered details take their places from a generator made from `seed`, so the order and number
 * of its calls are part of the picture: an extra call shifts all that follow. Trees and pots are
 * drawn at the origin and scaled about their foot, while hedges and flower rows use the given
 * coordinates directly and run right from x.
 */
import { at, C, circle, circles, lin, line, mix, oval, path, pick, random, range, rect } from '../kit/svg.ts';
import type { Light } from './light.ts';

/** Trees, hedges, pots. Each stands on its ground line y = 0. */

const white = C.white;

/** Dark, middle and light of each foliage. */
const LEAF = {
  green: ['#7CC5A4', '#A6DDBF', '#CFEFD6'],
  blossom: ['#E79AAB', '#F6BFC9', '#FFE3E6'],
  sage: ['#8DB9A6', '#B2D6C2', '#D9EDDB'],
  gold: ['#DDBB7A', '#EED59C', '#FAEBC6'],
} satisfies Record<string, [string, string, string]>;
export type Foliage = keyof typeof LEAF;
/**
 * `map` hands over `L.t` detached and also passes index and array, so a light's `t` must not rely
 * on `this` or take further parameters. The cast restores the length of three that `map` loses.
 */
const leaves = (kind: Foliage, L: Light) => LEAF[kind].map(L.t) as [string, string, string];

type Blobs = [x: number, y: number, r: number][];
/**
 * Offsets for a tree of 250: the highest circles end at -246. tree() paints these three tables in
 * order, dark crown, middle puffs, light spots, and scales the lot by h / 250.
 */
const CROWN: Blobs = [[0, -176, 62], [-44, -146, 46], [46, -150, 48], [-24, -206, 40], [30, -204, 42], [0, -130, 50]]; // biome-ignore format: a table
const PUFFS: Blobs = [[-20, -204, 34], [26, -186, 34], [-46, -156, 28], [8, -156, 34], [48, -160, 24]]; // biome-ignore format: a table
const LIGHTS: Blobs = [[-22, -216, 20], [20, -200, 18], [-46, -166, 14], [4, -168, 16]]; // biome-ignore format: a table

/** Round street tree, h high. */
export const tree = (x: number, y: number, L: Light, { h = 250, kind = 'green' as Foliage, seed = 1 } = {}) => {
  const r = random(seed);
  const [a, b, c] = leaves(kind, L);
  const s = h / 250;
  return at(
    x,
    y,
    oval(0, 0, 50, 8, L.t(C.plum[700]), { opacity: 0.16 }) +
      path('M-8 0Q-5-60-7-120H7Q4-60 9 0Z', lin([L.t('#9C7566'), L.t('#C39B84')], 'h')) +
      line('M0-84L-24-122M1-70L26-120', L.t('#A98170'), 6) +
      circles(CROWN, a) +
      circles(PUFFS, b) +
      circles(LIGHTS, c, { opacity: 0.75 }) +
      range(26, () => {
        const g = r() * 6.28;
        // The square root spreads the dots evenly over the crown; a plain r() would crowd them in
        // the middle. A draw of 0.25 gives 37, half the radius of 74, which encloses a quarter of
        // the area.
        const d = Math.sqrt(r()) * 74;
        return circle(
          Math.cos(g) * d,
          -168 + Math.sin(g) * d * 0.86,
          2 + r() * 3,
          kind === 'blossom' ? L.t('#FFF3F2') : c,
          {
            opacity: 0.85,
          },
        );
      }),
    s,
  );
};
/** Slim tree for the gaps between houses, about 70 wide. */
export const slimTree = (x: number, y: number, L: Light, { h = 230, kind = 'blossom' as Foliage, seed = 1 } = {}) => {
  const r = random(seed);
  const [a, b, c] = leaves(kind, L);
  return at(
    x,
    y,
    oval(0, 0, 30, 6, L.t(C.plum[700]), { opacity: 0.16 }) +
      rect(-4, -100, 8, 100, 3, lin([L.t('#9C7566'), L.t('#C39B84')], 'h')) +
      path('M0-232C26-214 38-168 37-128C37-94 20-78 0-78C-20-78-37-94-37-128C-38-168-26-214 0-232Z', lin([b, a])) +
      range(30, i => {
        const v = (i + 0.5) / 30;
        // Half the crown's width at height v, so tufts stay inside the outline: about 10 at the
        // bottom, 27 a little above the middle, 13 at the top. Tufts left of the middle get the
        // lighter shades, as if lit from there.
        const k = Math.sin(Math.PI * (0.12 + v * 0.72)) * 27;
        const lx = (r() * 2 - 1) * k;
        return (
          oval(lx, -92 - v * 122, 10, 7, lx < 4 ? b : a, { opacity: 0.9 }) +
          oval(lx - 3, -95 - v * 122, 5, 3.4, lx < -4 ? c : b, { opacity: 0.8 })
        );
      }) +
      range(22, () => {
        // Three draws per dot, in this order: height, sideways place, size.
        const v = r();
        const k = Math.sin(Math.PI * (0.15 + v * 0.75)) * 32;
        return circle((r() * 2 - 1) * k, -90 - v * 130, 2 + r() * 2.6, kind === 'blossom' ? L.t('#FFF3F2') : c, {
          opacity: 0.9,
        });
      }),
    h / 232,
  );
};

/** Clipped hedge with blossoms. */
export const hedge = (x: number, y: number, w: number, L: Light, { h = 46, seed = 5, bloom = '#F6A9B6' } = {}) => {
  const r = random(seed);
  const [a, b, c] = leaves('green', L);
  // One bush per 30 units: a width of 100 gives 3, centred 15, 45 and 75 from the left. Below 15
  // none is left and only the plain block remains as the hedge's body.
  const n = Math.round(w / 30);
  return (
    range(n, i => circle(x + 15 + i * 30, y - h + 18 + (i % 3) * 4, 25, a)) +
    rect(x, y - h + 18, w, h - 18, 10, a) +
    range(n, i => circle(x + 12 + i * 30, y - h + 14 + (i % 2) * 6, 14, b, { opacity: 0.8 })) +
    range(Math.round(w / 13), () =>
      circle(x + r() * w, y - 8 - r() * h, 3 + r() * 3.4, L.t(r() > 0.5 ? bloom : '#FFF1EE')),
    ) +
    range(Math.round(w / 26), () => circle(x + r() * w, y - 8 - r() * h, 2.4, c))
  );
};
/**
 * The plant is painted before the pot, whose rim and wall hide the lower ends of stem or blades.
 */
export const pot = (
  x: number,
  y: number,
  L: Light,
  { s = 1, tone = C.cream[400] as string, kind = 'ball' as 'ball' | 'grass' } = {},
) =>
  at(
    x,
    y,
    (kind === 'ball'
      ? rect(-2.5, -76, 5, 40, 2, L.t('#A98170')) +
        circle(0, -86, 25, L.t('#7CC5A4')) +
        circle(-6, -92, 16, L.t('#A6DDBF')) +
        circle(-11, -97, 7, L.t('#CFEFD6'))
      : range(7, i => oval(-18 + i * 6, -52 - (i % 3) * 8, 9, 17, L.t(i % 2 ? '#7CC5A4' : '#A6DDBF')))) +
      path('M-20-38H20L15 0H-15Z', lin([L.t(mix(tone, white, 0.4)), L.t(tone)])) +
      rect(-23, -42, 46, 9, 3, L.t(mix(tone, white, 0.5))),
    s,
  );
export const flowers = (x: number, y: number, w: number, L: Light, tones: readonly string[], seed: number) => {
  const r = random(seed);
  return range(Math.round(w / 7), i => {
    // One stem per 7 units, the first 4 in from the left. A width of 42 gives 6 stems, from x + 4
    // to x + 39, with heads 8 to 26 above y.
    const fx = x + 4 + i * 7;
    const fy = y - 8 - r() * 18;
    return (
      line(`M${fx} ${y}L${fx} ${fy.toFixed(0)}`, L.t('#7DBE9F'), 2.6) +
      circle(fx, fy, 4 + r() * 3, L.t(pick(tones, i))) +
      circle(fx - 1, fy - 1, 1.8, L.t(white), { opacity: 0.7 })
    );
  });
};
