import { blueprintOf, drawGood } from '../../art/goods/draw.ts';
import { PRODUCTS } from '../../art/goods/index.ts';
import { drawing } from '../../art/kit/svg.ts';
import type { Pictures } from '../../types.ts';

/** What the shops sell, and the drawings that some of it is made from. */
export default {
  ...Object.fromEntries(
    PRODUCTS.map(product => [
      `ui/products/${product.shop}/product_${product.id}.png`,
      () => drawing(128, 128, drawGood(product), { scale: 1.5 }),
    ]),
  ),
  ...Object.fromEntries(
    PRODUCTS.filter(({ needsDrawing }) => needsDrawing).map(product => [
      `icon/item/${product.id}.png`,
      () => drawing(128, 128, blueprintOf(product), { scale: 2 }),
    ]),
  ),
} satisfies Pictures;
