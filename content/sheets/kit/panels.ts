import { shadow } from '#engine/skin/tokens';
import { card, dialogueBox, glass, tag, tagRibbon, toast, well } from '../../art/kit/panels.ts';
import { C, drawing, lin, line, path, rect, ring } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const { rest, raised, float } = shadow;

/** Grounds of every kind; all of them stretch. */
export default {
  card: drawing(56, 56, card(0, 0, 56, 56), { bleed: rest.bleed, scale9: [22, 22, 22, 22] }),
  /** The open row. */
  card_raised: drawing(56, 56, card(0, 0, 56, 56, { raised: true }), { bleed: raised.bleed, scale9: [22, 22, 22, 22] }),
  /** The chosen row. */
  card_on: drawing(56, 56, card(0, 0, 56, 56, { raised: true }) + ring(1.5, 1.5, 53, 53, 19, C.blush[300], 3), {
    bleed: raised.bleed,
    scale9: [22, 22, 22, 22],
  }),
  well: drawing(56, 56, well(0, 0, 56, 56), { scale9: [22, 22, 22, 22] }),
  glass: drawing(72, 72, glass(0, 0, 72, 72), { bleed: rest.bleed, scale9: [30, 30, 30, 30] }),
  /** Ground of a popup; `tag_ribbon` hangs over the middle of its top edge, 62 px higher. */
  tag: drawing(160, 160, tag(0, 0, 160, 160), { bleed: float.bleed, scale9: [66, 66, 30, 66] }),
  tag_ribbon: drawing(80, 112, tagRibbon(40, 62)),
  dialogue: drawing(96, 96, dialogueBox(0, 0, 96, 96), { bleed: rest.bleed, scale9: [40, 40, 40, 40] }),
  toast: drawing(84, 72, toast(0, 0, 84, 72), { bleed: raised.bleed, scale9: [35, 36, 35, 36] }),
  /** Sheet that rises from the bottom edge: rounded above, with a gold line. */
  sheet: drawing(
    120,
    120,
    card(0, 0, 120, 200, { r: 36, raised: true }) +
      rect(0, 0, 120, 160, 36, lin([C.cream[50], C.cream[200]])) +
      line('M36 8H84', C.gold[300], 1.5),
    { bleed: 0, scale9: [40, 40, 20, 40] },
  ),
  /** Bar for the actions at the bottom edge. */
  foot: drawing(16, 32, rect(0, 0, 16, 32, 0, C.cream[50]) + rect(0, 0, 16, 1.5, 0, C.gold[300]), {
    scale9: [4, 4, 4, 4],
  }),
  /** Behind a popup. */
  scrim: drawing(8, 8, rect(0, 0, 8, 8, 0, C.scrim, { opacity: 0.58 }), { scale9: [2, 2, 2, 2] }),
  /** Plate behind a name that stands on a picture. */
  label: drawing(36, 30, rect(0, 0, 36, 30, 15, C.plum[900], { opacity: 0.72 }), { scale9: [14, 15, 14, 15] }),
  /** Gold hairline between parts of a card. */
  line: drawing(16, 2, rect(0, 0, 16, 1.5, 0, C.gold[300]), { scale9: [0, 4, 0, 4] }),
  /** Line with open ends beside a heading; its mirror image stands on the other side. */
  line_title: drawing(52, 4, path('M0 2L52 .8V3.2Z', C.gold[400], { opacity: 0.8 })),
} satisfies Sprites;
