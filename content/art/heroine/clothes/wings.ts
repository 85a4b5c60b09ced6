/** What she carries on her back, and tails. */
import { CLOTH, type Colour, shades } from '../colour.ts';
import { stitch } from '../cut/trim.ts';
import { band, mix, type Point, points, smooth } from '../line.ts';
import type { Limb, Moving } from '../moving.ts';
import { cloth, dot, group, type Paint, see, soft, stroke } from '../paint.ts';
import { star } from '../pattern.ts';
import type { Layers } from '../slots.ts';
import type { Look } from '../wearing.ts';

/** One look for the icon and the preview, where nothing moves. */
export const moving = (slot: string, limbs: readonly Limb[]): Look => ({
  layers: {},
  moving: { [slot]: { limbs } satisfies Moving },
});

// ---- back ----

const wing = (s: 1 | -1, draw: (x: (distance: number) => number) => string) => draw(d => 364 + s * d);
/**
 * The two parts of wide add up to 1, so a larger beat lowers the resting width: 0.045 rests at
 * 0.955. The sign of s gives the two wings opposite turns, so they move as mirror images.
 */
const flap = (s: 1 | -1, by: number) => ({ wide: { by, rest: 1 - by }, turn: { by: 1.5 * s, late: 0.1 } });
/**
 * Each wing is a limb of its own with a pivot 26 from the middle line at x 364, close to where its
 * feathers start, so it beats from the root.
 */
export const featherWings = (c: Colour = CLOTH.white): Look =>
  moving(
    'gd_back',
    ([-1, 1] as const).map(s => ({
      pivot: [364 + s * 26, 392],
      motion: flap(s, 0.045),
      draw: () =>
        wing(s, x => {
          // Here i counts the feathers of a row of n from the top, long is the furthest reach, low
          // how far the row spreads downwards, and w the width.
          const feather = (i: number, n: number, long: number, low: number, w: number) => {
            // Runs from 0 for the top feather to 1 for the lowest. A row needs at least two
            // feathers, or this divides zero by zero.
            const t = i / (n - 1);
            // The sine makes the row bulge: with a long of 236 the top tip reaches about 181
            // outwards, the tips near the middle almost 236, and the lowest about 175. The heights
            // go evenly from 300 to 300 + low.
            const tip: Point = [x(long * (0.55 + 0.45 * Math.sin(t * 2.2 + 0.5))), 300 + low * t];
            // The middle point is lifted by 24, so the feather arches before it falls to its tip.
            return cloth(
              band([[x(24), 384], [mix(x(24), tip[0], 0.55), mix(380, tip[1], 0.4) - 24], tip], [10, w, w * 0.9, 2]),
              c,
              { light: 0.7 },
            );
          };
          // The long row is painted first and the shorter ones over it. Reversing a row puts its
          // top feather last, so each one overlaps the feather below it.
          return (
            Array.from({ length: 8 }, (_, i) => feather(i, 8, 236, 330, 46))
              .reverse()
              .join('') +
            Array.from({ length: 6 }, (_, i) => feather(i, 6, 160, 220, 40))
              .reverse()
              .join('') +
            Array.from({ length: 4 }, (_, i) => feather(i, 4, 96, 130, 34))
              .reverse()
              .join('')
          );
        }),
    })),
  );
export const fairyWings = (c: Colour, rim: string): Look =>
  moving(
    'gd_back',
    ([-1, 1] as const).map(s => ({
      pivot: [364 + s * 20, 400],
      motion: flap(s, 0.09),
      draw: () =>
        wing(s, x => {
          // The first number of a point is a distance from the middle, not an x, so one text
          // serves both wings: 14 becomes 378 on one side and 350 on the other. The third value is
          // passed on unchanged.
          const shape = (line: string) => smooth(points(line).map(([d, y, k]): Point => [x(d), y, k]));
          // The false is there because a vein is an open line, while a wing's outline closes on
          // itself.
          const vein = (line: string) =>
            stroke(
              smooth(
                points(line).map(([d, y]): Point => [x(d), y]),
                false,
              ),
              rim,
              2,
              0.7,
            );
          // The lower wing comes first and the upper over it; as both are partly see-through, the
          // overlap still shows. Veins and dots follow so that neither wing dulls them.
          return (
            cloth(shape('14,410! 70,470 150,520 176,600 150,690 110,720! 92,640 50,540'), c, {
              opacity: 0.72,
              line: 1.6,
              light: 0.4,
            }) +
            cloth(shape('14,396! 40,300 110,210 200,172 244,190! 250,290 210,390 120,430 50,424'), c, {
              opacity: 0.78,
              line: 1.6,
              light: 0.4,
            }) +
            vein('20,396 90,310 220,210') +
            vein('20,402 110,360 226,300') +
            vein('20,408 90,500 130,680') +
            [
              [200, 214, 9],
              [216, 264, 7],
              [148, 640, 7],
              [140, 590, 5],
            ]
              .map(([d, y, r]) => dot(x(d!), y!, r!, '#fff', see(0.8)))
              .join('')
          );
        }),
    })),
  );
