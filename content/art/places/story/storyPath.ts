/*
 * Draws the pieces of a chapter's map as SVG strings: the park as ground, the ribbon row by row,
 * the stops with their buds and flags, and the sights and sign beside them. The pieces don't call
 * each other; the caller places them, and they fit through shared measures, such as the x where
 * one row of ribbon ends and the next begins. Inside a piece, the order of the joined strings is
 * the order of painting, so later parts cover earlier ones. A season changes only the park,
 * through one table of colours, trees and two switches.
 */
import { emblem } from '../../kit/emblems.ts';
import { rose } from '../../kit/flowers.ts';
import { glyph } from '../../kit/glyphs.ts';
import { sparkle } from '../../kit/marks.ts';
import { at, blurBox, C, circle, glow, group, lin, line, mix, oval, path, random, range, rect } from '../../kit/svg.ts';
import { type Foliage, hedge, tree } from '../../scenes/green.ts';
import { grown } from '../../scenes/houses.ts';
import { DAY } from '../../scenes/light.ts';
import { bench, lamp } from '../../scenes/pavement.ts';
import { shop } from '../../scenes/shops.ts';
import { cloud, sky, skyline } from '../../scenes/sky.ts';

/** A chapter is a walk: a satin ribbon winds through the park, and every section is a stop on it. */

/** What a season makes of the park: the ground from the horizon on, spots of light and shade, what grows, and trees. */
interface Season {
  ground: [string, string, string];
  spots: [light: string, dark: string];
  blades: string;
  specks: [string, string, string];
  /**
   * Either empty or three long: `park` picks with i % 3, and an empty list leaves out the whole
   * row of trees.
   */
  trees: Foliage[];
  town: string;
  /** Water instead of the hedge, and behind it nothing. */
  sea?: true;
  snow?: true;
}
const SEASONS = {
  spring: {
    ground: ['#D8F0D3', '#C6E8CB', '#B4DFC3'],
    spots: ['#D3EFD2', '#A9D8BB'],
    blades: '#8CCBA6',
    specks: ['#FFF6F1', '#F6BFC9', '#FFE9A8'],
    trees: ['green', 'blossom', 'sage'],
    town: '#D9C9E4',
  },
  summer: {
    ground: ['#D9F0C0', '#C2E5AC', '#AAD8A0'],
    spots: ['#DDF3C2', '#9FD19C'],
    blades: '#7DC08A',
    specks: ['#FFE27A', '#FFF6F1', '#F4A8B8'],
    trees: ['green', 'sage', 'green'],
    town: '#CFCDEB',
  },
  sea: {
    ground: ['#FFF3DA', '#FDE8C4', '#F6D9AC'],
    spots: ['#FFF7E6', '#F1D2A3'],
    blades: '#E3BF8A',
    specks: ['#FFFDF8', '#F6BFC9', '#BFE4F2'],
    trees: [],
    town: '#D9C9E4',
    sea: true,
  },
  snow: {
    ground: ['#FAFBFF', '#EDF1FC', '#DDE5F6'],
    spots: ['#FFFFFF', '#CFDAF0'],
    blades: '#B9C8E4',
    specks: ['#FFFFFF', '#FFFFFF', '#F6D5DE'],
    trees: ['sage', 'sage', 'green'],
    town: '#C9C3E4',
    snow: true,
  },
} satisfies Record<string, Season>;
export type ParkSeason = keyof typeof SEASONS;

