/** Small things that finish a garment: bows, frills, collars, buttons, seams. */
import { type Colour, GOLD, shades } from '../colour.ts';
import { band, type Line, lock, mix, type Point, points, reversed, smooth, stretch } from '../line.ts';
import { type ClothOptions, cloth, dot, fill, group, see, stroke } from '../paint.ts';

export const trim = (line: Line, colour: string, width: number, opacity = 1) =>
  stroke(smooth(line, false), colour, width, opacity);
export const stitch = (path: string, colour = '#fff1cf') => stroke(path, colour, 1.2, 0.9, 'stroke-dasharray="4 3"');

/**
 * The gleam sits up and to the left in proportion to `r`: at 3 it is 0.81 off centre with a radius
 * of 1.2.
 */
export const button = (x: number, y: number, colour: string, r = 3) =>
  dot(x, y, r, colour) + dot(x - r * 0.27, y - r * 0.27, r * 0.4, '#fff', see(0.7));
export const buttons = (x: number, ys: readonly number[], colour: string = GOLD.base, r = 3) =>
  ys.map(y => button(x, y, colour, r)).join('');

/** `size` 1 is 58 wide. */
export const bow = (x: number, y: number, size: number, colour: Colour, tails = true) =>
  group(
    `translate(${x} ${y}) scale(${size})`,
    (tails ? cloth([band('-2,4 -8,20 -12,42', [6, 10, 13]), band('2,4 9,20 11,38', [6, 10, 13])], colour) : '') +
      cloth([smooth('0,0! -14,-13 -28,-11 -29,8 -14,10'), smooth('0,0! 14,-13 28,-11 29,8 14,10')], colour, {
        inside: fill(lock('-2,0 -14,-2 -24,-1', 4) + lock('2,0 14,-2 24,-1', 4), shades(colour).dark, see(0.5)),
      }) +
      cloth(smooth('-5,-6 5,-6 6,6 -6,6'), colour),
  );

/** A gathered strip that hangs h deep from a line. */
export function frill(colour: Colour, line: Line, h: number, folds: number, options: ClothOptions = {}): string {
  // Two steps per fold plus the closing point: 5 folds give 11 points. Odd ones hang 4 lower than
  // `h` and even ones 2 higher, so both ends of the strip finish on a short point.
  const upper = stretch(line, 0, 1, folds * 2 + 1);
  const lower = upper.map(([x, y], i): Point => [x, y + h + (i % 2 ? 4 : -2)]);
  const corner = ([x, y]: Point): Point => [x, y, 1];
  // Runs along the top, then back along the bottom. The four ends are added as corners, and the
  // slices leave them out of the rows between so that none comes twice.
  const strip = [
    corner(upper[0]!),
    ...upper.slice(1, -1),
    corner(upper.at(-1)!),
    corner(lower.at(-1)!),
    ...reversed(lower).slice(1, -1),
    corner(lower[0]!),
  ];
  // One crease for each low point, the odd ones, from 2 above the top line down to the tip at `h`
  // + 4.
  const creases = upper
    .filter((_, i) => i % 2)
    .map(([x, y]) => lock(`${x},${y - 2} ${x + 1},${y + h * 0.5} ${x},${y + h + 4}`, h * 0.14 + 2));
  // `inside` follows the spread, so the creases replace an `inside` given in `options`; the other
  // options pass through.
  return cloth(smooth(strip), colour, {
    ...options,
    inside: creases.map(d => fill(d, shades(colour).dark, see(0.4))).join(''),
  });
}

/** Draws a half twice, mirrored about her middle; x is the distance from it. */
const halves = (draw: (x: (distance: number) => number) => string) => draw(d => 361 - d) + draw(d => 361 + d);
/**
 * The first number of each point is a distance from the middle, not an x: 20 becomes 341 in one
 * half and 381 in the other. The corner mark is carried over, or the sharp points would turn
 * round.
 */
const half = (x: (distance: number) => number, line: Line) =>
  smooth(points(line).map(([d, y, corner]): Point => [x(d), y, corner]));

export const shirtCollar = (colour: Colour) =>
  halves(x => cloth(half(x, '20,286! 30,300 33,324! 12,330! 0,314! 12,304'), colour, { light: 0.4 }));
export const roundCollar = (colour: Colour, options: ClothOptions = {}) =>
  halves(x => cloth(half(x, '24,292! 40,304 46,326 30,344 8,340 1,326! 14,316'), colour, { light: 0.4, ...options }));
/** A high band round the neck. */
export const standCollar = (colour: Colour, options: ClothOptions = {}) =>
  cloth(smooth('339,270! 361,277 382,270! 390,302 361,323 332,302'), colour, options);
/**
 * Drawn in one piece, unlike the collars made with `halves`, so no outline runs down the middle.
 * The points mirror about x 361 by hand, as 314 and 408 do: move one and its twin must follow.
 */
export const hood = (colour: Colour) =>
  cloth(
    smooth('314,314 322,290 342,276! 346,300 361,326 376,300 380,276! 400,290 408,314 390,342 361,358 332,342'),
    colour,
    {
      inside: fill(
        lock('324,306 340,334 361,344', 8) + lock('398,306 382,334 361,344', 8),
        shades(colour).dark,
        see(0.45),
      ),
    },
  );
/** Folded fronts of a jacket: how low they close, how wide, how far apart. */
export const lapels = (colour: Colour, { y = 440, width = 34, gap = 14 } = {}) =>
  halves(x =>
    cloth(
      smooth(
        `${x(24)},294! ${x(width + 12)},330! ${x(width + 3)},342! ${x(width + 12)},350! ${x(width - 2)},${mix(350, y, 0.5)} ${x(gap)},${y}! ${x(gap + 4)},380 ${x(18)},330`,
      ),
      colour,
      { light: 0.5 },
    ),
  );
