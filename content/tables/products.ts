import type { Tables } from '#config/ConfigUtil';
import type { BusinessProductConf, BusinessProductLevelConf } from '#config/rows/business';
import { drawingOf, PRODUCTS, type Product } from '../art/goods/index.ts';
import { tableOf } from '../rows.ts';

/** The shop's level that each product waits for, and how much earlier it shows. */
const LEVELS = [1, 1, 1, 4, 10, 18, 28, 40, 55, 70, 90, 110, 130, 155, 180, 210, 240, 270];
const FEW = [1, 10, 28, 55, 90, 130];
const EARLIER = 12;
/** No level brings what needs a drawing: it shows with its drawing. */
const NEVER = 999;
const MOST = 10;

function row(product: Product): BusinessProductConf {
  const { id, shop, place, type, typeId, name, origin, said, needsDrawing } = product;
  const level = needsDrawing ? NEVER : (shop === 1 ? LEVELS : FEW)[place]!;
  return {
    productId: id,
    businessId: shop,
    typeId,
    type,
    name,
    icon: String(id),
    ...(needsDrawing && { makeCost: [drawingOf(product)] }),
    makeLevel: level,
    predictLevel: needsDrawing ? NEVER : Math.max(1, level - EARLIER),
    makeTime: 20 + 20 * place,
    des1: origin,
    des2: said,
  };
}

/**
 * What it earns with each level. The three that she begins with bring a fine scarf in some days, and all others little: with
 * many of them she would soon have bought the whole boutique. Those made from a drawing are worth the search.
 */
function levels({ shop, place, needsDrawing }: Product): Record<number, BusinessProductLevelConf> {
  const [first, more] = shop === 1 && place < 3 ? [20, 2] : needsDrawing ? [8, 2] : [4, 1];
  return tableOf(
    Array.from({ length: MOST }, (_, i) => [i + 1, { starCoinPT: first + more * i, upgradeTime: 30 * (i + 1) }]),
  );
}

export default {
  BusinessProductConf: tableOf(PRODUCTS.map(product => [product.id, row(product)])),
  BusinessProductLevelConf: tableOf(PRODUCTS.map(product => [product.id, levels(product)])),
  BusinessProductTypeConf: tableOf(new Map(PRODUCTS.map(({ typeId, type }) => [typeId, { name: type }]))),
} satisfies Partial<Tables>;
