import { shadow, size } from '#engine/skin/tokens';
import { awning, menuBar, namePlate, sidePlate } from '../../art/kit/frames.ts';
import { sparkle } from '../../art/kit/marks.ts';
import { BRASS, C, drawing, lin, oval, rad, rect, ring } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const { bleed } = shadow.rest;
const { w } = size.stage;

export default {
  awning: drawing(w, size.header, awning(), { bleed: 20 }),
  menu: drawing(w, 158, menuBar(w, 158)),
  /** Ground of the middle place in the menu. */
  menu_mid: drawing(
    92,
    92,
    rect(0, 0, 92, 92, 46, lin([C.blush[300], C.blush[500]])) + ring(5, 5, 82, 82, 41, C.white, 1.5, { opacity: 0.7 }),
  ),
  /** Ribbon with the speaker's name, 56 high; its folded end hangs below. About as wide as most names need. */
  name: drawing(190, 56, namePlate(0, 0, 190), { bleed: 16, scale9: [27, 30, 27, 36] }),
  side: drawing(72, 72, sidePlate(0, 0), { bleed }),
  side_down: drawing(72, 72, sidePlate(0, 0, 72, true), { bleed }),
  side_off: drawing(72, 72, rect(0, 0, 72, 72, 24, C.plum[200]), { bleed }),
  /** Around a player's picture, 88 wide. */
  portrait: drawing(88, 88, ring(2.25, 2.25, 83.5, 83.5, 42, BRASS, 4.5), { bleed: 0 }),
  /** Round ground of a sign in a row, 80 wide. */
  disc: drawing(
    80,
    80,
    rect(0, 0, 80, 80, 40, lin([C.cream[100], C.cream[300]])) + ring(1, 1, 78, 78, 39, C.gold[300]),
  ),
  /** What somebody 740 high casts on the ground that she stands on. */
  ground: drawing(
    260,
    44,
    oval(130, 22, 130, 22, rad([[C.plum[900], 0, 0.34], [C.plum[900], 0.5, 0.2], [C.plum[900], 1, 0]])), // biome-ignore format: a table
  ),
  sparkle: drawing(26, 26, sparkle(13, 13, 13, C.gold[500])),
  sparkle_pink: drawing(26, 26, sparkle(13, 13, 13, C.blush[400])),
  sparkle_white: drawing(26, 26, sparkle(13, 13, 13, C.white)),
} satisfies Sprites;
