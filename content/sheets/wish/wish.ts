import { size } from '#engine/skin/tokens';
import { pill } from '../../art/kit/buttons.ts';
import { sparkle } from '../../art/kit/marks.ts';
import { C, circle, drawing, lin, ring, text } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const { h } = size.button.l;
const w = h + 8;
const button = (kind: 'plain' | 'primary') =>
  drawing(w, h, pill(0, 0, w, h, kind), { bleed: 16, scale9: [h / 2 - 1, h / 2, h / 2 - 1, h / 2] });

export default {
  /** One wish, and ten at once. */
  btn_qy_orange_sm: button('plain'),
  btn_qy_yellow_sm: button('primary'),
  /** The month card's sign, on what it makes cheaper. */
  wb_tab_4: drawing(
    34,
    34,
    circle(17, 17, 16, lin([C.gold[100], C.gold[300]])) +
      ring(2, 2, 30, 30, 15, C.white, 2) +
      sparkle(17, 17, 12, C.lilac[700]),
  ),
  /** After the number of tenths that are left to pay. */
  zhe: drawing(26, 28, text(13, 14, '折', 'strong', C.white, { anchor: 'middle', size: 22 })),
} satisfies Sprites;
