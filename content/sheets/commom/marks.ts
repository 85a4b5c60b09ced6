import { shadow } from '#engine/skin/tokens';
import { type Attribute, attribute, attributeMedal } from '../../art/kit/attributes.ts';
import { giftClosed, giftOpen } from '../../art/kit/gifts.ts';
import { slot } from '../../art/kit/slots.ts';
import { C, circle, drawing, lin, line, rect, ring } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const sprites: Sprites = {
  /** Something waits: a dot, or the ground of a number. */
  com_red: drawing(22, 22, circle(11, 11, 11, C.white) + circle(11, 11, 8.5, C.alert)),
  img_tips_xx: drawing(34, 34, rect(0, 0, 34, 34, 17, C.white) + rect(2, 2, 30, 30, 15, C.alert), {
    scale9: [16, 16, 16, 16],
  }),

  /** Reward box: closed, opened, and the round stand behind it. */
  ui_lihe_nor: drawing(100, 100, giftClosed()),
  ui_lihe_open: drawing(100, 100, giftOpen()),
  sheet_lwd_normat: drawing(
    112,
    112,
    circle(56, 56, 54, lin([C.white, C.cream[200]])) +
      ring(3, 3, 106, 106, 53, C.gold[300], 2) +
      circle(56, 56, 46, C.blush[100]),
    { bleed: 2 },
  ),

  /** Frame of a clothes drawing: squared paper in a pale blue edge. */
  djk_01: drawing(
    120,
    120,
    slot(0, 0, 120, 2) +
      line('M8 30H112M8 60H112M8 90H112M30 8V112M60 8V112M90 8V112', C.sky[300], 1, { opacity: 0.6 }),
    { bleed: shadow.rest.bleed, scale9: [24, 24, 24, 24] },
  ),
};

/** Charm, grace and liveliness: large on tabs, as medals beside clothes and in contests. */
const attributes: [Attribute, string, number][] = [
  ['charm', 'ui_tab_ml', 1],
  ['grace', 'ui_tab_yy', 2],
  ['lively', 'ui_tab_hp', 3],
];
for (const [name, tab, number] of attributes) {
  sprites[tab] = drawing(40, 40, attributeMedal(20, 20, name, 40));
  sprites[`${tab}_big`] = drawing(72, 72, attribute(36, 36, name, 72));
  sprites[`arena_attr_type_${number}`] = drawing(48, 48, attributeMedal(24, 24, name, 48));
}

export default sprites;