/** The park from the town's edge on; its ground goes on below as far as the list needs it. */
export function park(w: number, h: number, season: ParkSeason = 'spring', horizon = 210): string {
  // One generator feeds the whole ground in order: four draws for each spot, then two for each
  // tuft or flower. A change in the number of spots, which follows `h`, therefore moves everything
  // that grows after them.
  const next = random(21);
  // The wider type `Season` is needed here, since `sea` and `snow` are written only in the seasons
  // that have them.
  const { ground, spots, blades, specks, trees, town, sea, snow }: Season = SEASONS[season];
  // Painted from far to near. The ground has to come after water and trees, because it hides the
  // water's lower edge at horizon + 36 and the tree feet at horizon + 20; its own upper edge dips
  // to about horizon + 16 at most.
  return (
    sky(w, horizon + 90, DAY, [w * 0.82, 90]) +
    cloud(120, 130, 0.6, DAY) +
    cloud(520, 96, 0.5, DAY) +
    (sea ? water(w, horizon) : skyline(w, horizon + 10, DAY, { seed: 11, tall: 150, tone: town, depth: 0.5 })) +
    group(
      range(trees.length ? 8 : 0, i => {
        // Eight trees, 104 apart, run from x -6 to 722, enough for a picture 720 wide. Height and
        // kind both repeat after three, so a kind keeps its height: 110, 132 or 154.
        const [x, high] = [i * 104 - 6, 110 + (i % 3) * 22];
        // The snow cap is measured from the tree's height: for 110 it lies 94.6 above the foot and
        // is 26.4 to either side.
        return (
          tree(x, horizon + 20, DAY, { h: high, kind: trees[i % 3], seed: i }) +
          (snow ? oval(x, horizon + 20 - high * 0.86, high * 0.24, high * 0.13, C.white, { opacity: 0.9 }) : '')
        );
      }),
      { filter: blurBox(1, 0, 60, w, 220) },
    ) +
    path(
      `M0 ${horizon + 6}Q${w * 0.25} ${horizon - 22} ${w * 0.5} ${horizon + 4}T${w} ${horizon}V${h}H0Z`,
      lin([ground[0], [ground[1], 0.3], ground[2]]),
    ) +
    range(Math.round(h / 80), i =>
      oval(
        next() * w,
        horizon + 60 + next() * (h - horizon),
        70 + next() * 120,
        26 + next() * 26,
        spots[i % 2 ? 0 : 1],
        { opacity: 0.5 },
      ),
    ) +
    range(Math.round(h / 10), i => {
      const [x, y] = [next() * w, horizon + 40 + next() * (h - horizon - 40)];
      // One in four is a flower, the rest are tufts. The flowers are i = 0, 4, 8, and i % 3 makes
      // that 0, 1, 2, so all three colours still take turns.
      return i % 4
        ? line(`M${x} ${y}q-2-8-6-10M${x} ${y}q1-9 0-13M${x} ${y}q3-7 7-9`, blades, 2, { opacity: 0.8 })
        : circle(x, y, 4, specks[i % 3]!) + circle(x, y, 1.5, C.gold[400]);
    })
  );
}

/** The sea up to the beach, with three sails. */
const water = (w: number, horizon: number) =>
  rect(0, horizon - 84, w, 120, 0, lin(['#A9DDF0', '#7FC6E2', '#BFE9F0'])) +
  range(14, i =>
    line(`M${(i * 137) % w} ${horizon - 70 + (i % 5) * 15}h${24 + (i % 3) * 12}`, C.white, 2.4, { opacity: 0.6 }),
  ) +
  range(3, i =>
    at(
      110 + i * 236,
      horizon - 66 + (i % 2) * 10,
      path('M-14 0H14L9 7H-9Z', C.blush[500]) + path('M0-34L14-4H0Z', C.white) + path('M-2-28L-12-4H-2Z', '#FFE9EC'),
    ),
  );

/** The ribbon from one stop to the next: from x at the top to x at the foot of the row. What lies ahead is pale. */
export function ribbon(from: number, to: number, h: number, ahead = false): string {
  // Both control points stand straight below or above their ends, so the ribbon leaves and arrives
  // upright. Rows join without a kink as long as the next `from` equals this `to`. `stitches`
  // repeats the 0.55 and 0.45, so change them in both places.
  const d = `M${from} 0C${from} ${h * 0.55} ${to} ${h * 0.45} ${to} ${h}`;
  const [face, edge] = ahead ? ['#FFFDF8', '#E3D6C4'] : [C.blush[300], C.blush[500]];
  // The widths nest: 60 under 54 leaves a rim of 3 on either side, and the seams at 22 from the
  // middle stay inside the face, which reaches 27.
  return (
    group(line(d, '#5E9A7C', 62), { transform: 'translate(0 7)', opacity: 0.28 }) +
    line(d, edge, 60) +
    line(d, face, 54) +
    line(d, ahead ? C.white : C.blush[200], 30, { opacity: 0.55 }) +
    stitches(from, to, h, ahead ? '#D9C7B0' : C.white)
  );
}
/** Seams along both edges. */
function stitches(from: number, to: number, h: number, tone: string): string {
  // The ribbon's own cubic curve, worked out at t from 0 to 1. The start has y 0, so its term is
  // left out. Halfway, x is the mean of `from` and `to`, and y is h / 2.
  const point = (t: number) => {
    const [a, b] = [from, to];
    const u = 1 - t;
    const x = u ** 3 * a + 3 * u * u * t * a + 3 * u * t * t * b + t ** 3 * b;
    const y = 3 * u * u * t * h * 0.55 + 3 * u * t * t * h * 0.45 + t ** 3 * h;
    return [x, y] as const;
  };
  // Follows the curve at a distance of `k`, moving each point at right angles to the direction
  // there. Where the ribbon runs straight down, k = 22 gives x - 22 and k = -22 gives x + 22. Each
  // side starts with its own M, so the two seams aren't joined by a line.
  const side = (k: number) =>
    Array.from({ length: 41 }, (_, i) => {
      const t = i / 40;
      const [x, y] = point(t);
      // The direction comes from two near points; at the ends t is held within 0 and 1, so only
      // one side is used.
      const [p, q] = [point(Math.max(0, t - 0.01)), point(Math.min(1, t + 0.01))];
      const [dx, dy] = [q[0] - p[0], q[1] - p[1]];
      // With no height and equal ends the length is 0; dividing by 1 then keeps NaN out of the
      // path.
      const l = Math.hypot(dx, dy) || 1;
      return `${i ? 'L' : 'M'}${(x - (dy / l) * k).toFixed(1)} ${(y + (dx / l) * k).toFixed(1)}`;
    }).join('');
  return line(side(22) + side(-22), tone, 2, { 'stroke-dasharray': '9 8', opacity: 0.95 });
}

