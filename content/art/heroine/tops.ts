/** Cuts of tops: each takes its colour and gives the slots it fills. */
import { CLOTH, type Colour, shades } from './colour.ts';
import { type BodiceOptions, bodice, chestShade, type SleeveOptions, sleeve } from './cut.ts';
import { arm, edge, edgeLine, type Side } from './form.ts';
import { outside } from './limbs.ts';
import { band, type Line, points, reversed, smooth } from './line.ts';
import { type ClothOptions, cloth, fill, type Paint, see, stroke } from './paint.ts';
import { flower, PATTERN } from './pattern.ts';
import type { Layers } from './slots.ts';
import { bow, buttons, hood, shirtCollar, standCollar, trim } from './trim.ts';

/**
 * Both sides get the same options; only the side differs. Nothing is drawn until a slot's function
 * is called, so a cut can spread these into its own layers at no cost.
 */
export const topSleeves = (c: Colour, options: SleeveOptions): Layers => ({
  'top-sleeve-R': () => sleeve('R', c, options),
  'top-sleeve-L': () => sleeve('L', c, options),
});
/**
 * The caller's options come after the light and may replace it. The inside markup is taken out
 * first and joined on after the chest shade, so a caller can add to that shade but not lose it by
 * accident.
 */
export const body = (c: Colour, cut: BodiceOptions, { inside = '', ...options }: ClothOptions = {}) =>
  cloth(bodice(cut), c, { light: 'body', ...options, inside: chestShade(c) + inside });

/**
 * The straps are drawn first, so that the cloth covers their lower ends at the neckline. The
 * outline goes once round: along the neckline from x 318 to 405, down her left edge to 560,
 * across, and up the right edge. That last edge has to be reversed, or the outline would cross
 * itself.
 */
export const camisole = (c: Colour): Layers => ({
  'top-in': () =>
    stroke('M322 373C320 350 318 330 316 309M401 373C404 350 405 330 406 309', shades(c).base, 5) +
    cloth(
      smooth([
        ...points('318,372! 342,362 361,374 382,362 405,372!'),
        ...edgeLine('L', 384, 560, 2),
        [edge('L', 560, 2), 560, 1],
        [edge('R', 560, 2), 560, 1],
        ...reversed(edgeLine('R', 384, 560, 2)),
      ]),
      c,
      { inside: chestShade(c) },
    ),
});

/** Off the shoulders, soft and roomy. */
export const knit = (c: Colour, pattern = PATTERN.knit(shades(c).dark)): Layers => ({
  'top-in': () =>
    body(c, { neck: 'boat', ease: 7, shoulder: 1 }, { pattern }) +
    trim('300,315 330,325 361,328 394,325 424,315', shades(c).shade, 5),
  ...topSleeves(c, {
    ease: [6, 10, 12, 9],
    pattern,
    cuff: { height: 0.16, ease: -5, pattern: PATTERN.rib(shades(c).dark) },
  }),
});

export const blouse = (c: Colour, tie: Colour = '#f4a7b6'): Layers => ({
  'top-in': () =>
    body(c, { neck: 'crew', ease: 5 }, { inside: stroke('M361 330V536', shades(c).dark, 1, 0.7) }) +
    buttons(361, [400, 436, 472, 506], '#f3dfd6', 2.4),
  ...topSleeves(c, { ease: [4, 6, 7, 7], cuff: { ease: -6 } }),
  'top-neck': () => shirtCollar(c) + bow(361, 326, 0.95, tie),
});

export const shirt = (c: Colour): Layers => ({
  'top-in': () => body(c, { neck: 'crew', ease: 5 }),
  ...topSleeves(c, { length: 0.62, ease: [6, 9, 11, 11], cuff: { height: 0.1, ease: 2 } }),
  'top-neck': () => shirtCollar(c),
});

export const turtleneck = (c: Colour): Layers => ({
  'top-in': () => body(c, { neck: 'crew', ease: 4 }, { pattern: PATTERN.rib(shades(c).shade) }),
  ...topSleeves(c, { ease: [4, 5, 5, 5], pattern: PATTERN.rib(shades(c).shade) }),
  'top-neck': () => standCollar(c, { pattern: PATTERN.rib(shades(c).dark) }),
});

export const sportTop = (c: Colour): Layers => ({
  'top-in': () =>
    cloth(
      smooth([
        ...points('318,309! 322,346 361,366 400,346 405,309! 420,313! 414,350 423,384'),
        ...edgeLine('L', 400, 470, 2),
        [edge('L', 474, 2), 474, 1],
        [361, 479],
        [edge('R', 474, 2), 474, 1],
        ...reversed(edgeLine('R', 400, 470, 2)),
        ...points('298,384 308,350 302,313!'),
      ]),
      c,
      { inside: chestShade(c) + fill('M290 458H440V490H290Z', '#fff', see(0.85)) },
    ),
});

/**
 * The pattern is a function of an angle so that the sleeves can carry it turned by 14 while the
 * body keeps it at 0. Without one, both stay plain.
 */
