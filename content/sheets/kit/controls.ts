import { shadow as shadows } from '#engine/skin/tokens';
import { glyph } from '../../art/kit/glyphs.ts';
import { star } from '../../art/kit/marks.ts';
import { C, circle, drawing, lin, path, rect, ring, shadow } from '../../art/kit/svg.ts';
import type { Drawing, Sprites } from '../../types.ts';

const { bleed } = shadows.rest;

const bar = (tone: 'blush' | 'mint' | 'gold' | 'lilac') =>
  drawing(
    26,
    18,
    rect(0, 0, 26, 18, 9, lin([C[tone][300], C[tone][500]])) + rect(7, 3, 12, 4, 2, C.white, { opacity: 0.5 }),
    {
      scale9: [8, 9, 8, 9],
    },
  );
const flag = (from: string, to: string): Drawing =>
  drawing(48, 32, path('M0 10Q0 0 10 0H40Q48 0 48 8V20Q48 32 36 32H8Q0 32 0 24Z', lin([from, to])), {
    scale9: [13, 14, 13, 12],
  });
const box = (fill: string, edge: string, width: number) =>
  drawing(56, 72, rect(0, 0, 56, 72, 20, fill) + ring(1, 1, 54, 70, 19, edge, width), { scale9: [22, 22, 22, 22] });
const toggle = (on: boolean) =>
  drawing(
    84,
    48,
    rect(0, 0, 84, 48, 24, on ? lin([C.mint[400], C.mint[500]], 'h') : C.plum[300]) +
      shadow(on ? 40 : 4, 4, 40, 40, 20) +
      circle(on ? 60 : 24, 24, 20, C.white),
  );

export default {
  check_on: drawing(
    40,
    40,
    rect(0, 0, 40, 40, 12, lin([C.mint[400], C.mint[500]])) + glyph(20, 20, 'check', 30, C.white, 3),
  ),
  check_off: drawing(40, 40, rect(0, 0, 40, 40, 12, C.white) + ring(1, 1, 38, 38, 11, C.gold[400], 2)),
  toggle_on: toggle(true),
  toggle_off: toggle(false),

  tabs_track: drawing(80, 72, rect(0, 0, 80, 72, 36, C.cream[200]) + ring(1, 1, 78, 70, 35, C.cream[300]), {
    scale9: [35, 36, 35, 36],
  }),
  tabs_thumb: drawing(
    68,
    60,
    shadow(0, 0, 68, 60, 30) +
      rect(0, 0, 68, 60, 30, lin([C.white, C.blush[50]])) +
      ring(1, 1, 66, 58, 29, C.gold[300]),
    { bleed, scale9: [29, 30, 29, 30] },
  ),

  /** Progress: the track is 24 high; the fill, 18 high, lies 3 inside. */
  bar_track: drawing(32, 24, rect(0, 0, 32, 24, 12, C.cream[300]) + ring(0.75, 0.75, 30.5, 22.5, 12, C.cream[400]), {
    scale9: [11, 12, 11, 12],
  }),
  bar_blush: bar('blush'),
  bar_mint: bar('mint'),
  bar_gold: bar('gold'),
  bar_lilac: bar('lilac'),
  /** Knob of a slider. */
  knob: drawing(40, 40, shadow(0, 0, 40, 40, 20) + circle(20, 20, 20, C.white) + circle(20, 20, 7, C.blush[400]), {
    bleed,
  }),

  /** Ground of a currency: its picture stands at the left end, `plus` at the right one. */
  capsule: drawing(
    56,
    48,
    shadow(0, 0, 56, 48, 24) +
      rect(0, 0, 56, 48, 24, C.cream[50], { opacity: 0.94 }) +
      ring(1, 1, 54, 46, 23, C.gold[300]),
    { bleed, scale9: [23, 24, 23, 24] },
  ),
  plus: drawing(34, 34, circle(17, 17, 17, lin([C.mint[400], C.mint[500]])) + glyph(17, 17, 'plus', 24, C.white, 3)),

  input: box(C.white, C.cream[400], 2),
  input_focus: box(C.white, C.blush[400], 3),
  chip: drawing(56, 48, rect(0, 0, 56, 48, 24, C.white) + ring(1, 1, 54, 46, 23, C.cream[400]), {
    scale9: [23, 24, 23, 24],
  }),
  chip_on: drawing(56, 48, rect(0, 0, 56, 48, 24, C.blush[200]) + ring(1, 1, 54, 46, 23, C.blush[400]), {
    scale9: [23, 24, 23, 24],
  }),
  /** Small flags at a corner: new, hot, discount, plain. */
  flag_new: flag(C.mint[200], C.mint[300]),
  flag_hot: flag(C.blush[600], C.blush[700]),
  flag_off: flag(C.gold[300], C.gold[400]),
  flag_soft: flag(C.plum[100], C.plum[200]),

  star: drawing(30, 30, star(15, 16, 13, lin([C.gold[300], C.gold[500]]), C.gold[500])),
  star_off: drawing(30, 30, star(15, 16, 13, C.cream[300], C.cream[400])),
} satisfies Sprites;
