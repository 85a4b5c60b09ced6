import { at, C, circle, drawing, lin, line, ring } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const hanger = line('M0 -4V-7A4 4 0 1 1 4 -11M0 -4L19 8Q21 12 17 12H-17Q-21 12 -19 8Z', C.blush[600], 3);

/** The ring that fills while clothes come: its ground with a hanger, and the filled ring to lie on it. */
export default {
  dressing: drawing(
    112,
    112,
    circle(56, 56, 56, C.white, { opacity: 0.92 }) + ring(7, 7, 98, 98, 49, C.blush[200], 8) + at(56, 44, hanger),
  ),
  dressing_full: drawing(112, 112, ring(7, 7, 98, 98, 49, lin([C.blush[400], C.blush[600]]), 8)),
} satisfies Sprites;
