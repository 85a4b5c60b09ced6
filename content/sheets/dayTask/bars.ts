import { C, drawing, lin, rect, ring } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** The plain progress bar: its fill and its track, 18 and 24 high. */
export default {
  dayTask_3: drawing(
    26,
    18,
    rect(0, 0, 26, 18, 9, lin([C.blush[300], C.blush[500]])) + rect(7, 3, 12, 4, 2, C.white, { opacity: 0.5 }),
    { scale9: [8, 9, 8, 9] },
  ),
  dayTask_4: drawing(32, 24, rect(0, 0, 32, 24, 12, C.cream[300]) + ring(0.75, 0.75, 30.5, 22.5, 12, C.cream[400]), {
    scale9: [11, 12, 11, 12],
  }),
} satisfies Sprites;
