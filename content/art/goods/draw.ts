import { GARMENTS } from '../heroine/closet/index.ts';
import { garmentIcon } from '../heroine/icon.ts';
import { at, C, circle, lin, line, oval, path, range, rect } from '../kit/svg.ts';
import { noto } from '../noto.ts';
import { FLOWER_GOODS, type FlowerGood } from '../places/flowerGoods.ts';
import type { Good } from './index.ts';

/** It fills 128 x 128 and stands on y 120. */
export function drawGood({ picture }: Good): string {
  const flowers = FLOWER_GOODS[picture as FlowerGood];
  if (flowers) return flowers();
  const shadow = oval(64, 119, 30, 5, C.plum[700], { opacity: 0.16 });
  const garment = GARMENTS.find(({ id }) => id === picture);
  return shadow + (garment ? at(6, 2, garmentIcon(garment)(116).svg) : at(12, 16, noto(String(picture)), 0.82));
}

/** Pale lines and lights on blue. */
const INK =
  '<filter id="ink" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values=".3 .34 .2 0 .16 .26 .32 .2 0 .28 .2 .24 .14 0 .46 0 0 0 .94 0"/></filter>';

/** What is still to be made, on a sheet of 128 x 128. */
export const blueprintOf = (good: Good) =>
  rect(12, 16, 104, 104, 8, '#24567E', { opacity: 0.22 }) +
  path('M10 16Q10 10 16 10H112Q118 10 118 16V92L92 116H16Q10 116 10 110Z', lin(['#6FA9D6', '#3F7FB3'])) +
  line(
    range(5, i => `M10 ${28 + i * 18}H118M${28 + i * 18} 10V${i < 4 ? 116 : 92}`),
    C.white,
    1,
    { opacity: 0.22 },
  ) +
  INK +
  `<g filter="url(#ink)">${at(21, 14, drawGood(good), 0.68)}</g>` +
  path('M118 92H98Q92 92 92 98V116Z', lin(['#CFE5F6', '#8FBFE2'])) +
  circle(20, 20, 5, C.gold[400]);
