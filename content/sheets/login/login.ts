import { shadow as shadows } from '#engine/skin/tokens';
import { C, circle, drawing, lin, line, rect, ring, shadow } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const { bleed } = shadows.rest;

/** What the player taps or types in on the login screen lies on these. */
const pill = (fill: string, edge?: string) =>
  drawing(
    80,
    72,
    shadow(0, 0, 80, 72, 36) +
      rect(0, 0, 80, 72, 36, fill, { opacity: 0.95 }) +
      (edge ? ring(1, 1, 78, 70, 35, edge, 2) : ''),
    { bleed, scale9: [35, 36, 35, 36] },
  );

/** A server's state: smooth, crowded, under maintenance. It can be told without its colour too. */
const state = (body: string) => drawing(20, 20, body);

export default {
  pill: pill(C.white),
  pill_down: pill(C.blush[100]),
  pill_input: pill(C.white, C.gold[300]),
  pic_liuc: state(circle(10, 10, 8, C.mint[400])),
  pic_yongji: state(ring(3, 3, 14, 14, 7, C.gold[500], 4) + circle(10, 10, 2, C.gold[500])),
  pic_weihu: state(rect(2, 7, 16, 6, 3, C.plum[400])),
  /** Before the account's name. */
  user: drawing(28, 28, ring(9, 3, 10, 10, 5, C.plum[500], 2.4) + line('M4 25Q4 16.5 14 16.5T24 25', C.plum[500], 2.4)),
  /** The figure fades into the page of the buttons. */
  veil: drawing(
    8,
    420,
    rect(0, 0, 8, 420, 0, lin([[C.blush[50], 0, 0], [C.blush[50], 0.34, 0.9], [C.blush[100], 1, 0.98]])), // biome-ignore format: a table
    { scale9: [0, 3, 0, 3] },
  ),
} satisfies Sprites;
