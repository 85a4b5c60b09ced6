/**
 * What hair is made of: two to six large masses with soft light, no strands. All in the head's frame.
 * The skull carries a ring of light at two thirds of its radius and darkens towards the face.
 */
import { blend, multiply, rgb } from './colour.ts';
import { onFace } from './face.ts';
import { band, type Line, type Point, points, shifted, smooth, stretch } from './line.ts';
import { fill, group, ring, soft, stroke, sweep, within } from './paint.ts';

export interface HairShades {
  base: string;
  shade: string;
  dark: string;
  light: string;
  tip: string;
  line: string;
}
/** `tip` colours the ends, for dyed hair. */
export function hairShades(colour: string, tip?: string): HairShades {
  const [red, , blue] = rgb(colour);
  const dark = red < 130;
  // Cool hair shines white and darkens towards blue, warm hair shines gold and darkens towards plum.
  const [gleam, depth, veil] = blue > red ? ['#f4f6ff', '#4a4a70', '#c6c2d2'] : ['#ffdcc8', '#5d3446', '#d2b4bc'];
  return {
    base: colour,
    shade: blend(multiply(colour, veil!), depth!, 0.14),
    dark: blend(multiply(colour, multiply(veil!, '#e8dade')), depth!, 0.32),
    light: blend(colour, gleam!, dark ? 0.42 : 0.58),
    tip: tip ?? blend(colour, blue > red ? '#e6ecff' : dark ? '#c98a80' : '#ffd2b0', 0.28),
    line: multiply(colour, '#8a5f70'),
  };
}

export const HAIR = {
  chestnut: '#935a4c',
  plum: '#6a4256',
  honey: '#d6a472',
  rose: '#cf8c90',
  ash: '#a89698',
  ink: '#4a3b4a',
  copper: '#b96a4b',
  silver: '#d6ccd8',
  wheat: '#e6c595',
  lilac: '#b3a0cf',
  mint: '#8fbdb4',
  cocoa: '#74483f',
} as const;

// ---- light ----

const hanging = (c: HairShades) => sweep(0, -240, 0, 560, `0 ${c.base}, 0.5 ${c.base}, 1 ${c.tip}`);
export const dome = (c: HairShades) =>
  ring(
    -14,
    -10,
    238,
    `0 ${c.base}, 0.16 ${c.base}, 0.4 ${c.shade}, 0.54 ${c.base}, 0.67 ${blend(c.base, c.light, 0.78)}, 0.77 ${blend(c.base, c.light, 0.2)}, 0.9 ${c.base}, 1 ${c.shade}`,
  );
/** Hair behind the neck lies in shadow. */
export const behind = (c: HairShades, tip?: string) =>
  tip
    ? sweep(0, 60, 0, 640, `0 ${c.dark}, 0.45 ${c.dark}, 1 ${tip}`)
    : sweep(
        -200,
        0,
        200,
        0,
        `0 ${c.base}, 0.16 ${c.base}, 0.36 ${c.dark}, 0.64 ${c.dark}, 0.84 ${c.base}, 1 ${c.shade}`,
      );

export const mass = (path: string, c: HairShades, { inside = '', line = 1, paint = hanging(c) } = {}) =>
  (line ? stroke(path, c.line, line * 2, 0.35) : '') + fill(path, paint) + within(path, inside);
export const glow = (c: HairShades, line: Line, width: number, opacity = 0.4) =>
  soft(band(line, [0, width * 0.7, width, width * 0.6, 0]), c.light, opacity, width * 0.28);
export const dusk = (c: HairShades, line: Line, width: number, opacity = 0.6) =>
  soft(band(line, [width * 0.3, width, width, width * 0.7, 0]), c.dark, opacity, width * 0.25);
/** Draws something twice, mirrored. */
export const twice = (draw: (side: 1 | -1) => string) => draw(1) + group('scale(-1 1)', draw(-1));

// ---- the skull and the fronts ----

/** The back of the skull from ear to ear. */
const SKULL = points('-150,-40 -145,-104 -120,-168 -76,-210 -10,-228 56,-220 108,-184 140,-122 151,-50');
export const skull = (k = 0.96, dy = 5): Point[] => SKULL.map(([x, y]) => [x * k, y + dy]);
export const nape = (c: HairShades) =>
  mass(smooth([...skull(0.94, 6), ...points('138,40 116,96 0,120 -116,96 -138,40')]), c, { line: 0, paint: behind(c) });