export const backBow = (c: Colour, print?: Paint): Layers => ({
  // The ends go first and start at y 540, behind the loops, which are painted later and meet at
  // 361,510. Both calls take the same print, so the bow looks cut from one cloth.
  back: () =>
    cloth([band('350,540 280,640 246,780', [20, 46, 60]), band('374,540 450,640 482,780', [20, 46, 60])], c, {
      pattern: print,
    }) +
    cloth(
      [
        smooth('361,510! 300,440 220,430 200,510 230,570 300,560'),
        smooth('361,510! 424,440 504,430 524,510 494,570 424,560'),
      ],
      c,
      { pattern: print },
    ),
});
/**
 * The charm is moved to 448,520 when drawn, so a different one should be drawn round 0,0.
 */
export const backpack = (c: Colour, pocket: Colour, charm = star(0, 0, 12, '#ffd873')): Layers => ({
  // The side pockets overlap the bag by 10 and stand out by 20 on either side. The straps have a
  // slot of their own, so they can be layered apart from the bag.
  back: () =>
    cloth('M290 330Q290 306 316 306H406Q432 306 432 330V520Q432 540 412 540H310Q290 540 290 520Z', c) +
    cloth(['M270 420h30v90h-20q-10 0 -10 -10Z', 'M422 420h30v80q0 10 -10 10h-20Z'], pocket) +
    group('translate(448 520)', charm),
  'back-straps': () =>
    cloth([band('318,304 310,360 312,430 306,470', 13), band('404,304 412,360 410,430 416,470', 13)], c) +
    stitch('M316 330Q309 380 311 430M406 330Q413 380 411 430', '#fff6ea'),
});

// ---- tails ----

export const catTail = (c: Colour, tip: Colour = c): Look =>
  moving('gd_tail', [
    {
      pivot: [366, 628],
      motion: { turn: { by: 5, late: 0.1 } },
      draw: () => {
        // The line starts at the limb's pivot, 366,628, so the tail swings from its root. Moving
        // one without the other would pull it off the body.
        const line = '366,628 450,690 540,668 560,580 524,500 546,440';
        const width = [15, 20, 22, 22, 20, 14];
        // The tip is the same band drawn again from 0.84 of its length, with the same line and
        // widths so that it fits exactly over the end. By default it has the tail's own colour.
        return (
          cloth(band(line, width, { n: 24, round: true }), c) +
          cloth(band(line, width, { n: 10, from: 0.84, round: 'end' }), tip)
        );
      },
    },
  ]);
export const foxTail = (c: Colour, tip: Colour = CLOTH.white): Look =>
  moving('gd_tail', [
    {
      pivot: [366, 628],
      motion: { turn: { by: 4, late: 0.1 } },
      // The tail swells from 14 to 88 and closes to 0. The soft dark stroke along its lower side
      // is kept inside the cloth, and the tip, a separate shape with a ragged lower edge, reaches
      // 6 above the end of the band and so covers its point.
      draw: () =>
        cloth(band('366,628 470,700 580,650 600,520 560,420', [14, 60, 88, 74, 0], { n: 24 }), c, {
          inside: soft(band('420,690 540,690 620,560', [10, 20, 10]), shades(c).dark, 0.5, 8),
        }) + cloth(smooth('628,500 606,470 578,480 550,468 538,488! 540,440 560,414! 600,444'), tip, { line: 0.6 }),
    },
  ]);
