import type { BusinessDecorateConf } from '#config/rows/business';
import { eMakeState, eShopState } from '#config/shops/businessStates';
import { Business, type Product } from '#proto/gen/business';
import type { Start } from '../feature.ts';
import { table } from '../tables.ts';
import { seconds } from '../time.ts';

/** The shop's stages, the first one first. */
export function stagesOf(businessId: number): BusinessDecorateConf[] {
  return Object.values(table('BusinessDecorateConf')).filter(stage => stage.businessId === businessId);
}

/** One of the types that the shop sells; the public decides anew each day. */
export function pickHotType(businessId: number): number {
  const goods = Object.values(table('BusinessProductConf')).filter(row => row.businessId === businessId);
  const types = [...new Set(goods.map(row => row.typeId))];
  return types[Math.floor(Math.random() * types.length)] ?? 0;
}

/** A shop's level, those of its products in their order, and which of these are promoted. */
type Plan = [level: number, products: number[], promoted?: number[]];

/** Whoever has played for weeks finds something to do in each: a renovation, a level until products can be promoted. */
const SHOPS: Record<Start, Plan[]> = {
  new: [[1, [1, 1, 1]]],
  played: [
    [318, [8, 8, 7, 6, 6, 5, 5, 4, 4, 3, 2, 2], [0, 4, 7]],
    [196, [8, 7, 6, 4, 3], [0, 3]],
    [160, [5, 5, 5, 5], [0, 2]],
    [97, [5, 5, 4]],
    [24, [3]],
  ],
};

export function firstShops(start: Start): Business[] {
  const shops = SHOPS[start].map((plan, i) => openShop(i + 1, plan));
  // One more has just been made, and another is on its way to the next level.
  const [first] = shops;
  if (start === 'played' && first) {
    const next = goodsOf(first.businessId)[first.productList.length]!;
    first.productList.push({ productId: next, level: 0, state: eMakeState.making, stateFinishTime: seconds() });
    Object.assign(first.productList[1]!, { state: eMakeState.upgrading, stateFinishTime: seconds() + 240 });
  }
  return shops;
}

/** An open shop, renovated as often as its level asks for. */
function openShop(businessId: number, [level, products, promoted = []]: Plan): Business {
  const reached = stagesOf(businessId).find(stage => !stage.level || level <= stage.level);
  const decoration = reached?.id ?? 0;
  const goods = goodsOf(businessId);
  const productList = products.map((productLevel, i): Product => {
    return { productId: goods[i]!, level: productLevel, state: eMakeState.made, stateFinishTime: 0 };
  });
  return Business.create({
    businessId,
    level,
    state: eShopState.open,
    decoration,
    activeDecoration: decoration,
    productList,
    hotProductType: pickHotType(businessId),
    promotePosList: promoted.map((place, i) => ({ id: i + 1, productId: goods[place]! })),
  });
}

/** Those that need no drawing. */
function goodsOf(businessId: number): number[] {
  const rows = Object.values(table('BusinessProductConf'));
  return rows.filter(row => row.businessId === businessId && !row.makeCost).map(row => row.productId);
}
