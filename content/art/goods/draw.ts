/*
 * Draws a good as SVG markup, choosing by its `picture`: a flower drawing, a garment's icon or a
 * sign from `noto`. The blueprint reuses that same drawing, shrunk and inked, so a new kind of
 * picture needs handling only in `drawGood`.
 */
import { GARMENTS } from '../heroine/closet/index.ts';
import { garmentIcon } from '../heroine/icon.ts';
import { BACK, inInk, PAPER, SHADOW } from '../kit/blueprint.ts';
import { at, C, circle, line, oval, path, range, rect } from '../kit/svg.ts';
import { noto } from '../noto.ts';
import { FLOWER_GOODS, type FlowerGood } from './flowers.ts';
import type { Good } from './index.ts';

/** It fills 128 x 128 and stands on y 120. */
export function drawGood({ picture }: Good): string {
  const flowers = FLOWER_GOODS[picture as FlowerGood];
  // Flowers return before the shadow is made, so they get none from here.
  if (flowers) return flowers();
  const shadow = oval(64, 119, 30, 5, C.plum[700], { opacity: 0.16 });
  const garment = GARMENTS.find(({ id }) => id === picture);
  // The icon is asked for at 116, which with 6 on either side spans the 128 of the sheet.
  return shadow + (garment ? at(6, 2, garmentIcon(garment)(116).svg) : at(12, 16, noto(String(picture)), 0.82));
}

/** What is still to be made, on a sheet of 128 x 128. */
export const blueprintOf = (good: Good) =>
  rect(12, 16, 104, 104, 8, SHADOW, { opacity: 0.22 }) +
  path('M10 16Q10 10 16 10H112Q118 10 118 16V92L92 116H16Q10 116 10 110Z', PAPER) +
  line(
    range(5, i => `M10 ${28 + i * 18}H118M${28 + i * 18} 10V${i < 4 ? 116 : 92}`),
    C.white,
    1,
    { opacity: 0.22 },
  ) +
  inInk(at(21, 14, drawGood(good), 0.68)) +
  path('M118 92H98Q92 92 92 98V116Z', BACK) +
  circle(20, 20, 5, C.gold[400]);
