import { size } from '#engine/skin/tokens';
import { pill } from '../../art/kit/buttons.ts';
import { sparkle, star } from '../../art/kit/marks.ts';
import { C, circle, drawing, lin, range, ring, text } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const { h } = size.button.l;
const w = h + 8;
const button = (kind: 'plain' | 'primary') =>
  drawing(w, h, pill(0, 0, w, h, kind), { bleed: 16, scale9: [h / 2 - 1, h / 2, h / 2 - 1, h / 2] });

/** One to five, in a row that keeps its size. */
const stars = (count: number) =>
  drawing(
    120,
    30,
    range(count, i => star(60 + (i - (count - 1) / 2) * 24, 15, 11, C.gold[300], C.gold[500])),
  );

export default {
  ...Object.fromEntries([1, 2, 3, 4, 5].map(count => [`star_${count}`, stars(count)])),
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
