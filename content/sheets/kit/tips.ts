import { C, drawing, path } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

export default {
  /** Hangs from a white bubble and points at what it tells of. */
  bubble_tip: drawing(40, 20, path('M0 0H40Q32 0 27 8L23 16Q20 20 17 16L13 8Q8 0 0 0Z', C.white)),
} satisfies Sprites;