export const tee = (c: Colour, pattern?: (turn: number) => Paint): Layers => ({
  'top-in': () => body(c, { neck: 'round', ease: 6 }, { pattern: pattern?.(0) }),
  ...topSleeves(c, { length: 0.5, ease: [6, 9, 10], pattern: pattern?.(14) }),
});

export const hoodie = (c: Colour, badge = flower(361, 430, 13, '#fff', '#ffd58a')): Layers => ({
  // This fills top, not top-in as the cuts above do. In the slot order top comes after trousers
  // and skirts, which suits a hem as low as 610 that hangs over them.
  top: () =>
    body(
      c,
      { neck: 'crew', hem: 610, ease: 15, loose: 0.7, shoulder: 4 },
      {
        inside:
          fill('M250 594H470V624H250Z', shades(c).dark, see(0.45)) +
          stroke('M316 590C322 556 330 540 344 532H380C394 540 402 556 408 590', shades(c).line, 1.5, 0.7) +
          badge,
      },
    ),
  ...topSleeves(c, { ease: [10, 15, 15, 10], cuff: { height: 0.14, ease: -6 } }),
  'top-neck': () => hood(c) + stroke('M348 344C346 366 347 384 345 398M374 344C376 364 375 378 378 392', '#ffffff', 3),
});

/**
 * The first entry means different things on the two sides: for R it is the finished outline of the
 * hanging part, for L only a middle line that band() widens. The second entry is the line of the
 * border on both.
 */
const WIDE_SLEEVE = {
  R: ['262,440 226,444 214,500 216,590 226,650! 262,640 300,566! 290,530 268,490', '226,650 264,640 300,566'],
  L: ['442,410 456,500 468,612', '506,606 468,612 430,618'],
} as const;
/** The wide hanging sleeve of old robes, with a border. */
export function wideSleeve(side: Side, c: Colour, border: string, pattern?: Paint): string {
  const line = arm(side).upper;
  const isFlat = side === 'R' && line[3]![0] < 280 && line[3]![1] > 465; // laid out, it mirrors the left one
  // Mirrors at x 361, the middle of the figure: x becomes 722 - x, so the left sleeve's first
  // point 442,410 lands on 280,410. The third value of a point is kept.
  const mirror = (l: Line) => points(l).map(([x, y, k]) => [722 - x, y, k] as const);
  const flatLine = isFlat ? mirror(WIDE_SLEEVE.L[0]) : points(WIDE_SLEEVE.L[0]);
  const hanging = band(flatLine, [46, 58, 78]);
  const shapes = [
    band(line, [42, 44, 46, 44], { round: true }),
    side === 'R' && !isFlat ? smooth(WIDE_SLEEVE.R[0]) : hanging,
  ];
  // The choice must follow the same cases as the shape above, or the border would leave the hem.
  // Laid flat, the right border runs from 216,606 to 292,618. The name hides the imported edge()
  // in this function.
  const edge = side === 'R' && !isFlat ? WIDE_SLEEVE.R[1] : isFlat ? mirror(WIDE_SLEEVE.L[1]) : WIDE_SLEEVE.L[1];
  return cloth(shapes, c, { pattern, light: 'body', lineWithin: outside(side, line, 0.34) }) + trim(edge, border, 8);
}
/** Crossed at the chest, with wide sleeves. */
export function crossTop(c: Colour, border = '#e58c9d', pattern = PATTERN.cloud('#f6c6cc', 0.8)): Layers {
  // The first strip crosses the middle down to 392,440 and the second ends against it at 364,380.
  // All wide strips are drawn before the thin light lines; done strip by strip, the second wide
  // one would cover part of the first thin line.
  const collar = ['332,292 338,336 368,398 392,440', '390,292 385,334 364,380'];
  return {
    'top-back': () => trim('332,292 346,280 361,277 376,280 390,292', shades(border).dark, 13),
    'top-in': () =>
      body(c, { neck: 'v', hem: 500, ease: 5 }, { pattern }) +
      collar.map(line => trim(line, border, 13)).join('') +
      collar.map(line => trim(line, '#f9dfa6', 2)).join(''),
    'top-sleeve-R': () => wideSleeve('R', c, border, pattern),
    'top-sleeve-L': () => wideSleeve('L', c, border, pattern),
  };
}

/** A knitted waistcoat, worn over a shirt. */
export const knitVest = (c: Colour, border = '#7e93c8'): Layers => ({
  // The neckline is trimmed twice along the same points, 4.5 wide in white and then 1.6 in the
  // border colour, which leaves about 1.45 of white on each side. No sleeve slots are filled, so
  // those of the top beneath stay.
  chest: () =>
    body(
      c,
      { neck: 'v', hem: 548, ease: 7, shoulder: -4 },
      { pattern: PATTERN.knit(shades(c).dark, 0.9), inside: fill('M270 532H450V560H270Z', shades(c).shade, see(0.8)) },
    ) +
    trim('324,306 340,342 361,378! 383,342 398,306', CLOTH.white, 4.5) +
    trim('324,306 340,342 361,378! 383,342 398,306', border, 1.6),
});