export type Stop = 'talk' | 'dress' | 'shop';
const KIND: Record<Stop, readonly [string, string, string]> = {
  talk: [C.lilac[200], C.lilac[500], C.lilac[700]],
  dress: [C.blush[200], C.blush[500], C.blush[700]],
  shop: [C.gold[200], C.gold[400], C.gold[700]],
};
/** A stop, 128 x 128: a blossom with its kind's sign. Closed ones are buds in the colour of the grass. */
export function stop(kind: Stop, state: 'done' | 'now' | 'closed'): string {
  const [light, mid] = state === 'closed' ? ['#E9F3EA', '#A9CDB6'] : KIND[kind];
  const petals = 8;
  // `closed` is asked first, so a closed stop shows the lock whatever its kind. The last branch
  // takes any kind that is left: a new one would get the city emblem until it has a branch here.
  const sign =
    state === 'closed'
      ? glyph(64, 62, 'lock', 44, '#6FA287', 2.2)
      : kind === 'talk'
        ? emblem(64, 62, 'story', 54)
        : kind === 'dress'
          ? emblem(64, 60, 'wardrobe', 56)
          : emblem(64, 62, 'city', 54);
  // Two rings of petals, turned by 45 degrees each, the back one 6 lower for depth; the disc then
  // covers their inner ends. Between `done` and `now` only the glow differs.
  return (
    oval(64, 112, 46, 9, '#4F8A6C', { opacity: 0.3 }) +
    (state === 'now' ? glow(64, 62, 64, '#FFF6C9', 1) : '') +
    range(petals, i =>
      group(oval(0, -36, 19, 22, lin([light!, mid!])), { transform: `translate(64 66) rotate(${i * (360 / petals)})` }),
    ) +
    range(petals, i =>
      group(oval(0, -36, 19, 22, lin([mix(light!, C.white, 0.5), mix(light!, mid!, 0.6)])), {
        transform: `translate(64 60) rotate(${i * (360 / petals)})`,
      }),
    ) +
    circle(64, 61, 39, state === 'closed' ? '#CFE3D5' : C.gold[400]) +
    circle(64, 60, 36, lin([C.white, C.cream[100]])) +
    sign
  );
}
/** Where nobody has been yet, something is still to open. 96 x 96. */
export const bud = () =>
  oval(48, 88, 24, 6, '#4F8A6C', { opacity: 0.3 }) +
  path('M48 10C68 26 76 56 48 82C20 56 28 26 48 10Z', lin(['#FFFDF0', '#F4D9D6', '#E9B7BD'])) +
  path('M48 10C56 30 56 56 48 80C40 56 40 30 48 10Z', C.white, { opacity: 0.55 }) +
  path('M48 88C20 86 16 58 23 42C29 56 38 64 48 70C58 64 67 56 73 42C80 58 76 86 48 88Z', lin(['#BFE3C3', '#7DBC98'])) +
  path('M48 88C40 78 40 62 48 50C56 62 56 78 48 88Z', lin(['#D3EED3', '#8FCAA6']));

/** A done stop gets a little flag with a tick. */
export const doneFlag = () =>
  circle(18, 18, 17, C.white) +
  circle(18, 18, 14.5, lin([C.mint[400], C.mint[500]])) +
  glyph(18, 18, 'check', 22, C.white, 3.4);

