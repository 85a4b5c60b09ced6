import { C, circle, drawing, rect } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';
export default {
  com_red: drawing(22, 22, circle(11, 11, 11, C.white) + circle(11, 11, 8.5, C.alert)),
  img_tips_xx: drawing(34, 34, rect(0, 0, 34, 34, 17, C.white) + rect(2, 2, 30, 30, 15, C.alert), {
    scale9: [16, 16, 16, 16],
  }),
} satisfies Sprites;
