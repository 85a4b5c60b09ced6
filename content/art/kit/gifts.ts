/*
 * Draws a gift box shut and open, for one to take the other's place. Both use the same box and
 * ground shadow, so only the upper part changes.
 */
import { sparkle } from './marks.ts';
import { BRASS, C, circle, glow, lin, oval, path, rect } from './svg.ts';

/**
 * The two loops mirror round x 50, and y is the height of the knot.
 */
const bow = (y: number) =>
  path(
    `M50 ${y}C36 ${y - 26} 12 ${y - 18} 21 ${y - 6}Q28 ${y + 2} 50 ${y}C64 ${y - 26} 88 ${y - 18} 79 ${y - 6}Q72 ${y + 2} 50 ${y}Z`,
    BRASS,
  ) + circle(50, y - 1, 6, C.gold[500]);
/**
 * Built once on loading; its position is fixed.
 */
const box =
  rect(16, 46, 68, 44, 7, lin([C.blush[300], C.blush[500]])) +
  rect(43, 46, 14, 44, 0, lin([C.gold[200], C.gold[400]])) +
  rect(16, 46, 68, 7, 0, C.blush[700], { opacity: 0.18 });

/** Gift box on a grid of 100. */
export const giftClosed = () =>
  oval(50, 91, 38, 5, C.plum[700], { opacity: 0.16 }) +
  box +
  rect(11, 34, 78, 17, 5, lin([C.blush[200], C.blush[400]])) +
  rect(42, 34, 16, 17, 0, lin([C.gold[100], C.gold[400]])) +
  bow(33);

/**
 * The glow and sparkles come before the box, which hides their lower part.
 */
export const giftOpen = () =>
  oval(50, 91, 38, 5, C.plum[700], { opacity: 0.16 }) +
  path('M16 50L22 40H78L84 50Z', C.blush[700]) +
  glow(50, 40, 40, '#FFF3C9', 0.95) +
  sparkle(50, 22, 11, C.gold[300]) +
  sparkle(30, 32, 7, C.white) +
  sparkle(71, 30, 8, C.white) +
  box +
  path('M80 14L98 40L92 46L70 22Z', lin([C.blush[200], C.blush[400]])) +
  path('M85 21L92 31L85 37L77 28Z', C.gold[300]);
