/** Prints: a tile in one or two colours over the cloth's own. `k` is the size. */
import { round } from './line.ts';
import { define, dot, fill, oval, type Paint, stroke } from './paint.ts';

/**
 * Gives a function, not markup: the pattern is defined when a drawing calls it, and each call
 * defines it anew under its own id. Tiles are measured in the user space of the shape, not in its
 * box, so a print keeps its scale on large and small pieces. With k = 2 a tile of 18 repeats every
 * 36.
 */
const tile =
  (w: number, h: number, marks: string, turn = 0, k = 1): Paint =>
  () =>
    `url(#${define(
      id =>
        `<pattern id="${id}" width="${w}" height="${h}" patternUnits="userSpaceOnUse" patternTransform="rotate(${turn}) scale(${k})">${marks}</pattern>`,
    )})`;

/**
 * Petals start at the top and go clockwise. They reach 1.72 r from the middle, which matters for
 * the room in a tile; the heart comes last and covers the gap between them.
 */
export const flower = (x: number, y: number, r: number, petals: string, heart: string) =>
  [0, 72, 144, 216, 288]
    .map(a => (a * Math.PI) / 180)
    .map(a => dot(x + r * Math.sin(a), y - r * Math.cos(a), r * 0.72, petals))
    .join('') + dot(x, y, r * 0.5, heart);

/**
 * Each side bends towards the middle, which is its control point. The tips lie 2 r away, so r =
 * 1.5 makes a mark 6 wide.
 */
export const sparkle = (x: number, y: number, r: number, colour: string, more = '') =>
  fill(
    `M${round(x)} ${round(y - r * 2)}Q${round(x)} ${round(y)} ${round(x + r * 2)} ${round(y)}Q${round(x)} ${round(y)} ${round(x)} ${round(y + r * 2)}Q${round(x)} ${round(y)} ${round(x - r * 2)} ${round(y)}Q${round(x)} ${round(y)} ${round(x)} ${round(y - r * 2)}Z`,
    colour,
    more,
  );

/**
 * Ten corners, 36 degrees apart from the top on; the odd ones lie at half the radius.
 */
export const star = (x: number, y: number, r: number, colour: string, more = '') =>
  fill(
    `M${Array.from({ length: 10 }, (_, i) => {
      const a = (i * Math.PI) / 5 - Math.PI / 2;
      const q = i % 2 ? r * 0.5 : r;
      return `${round(x + q * Math.cos(a))} ${round(y + q * Math.sin(a))}`;
    }).join('L')}Z`,
    colour,
    more,
  );

/**
 * For r = 10 round 0,0 the tip is at y = 10 and the notch at y = -4.
 */
export const heart = (x: number, y: number, r: number, colour: string, more = '') =>
  fill(
    `M${x} ${y + r}C${x - r * 1.7} ${y - r * 0.1} ${x - r * 0.9} ${y - r * 1.3} ${x} ${y - r * 0.4}C${x + r * 0.9} ${y - r * 1.3} ${x + r * 1.7} ${y - r * 0.1} ${x} ${y + r}Z`,
    colour,
    more,
  );

