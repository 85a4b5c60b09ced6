import { C, circle, drawing, lin, line, oval, path, rad } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';
import controls from '../kit/controls.ts';

/** A plump little bird in flight, with a ribbon in its beak. */
const bird = drawing(
  84,
  72,
  // Ribbon
  line('M73 38C80 46 70 52 76 60', C.gold[400], 3) +
    line('M73 38C70 48 62 50 64 58', C.gold[300], 3) +
    // Tail, the wing behind, body, head
    path('M16 44L0 34L4 46L0 56Z', C.blush[400]) +
    path('M40 26C34 10 22 4 12 4C16 16 24 28 34 34Z', C.blush[300]) +
    oval(38, 42, 27, 19, lin([C.blush[200], C.blush[400]])) +
    oval(42, 49, 19, 11, C.cream[50], { opacity: 0.85 }) +
    circle(57, 30, 15, lin([C.blush[200], C.blush[300]])) +
    // Beak, eye, cheek
    path('M70 28L82 33L70 38Z', C.gold[400]) +
    circle(62, 27, 2.6, C.plum[900]) +
    circle(62.9, 26.1, 0.9, C.white) +
    circle(
      58,
      35,
      4,
      rad([
        [C.blush[500], 0, 0.7],
        [C.blush[500], 1, 0],
      ]),
    ) + // biome-ignore format: two stops
    // The wing in front
    path('M46 40C42 20 30 10 14 12C16 28 26 42 42 48Z', lin([C.white, C.blush[200]], 'd')) +
    line('M22 20C26 30 33 38 41 43M30 18C33 27 38 35 43 40', C.blush[300], 1.4),
);

/** Floats down behind it. */
const feather = drawing(
  44,
  30,
  path('M2 26C6 10 22 0 42 2C38 18 22 28 2 26Z', lin([C.white, C.blush[100]], 'd')) +
    line('M4 25C16 18 28 10 38 5', C.blush[300], 1.4),
);

/** The loading screen, which comes before the kit: it brings what it needs. */
export default { bird, feather, track: controls.bar_track, fill: controls.bar_blush } satisfies Sprites;