/** The lower edge of the fringe, from the parting outwards. Its points lean one way and leave the eyes free. */
const FOREHEAD = {
  R: 'M-24 -226C-22 -190 -30 -170 -32 -150C-30 -110 -14 -62 22 -30C14 -48 12 -62 14 -76C26 -56 46 -40 74 -30C86 -24 94 -16 100 -6',
  L: 'M-24 -226L-12 -200L-30 -150C-36 -110 -46 -66 -72 -36C-64 -54 -62 -68 -64 -82C-70 -66 -78 -54 -88 -42',
};
const FRONT = {
  /** Let down: flicks out at the cheek. */
  loose: [
    `${FOREHEAD.L}C-98 -20 -106 8 -111 42C-115 74 -124 102 -144 126C-152 98 -155 60 -153 10C-151 -70 -138 -146 -98 -192C-78 -214 -50 -224 -24 -226Z`,
    `${FOREHEAD.R}C106 8 110 24 112 46C116 76 124 104 144 130C152 100 156 60 154 10C152 -70 140 -150 92 -196C60 -222 20 -230 -24 -226Z`,
  ],
  /** Combed behind the ear. */
  tucked: [
    `${FOREHEAD.L}C-98 -26 -106 -6 -111 22C-121 30 -133 18 -139 0C-149 -50 -138 -146 -98 -192C-78 -214 -50 -224 -24 -226Z`,
    `${FOREHEAD.R}C106 4 109 12 112 22C122 30 134 18 140 0C150 -50 142 -150 92 -196C60 -222 20 -230 -24 -226Z`,
  ],
} as const;
const browShadow = (paths: readonly string[]) => onFace(soft(paths.join(''), '#cf7f6a', 0.5, 8));
export const parted = (c: HairShades, front: keyof typeof FRONT) =>
  browShadow(FRONT[front]) +
  FRONT[front].map(path => mass(path, c, { line: 0, paint: dome(c) })).join('') +
  stroke('M-24 -222Q-27 -180 -20 -152', c.dark, 2, 0.5);

/** Full fringe: soft points that lean to one side. */
const TIPS = points('-86,-14 -54,-25 -14,-31 32,-29 74,-20');
const NOTCHES = points('-74,-42 -34,-66 2,-52 54,-64');
const BANGS = `M-142 124C-154 70 -156 -146 -92 -198C-60 -222 -30 -230 4 -229C40 -229 66 -220 96 -196C156 -146 156 70 144 124C126 100 116 70 113 40C110 10 102 -14 92 -44C88 -36 82 -28 74 -20${[
  3, 2, 1, 0,
]
  .map(i => {
    const [[tx, ty], [nx, ny], [px, py]] = [TIPS[i + 1]!, NOTCHES[i]!, TIPS[i]!];
    return `C${tx - 12} ${ty - 6} ${nx + 4} ${ny + 14} ${nx} ${ny}C${nx - 2} ${ny + 12} ${px + 10} ${py - 6} ${px} ${py}`;
  })
  .join('')}C-92 -24 -95 -34 -96 -44C-104 -14 -110 10 -112 40C-114 70 -124 100 -142 124Z`;
export const bangs = (c: HairShades) =>
  browShadow([BANGS]) +
  mass(BANGS, c, {
    line: 0,
    paint: dome(c),
    inside: NOTCHES.map(([x, y]) => dusk(c, `${x},${y + 6} ${x * 0.9},${y - 34} ${x * 0.7},${y - 76}`, 9, 0.4)).join(
      '',
    ),
  });

// ---- hanging hair ----

/** A lock with light on its crest and one dark edge. */
export function fall(c: HairShades, line: Line, widths: readonly number[], k = 1): string {
  const w = Math.max(...widths);
  return mass(band(line, widths, { n: 22 }), c, {
    line: 0.8,
    inside:
      dusk(c, shifted(line, -w * 0.36 * k), w * 0.34, 0.6) +
      glow(c, shifted(stretch(line, 0.08, 0.9, 6), w * 0.12 * k), w * 0.4, 0.5),
  });
}
/** Overlapping leaves along a line. */
export const braid = (c: HairShades, line: Line, n: number, width: number) =>
  Array.from({ length: n }, (_, i) => {
    const [[x, y], [, below]] = stretch(line, i / n, (i + 1.15) / n, 2) as [Point, Point];
    const k = width * (1 - (0.3 * i) / n);
    const h = (below - y) * 0.95;
    return [-1, 1]
      .map(s => {
        const leaf = smooth(
          `${x + s * k * 0.48},${y - h * 0.3} ${x + s * k * 0.56},${y + h * 0.3} ${x + s * k * 0.05},${y + h * 1.05}! ${x - s * k * 0.1},${y + h * 0.35} ${x + s * k * 0.12},${y - h * 0.25}`,
        );
        const crest: Point[] = [
          [x + s * k * 0.42, y - h * 0.2],
          [x + s * k * 0.4, y + h * 0.3],
          [x + s * k * 0.16, y + h],
        ];
        const fold: Point[] = [
          [x, y - h * 0.1],
          [x + s * k * 0.04, y + h * 0.4],
          [x, y + h],
        ];
        return mass(leaf, c, { inside: glow(c, crest, k * 0.26, 0.55) + dusk(c, fold, k * 0.16, 0.6) });
      })
      .join('');
  }).join('');
/** A thin lock beside the ear, for hair that is tied up. */
export const tendrils = (c: HairShades) =>
  twice(() => mass(band('106,-20 117,40 109,92 123,150', [0, 13, 11, 0], { n: 14 }), c, { line: 0 }));
