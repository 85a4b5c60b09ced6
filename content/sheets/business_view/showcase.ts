import { C, circle, drawing, glow } from '../../art/kit/svg.ts';
import { hotMark, pedestal, place } from '../../art/places/shops/showcase.ts';
import type { Sprites } from '../../types.ts';

const stand = (look?: Parameters<typeof pedestal>[3]) => () => drawing(120, 70, pedestal(60, 14, 34, look));

/** What promoted products stand on, and their signs. */
export default {
  pedestal: stand(),
  pedestal_hot: stand({ hot: true }),
  pedestal_on: stand({ chosen: true }),
  place: () => drawing(64, 64, place(32, 32)),
  hot: () => drawing(52, 52, hotMark(26, 26)),
  /** A clock's face, and the part of its time that has passed. */
  clock: () =>
    drawing(
      44,
      44,
      circle(22, 22, 21, C.white) + circle(22, 22, 17.5, C.sky[200], { stroke: C.sky[500], 'stroke-width': 2 }),
    ),
  clock_passed: () => drawing(44, 44, circle(22, 22, 16, C.sky[500])),
  /** Behind a button that waits to be tapped. */
  glow: () => drawing(480, 200, glow(240, 100, 100, '#FFF0B8', 1), { scale: 0.5 }),
} satisfies Sprites;
