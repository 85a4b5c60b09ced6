import { quality, radius as R } from '#engine/skin/tokens';
import { glyph } from './glyphs.ts';
import { gem, sparkle } from './marks.ts';
import { C, circle, glow, lin, range, rect, ring, shadow } from './svg.ts';

/** The ground of an item, by its quality 0 to 6. */
export function slot(x: number, y: number, s: number, level: number): string {
  const k = quality[level]!;
  const r = R.m;
  return (
    shadow(x, y, s, s, r) +
    rect(x, y, s, s, r, k.edge) +
    rect(x + 2.5, y + 2.5, s - 5, s - 5, r - 2.5, lin([k.light, k.deep])) +
    ring(x + 5, y + 5, s - 10, s - 10, r - 5, C.white, 1.5, { opacity: 0.8 })
  );
}

/** Light and sparkles on the ground of the best items. */
export const slotShine = (x: number, y: number, s: number) =>
  glow(x + s / 2, y + s / 2, s * 0.5, C.white, 0.9) +
  sparkle(x + s - 20, y + s * 0.3, 7, C.white) +
  sparkle(x + 18, y + s * 0.62, 5, C.white);

/** One to six rhombs, 12 apart: a quality that reads without colour. */
export const gems = (x: number, y: number, level: number) =>
  range(level, i => gem(x + i * 12, y, 7, C.white) + gem(x + i * 12, y, 5, quality[level]!.gem));

export const slotEmpty = (x: number, y: number, s: number) =>
  rect(x, y, s, s, R.m, C.cream[100]) +
  ring(x + 2, y + 2, s - 4, s - 4, R.m - 2, C.cream[400], 2, { 'stroke-dasharray': '8 7' });

/** Rose ring around a chosen item. */
export const slotChosen = (x: number, y: number, s: number) =>
  ring(x - 3, y - 3, s + 6, s + 6, R.m + 3, C.blush[500], 5);

/** Centre (x, y). */
export const tick = (x: number, y: number) =>
  circle(x, y, 17, C.white) +
  circle(x, y, 14.5, lin([C.blush[400], C.blush[600]])) +
  glyph(x, y, 'check', 22, C.white, 3.4);
export const lock = (x: number, y: number) =>
  circle(x, y, 24, C.plum[700], { opacity: 0.85 }) + glyph(x, y, 'lock', 28, C.white);
