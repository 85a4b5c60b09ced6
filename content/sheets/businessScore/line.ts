import { C, drawing, lin, rect } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const WIDTH = 12;
/** Round above where a line begins. */
const piece = (light: string, deep: string, begins: boolean) =>
  drawing(WIDTH, 32, rect(0, 0, WIDTH, begins ? 44 : 32, begins ? 6 : 0, lin([light, deep], 'h')), {
    scale9: [begins ? 8 : 2, 2, 2, 2],
  });

/** How far a shop has come, downwards from stage to stage. */
export default {
  'progress-bar_hong_1': piece(C.blush[400], C.blush[600], true),
  'progress-bar_hong_2': piece(C.blush[400], C.blush[600], false),
  'progress-bar_di_1': piece(C.cream[200], C.cream[300], true),
  'progress-bar_di_2': piece(C.cream[200], C.cream[300], false),
} satisfies Sprites;