/** What stands beside the way; each has its ground at the lower edge, 240 x 200. */
export const SIGHTS = {
  // The stripes divide the blanket's edges in thirds: the last, i = 3, starts at its corner 86,
  // 146 and ends at about 176, 160.
  picnic: () =>
    tree(176, 168, DAY, { h: 170, kind: 'blossom', seed: 5 }) +
    path('M20 176L86 146L176 160L112 196Z', '#FFF8F4') +
    range(4, i =>
      path(
        `M${20 + i * 22} ${176 - i * 10}L${112 + i * 21.3} ${196 - i * 12}L${120 + i * 21.3} ${192 - i * 12}L${28 + i * 22} ${172 - i * 10}Z`,
        C.blush[400],
        { opacity: 0.6 },
      ),
    ) +
    at(
      92,
      170,
      path('M-22-20H22L18 0H-18Z', '#D9AE80') +
        line('M-16-20Q0-44 16-20', '#C0926E', 4) +
        circle(-8, -24, 7, C.blush[500]) +
        circle(7, -23, 6, C.gold[300]),
    ),
  // The bird is drawn around its own waterline and its wing comes last, over the body. The reeds
  // fan out from -6 to 6 at their tips, the middle one ending straight above its foot.
  pond: () =>
    oval(120, 152, 110, 36, '#8CC7A6') +
    oval(120, 148, 104, 32, lin(['#BFE4F2', '#9ACFE6'])) +
    range(4, i => line(`M${56 + i * 34} ${140 + (i % 2) * 16}h26`, C.white, 2.6, { opacity: 0.8 })) +
    at(
      112,
      150,
      path('M-30-2Q-34-20-10-20Q14-20 24-10Q30 2 0 4Q-24 4-30-2Z', C.white) +
        path('M-26-8Q-36-34-22-44Q-12-48-10-40Q-18-36-14-18Z', C.white) +
        path('M-12-43L-2-40L-12-37Z', '#F2A25C') +
        circle(-16, -41, 1.8, C.plum[900]) +
        path('M0-12Q16-18 24-8Q12-2 0-12Z', '#E9E4F0'),
    ) +
    range(
      3,
      i =>
        oval(180 + i * 12, 160 - i * 9, 11, 5, '#7CC5A4') + rose(180 + i * 12, 154 - i * 9, 5, ['#FFD9DF', '#E8718A']),
    ) +
    range(5, i => line(`M${20 + i * 5} 150q${i - 3}-30 ${(i - 2) * 3}-44`, '#6FB997', 3)),
  // The shop is drawn 254 wide and scaled to about 112. `name` must follow the spread, or the one
  // from `grown` would win.
  flowerShop: () =>
    at(60, 182, shop(0, 0, 'flower', DAY, { w: 254, house: { ...grown('flower', 1), name: '' } }), 0.44) +
    tree(194, 186, DAY, { h: 120, seed: 2 }),
  cafe: () =>
    tree(34, 186, DAY, { h: 120, kind: 'sage', seed: 8 }) +
    at(70, 182, shop(0, 0, 'cafe', DAY, { w: 254, house: { ...grown('cafe', 1), name: '' } }), 0.44),
  benchLamp: () =>
    at(66, 184, lamp(0, 0, DAY), 0.72) + bench(150, 184, DAY) + at(0, 190, hedge(0, 0, 60, DAY, { h: 30 })),
  // The posts begin at 92 and the roof, painted later, reaches down to 96, so their tops are
  // tucked under it. Ten scallops of 20 fill its edge from 20 to 220.
  bandstand: () =>
    oval(120, 184, 96, 12, '#4F8A6C', { opacity: 0.25 }) +
    rect(34, 166, 172, 18, 6, lin([C.white, C.cream[300]])) +
    range(4, i => rect(46 + i * 48, 92, 8, 76, 3, lin([C.white, C.cream[300]], 'h'))) +
    path('M20 96Q120 8 220 96Z', lin([C.blush[300], C.blush[500]])) +
    path('M70 72Q90 40 120 30Q150 40 170 72L160 96H80Z', C.white, { opacity: 0.4 }) +
    range(10, i => path(`M${20 + i * 20} 96h20a10 10 0 0 1-20 0Z`, i % 2 ? C.white : C.blush[300])) +
    circle(120, 26, 7, C.gold[400]) +
    sparkle(120, 10, 8, C.gold[300]),
  // The parasol is drawn with its foot at 0, 0, so the turn of 8 degrees tilts it about the foot
  // before it is moved into place.
  parasol: () =>
    oval(124, 176, 104, 18, '#E3BF8A', { opacity: 0.5 }) +
    path('M30 168L120 150L196 170L104 192Z', '#FFFDF8') +
    range(4, i => path(`M${42 + i * 24} ${165 - i * 5}l84 25l10-3l-84-24Z`, C.sky[500], { opacity: 0.55 })) +
    group(
      line('M0 0V-118', '#C0926E', 6) +
        path('M-84-104Q0-190 84-104Z', lin([C.blush[300], C.blush[500]])) +
        path('M-30-112Q0-178 30-112L0-104Z', C.white, { opacity: 0.7 }) +
        circle(0, -148, 5, C.gold[400]),
      { transform: 'translate(132 172) rotate(8)' },
    ),
  // The outer blocks rise 8 above the walls at 128; the middle one lies inside the tower.
  sandcastle: () =>
    oval(120, 182, 92, 14, '#D8B27C', { opacity: 0.45 }) +
    path('M50 182V128H82V112H104V84H136V112H158V128H190V182Z', lin(['#F3CF97', '#DFB273'])) +
    range(5, i => rect(50 + i * 30, 120, 14, 10, 2, '#F3CF97')) +
    path('M108 182V156a12 12 0 0 1 24 0V182Z', '#C49660') +
    line('M120 84V52', '#A98170', 3) +
    path('M120 52L146 60L120 70Z', C.blush[500]) +
    circle(66, 176, 8, '#FFF1E4') +
    circle(182, 178, 6, '#F6BFC9'),
  // Head and body overlap between 106 and 116, and the scarf, painted afterwards, covers the seam.
  snowman: () =>
    oval(120, 184, 70, 12, '#A9B8DA', { opacity: 0.4 }) +
    circle(120, 146, 40, lin([C.white, '#DCE6F8'])) +
    circle(120, 88, 28, lin([C.white, '#E3EBFA'])) +
    path('M94 108Q120 122 146 108L144 118Q120 130 96 118Z', C.blush[500]) +
    path('M136 112L148 146L134 146Z', C.blush[500]) +
    circle(111, 84, 3.4, C.plum[900]) +
    circle(129, 84, 3.4, C.plum[900]) +
    path('M119 90L142 95L119 97Z', '#F2A25C') +
    rect(96, 56, 48, 8, 4, C.plum[700]) +
    rect(104, 34, 32, 26, 4, C.plum[700]) +
    range(3, i => circle(120, 134 + i * 15, 3, C.plum[700])),
  firs: () =>
    range(3, i =>
      at(
        60 + i * 62,
        184 - (i % 2) * 16,
        oval(0, 0, 34, 6, '#A9B8DA', { opacity: 0.4 }) +
          rect(-5, -18, 10, 18, 2, '#9C7566') +
          range(3, k => {
            // Each tier starts 32 higher but is 56 tall, so it overlaps the one below by 24: the
            // first runs from -16 to -72, the second from -48 to -104.
            const foot = -16 - k * 32;
            const side = 36 - k * 8;
            // The snow shares the tier's tip and takes its upper 30, at half the width, so green
            // still shows below it.
            return (
              path(`M${-side} ${foot}Q0 ${foot + 12} ${side} ${foot}L0 ${foot - 56}Z`, lin(['#9CC9B8', '#6FA894'])) +
              path(`M${-side / 2} ${foot - 26}Q0 ${foot - 16} ${side / 2} ${foot - 26}L0 ${foot - 56}Z`, C.white)
            );
          }),
      ),
    ),
} satisfies Record<string, () => string>;

/** The chapter's name on a bunting between two posts; words come from the game. 460 x 112. */
export const chapterSign = (w = 460) =>
  line(`M6 8Q${w / 2} 26 ${w - 6} 8`, C.gold[500], 3) +
  path(`M24 28H${w - 16}V86Q${w / 2} 120 24 86Z`, '#4F8A6C', { opacity: 0.3 }) +
  path(`M20 20H${w - 20}V78Q${w / 2} 112 20 78Z`, lin([C.blush[400], C.blush[600]])) +
  path(`M29 28H${w - 29}V73Q${w / 2} 102 29 73Z`, 'none', {
    stroke: C.white,
    'stroke-width': 2,
    'stroke-dasharray': '9 7',
    opacity: 0.85,
  }) +
  circle(20, 16, 8, C.gold[400]) +
  circle(w - 20, 16, 8, C.gold[400]);