// biome-ignore format: a pattern card
export const PATTERN = {
  // Five of 14 units are coloured, the rest lets the cloth show. Here the size comes before the
  // turn, while tile takes them the other way round.
  stripes: (c: string, k = 1, turn = 0) => tile(14, 14, `<rect width="14" height="5" fill="${c}"/>`, turn, k),
  pin: (c: string, k = 1) => tile(8, 8, `<rect width="1" height="8" fill="${c}" opacity=".6"/>`, 0, k),
  // The second dot is half a tile on both ways, so the staggered rows run on evenly over the
  // seams.
  dots: (c: string, k = 1) => tile(18, 18, dot(4.5, 4.5, 2.6, c) + dot(13.5, 13.5, 2.6, c), 0, k),
  // Both bands are one path, so their crossing is no darker by itself. The square on top makes it
  // so: .42 and .45 together cover 1 - .58 * .55, about .68.
  gingham: (c: string, k = 1) => tile(16, 16, `<path d="M0 0H8V16H0ZM0 0H16V8H0Z" fill="${c}" opacity=".42"/><path d="M0 0H8V8H0Z" fill="${c}" opacity=".45"/>`, 0, k),
  tartan: (c: string, thin: string, k = 1) => tile(32, 32, `<path d="M4 0H14V32H4ZM0 4H32V14H0Z" fill="${c}" opacity=".42"/><path d="M22 0H24V32H22ZM0 22H32V24H0Z" fill="${thin}" opacity=".85"/>`, 0, k),
  floral: (a: string, b: string, k = 1) => tile(46, 46, flower(11, 12, 4.4, a, '#ffe9a8') + flower(34, 34, 5, a, '#ffe9a8') + flower(36, 9, 2.6, b, '#fff') + flower(10, 35, 2.8, b, '#fff') + fill('M17 15q6 -1 7 5q-6 1 -7 -5ZM28 39q-6 1 -7 -4q6 -1 7 4Z', '#9cc3a0'), 12, k),
  // Each corner dot shows a quarter in a tile; four tiles make it whole, so all four corners must
  // stay alike.
  lace: (c: string, k = 1) => tile(20, 20, `<circle cx="10" cy="10" r="6" fill="none" stroke="${c}" stroke-width="1.3"/>${[[10, 10, 2], [0, 0, 2.6], [20, 0, 2.6], [0, 20, 2.6], [20, 20, 2.6]].map(([x, y, r]) => dot(x!, y!, r!, c)).join('')}`, 0, k),
  knit: (c: string, k = 1) => tile(8, 7, `<path d="M0 0Q2 5 4 6Q6 5 8 0" fill="none" stroke="${c}" stroke-width="1.1" opacity=".55"/>`, 0, k),
  rib: (c: string, k = 1) => tile(5, 5, `<rect width="1.4" height="5" fill="${c}" opacity=".5"/>`, 0, k),
  denim: (c: string, k = 1) => tile(4, 4, `<path d="M0 4L4 0" stroke="${c}" stroke-width=".8" opacity=".35"/>`, 0, k),
  sparkle: (c: string, k = 1) => tile(30, 30, [[5, 6, 1.5], [16, 3, 0.9], [24, 11, 1.8], [11, 17, 1.1], [3, 25, 1.2], [20, 24, 1.5], [28, 28, 0.8]].map(([x, y, r]) => sparkle(x!, y!, r!, c)).join(''), 0, k),
  cloud: (c: string, k = 1) => tile(44, 36, stroke('M6 14q0 -7 7 -7q2 -5 8 -4q6 1 5 7q6 0 6 4H6M28 30q0 -5 5 -5q5 0 5 5', c, 1.4, 0.8), 0, k),
  hearts: (c: string, k = 1) => tile(26, 26, heart(7, 7, 3.4, c) + heart(20, 20, 3.4, c), 0, k),
  stars: (c: string, k = 1) => tile(34, 34, star(8, 9, 4.6, c) + star(26, 25, 3.4, c) + dot(25, 8, 1.2, c) + dot(9, 27, 1.2, c), 0, k),
  // The thin lines run from corner to corner and so go on unbroken in the next tile.
  argyle: (c: string, thin: string, k = 1) => tile(24, 36, `<path d="M12 2L22 18L12 34L2 18Z" fill="${c}" opacity=".6"/><path d="M0 0L24 36M24 0L0 36" stroke="${thin}" stroke-width="1" opacity=".7" fill="none"/>`, 0, k),
  leaves: (c: string, k = 1) => tile(40, 40, `<path d="M6 16q10 -10 18 -4q-8 9 -18 4ZM22 34q4 -11 14 -9q-3 10 -14 9Z" fill="${c}" opacity=".75"/>`, 8, k),
  // Arcs that begin at -8 or end at 40 are cut at the tile's edge; their halves meet across the
  // seam.
  waves: (c: string, k = 1) => tile(32, 16, `<path d="M0 16a8 8 0 0 1 16 0M16 16a8 8 0 0 1 16 0M-8 8a8 8 0 0 1 16 0M8 8a8 8 0 0 1 16 0M24 8a8 8 0 0 1 16 0M4 16a4 4 0 0 1 8 0M20 16a4 4 0 0 1 8 0M12 8a4 4 0 0 1 8 0" fill="none" stroke="${c}" stroke-width="1" opacity=".7"/>`, 0, k),
  // The second row is shifted by half a scale; its two arcs stick out at the sides and complete
  // each other in neighbouring tiles.
  scales: (c: string, k = 1) => tile(20, 20, `<path d="M0 0a10 10 0 0 0 20 0M-10 10a10 10 0 0 0 20 0M10 10a10 10 0 0 0 20 0" fill="none" stroke="${c}" stroke-width="1.3" opacity=".7"/>`, 0, k),
  fruit: (c: string, leaf: string, k = 1) => tile(44, 44, oval(12, 15, 5, 5, c) + oval(20, 17, 5, 5, c) + stroke('M12 10Q16 4 20 4M20 12Q21 7 20 4', leaf, 1.3) + oval(34, 35, 4, 4, c) + oval(28, 36, 4, 4, c) + stroke('M34 31Q32 26 30 25M28 32Q29 28 30 25', leaf, 1.2), 10, k),
};
