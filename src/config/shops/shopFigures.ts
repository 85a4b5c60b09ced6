import type { Business } from '#proto/gen/business';
import type { table } from '../ConfigUtil.ts';
import { eVirtualType } from '../itemTypes.ts';

/** What the shops earn and how they score. The server goes by it and the player sees it: each brings its own tables. */
type Find = typeof table;

/** Gold an hour; nothing for a level that doesn't exist. The look that the shop shows adds some. */
export function goldAnHour(find: Find, shop: Business, level: number): number | undefined {
  const row = find('BusinessLevelConf')[shop.businessId]?.[level];
  if (!row) return undefined;
  const bonus = Math.trunc(Number(find('BusinessDecorateConf')[shop.activeDecoration]?.goldPT ?? 0));
  return Math.floor((row.gold + bonus) * row.intervalSec);
}

/**
 * Heart coins an hour. Promoted products of the type that the public likes earn more, the further the shop has been
 * renovated.
 */
export function heartCoinsAnHour(find: Find, shop: Business): number {
  const { decoration, hotProductType, productList, promotePosList } = shop;
  const hot = (find('BusinessDecorateConf')[decoration]?.proPosHotBuff ?? 100) / 100;
  return productList.reduce((sum, { productId, level }) => {
    const { starCoinPT = 0 } = find('BusinessProductLevelConf')[productId]?.[level] ?? {};
    const isHot =
      promotePosList.some(place => place.productId === productId) &&
      find('BusinessProductConf')[productId]?.typeId === hotProductType;
    return sum + (isHot ? hot : 1) * starCoinPT;
  }, 0);
}

/** Gifts of gold are told in seconds of the shops' income, those of heart coins in minutes: so many make an hour. */
export const INCOME_UNITS = { [eVirtualType.goldCoin]: 3600, [eVirtualType.starCoin]: 60 };
export type IncomeCoin = keyof typeof INCOME_UNITS;

/** The coins that such a gift brings to whose shops earn so many an hour. */
export function coinsOfIncome(find: Find, coin: IncomeCoin, count: number, anHour: number): number {
  const { minGoldPt, minStarPt } = find('StoreMiscConf');
  const least = coin === eVirtualType.goldCoin ? minGoldPt : minStarPt;
  return Math.max(Math.floor((count * anHour) / INCOME_UNITS[coin]), least * count);
}

export function scoreOf(find: Find, { level, productList }: Business): number {
  const [shop, product] = find('BusinessScoreCommConf').businessScoreCoeff;
  return shop * level + product * productList.reduce((sum, one) => sum + one.level, 0);
}
