import type { Award } from '#config/rows/Award';
import type { ShopGoodsConf } from '#config/rows/ShopGoodsConf';
import type { CBuyGoods } from '#proto/gen/store';
import { ProtoMap } from '#proto/ProtoMap';
import { award, keepers, pay, tell, times } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { dayOf, weekOf } from '../time.ts';

declare module '../feature.ts' {
  interface PlayerState {
    store: Record<string, Bought>;
  }
}

/** Purchases within one day or week. */
interface Bought {
  period: number;
  count: number;
}

/** The period of a limit that isn't daily. */
const WEEK = 2;
/** Of one thing at once, where no dialog has set a limit. */
const MOST = 100_000;

/** Stores with prices and limits: what the quick-buy dialogs and the shops sell. */
export default feature({
  name: 'store',
  create: () => ({}),
  requests: [
    on(ProtoMap.storeCInfo, (player, { type }) => pushGoods(player, type)),
    on(ProtoMap.storeBuy, (player, order) => buy(player, [order])),
    /** Each pays for the next: diamonds for red ones, then what they buy. */
    on(ProtoMap.storeCBatchBuyGoods, (player, { buy: orders }) => buy(player, orders, MOST)),
    on(ProtoMap.storeCDiscountInfo, player => {
      player.push(ProtoMap.storeSDiscountInfo, { weekCardUseCnt: 0, monthCardUseCnt: 0 });
    }),
  ],
});

/** All of it, or nothing. */
function buy(player: Player, orders: readonly CBuyGoods[], most?: number): void {
  const purchases = orders.map(({ type, id, count, hideAward }) => {
    const row = goodsOf(type)[id];
    const isFine = row && count >= 1 && count <= (most ?? row.limitCount);
    return isFine && { row, count, hideAward, price: times([priceOf(row)], count)[0]!, goods: times(row.goods, count) };
  });
  if (!purchases.every(one => !!one)) return;
  const wanted = (of: ShopGoodsConf) =>
    purchases.reduce((sum, { row, count }) => sum + (row === of ? count : 0), boughtOf(player, of).count);
  if (purchases.some(({ row }) => wanted(row) > (row.buyLimitCount?.[1] ?? Number.POSITIVE_INFINITY))) {
    return tell(player, '次数不足');
  }
  if (!canPayInTurn(player, purchases)) return tell(player, '余额不足');
  for (const { row, count, price, goods, hideAward } of purchases) {
    const bought = boughtOf(player, row);
    pay(player, price);
    player.state('store')[`${row.type}_${row.id}`] = { ...bought, count: bought.count + count };
    award(player, goods, !hideAward);
  }
  for (const type of new Set(purchases.map(({ row }) => row.type))) pushGoods(player, type);
}

/** Whether her purse lasts until the end, with what she gets on the way. */
function canPayInTurn(player: Player, purchases: readonly { price: Award; goods: Award[] }[]): boolean {
  const purse = new Map<string, number>();
  const change = ({ type, id }: Award, by: number) => {
    const key = `${type}:${id}`;
    const left = (purse.get(key) ?? keepers.get(type)?.count(player, id) ?? 0) + by;
    purse.set(key, left);
    return left;
  };
  return purchases.every(({ price, goods }) => {
    if (change(price, -price.count) < 0) return false;
    for (const one of goods) change(one, one.count);
    return true;
  });
}

function pushGoods(player: Player, type: number): void {
  const goodsList = Object.values(goodsOf(type)).map(row => ({
    id: row.id,
    price: priceOf(row),
    buyCount: boughtOf(player, row).count,
  }));
  player.push(ProtoMap.storeSInfo, { type, goodsList });
}

function goodsOf(type: number): Record<number, ShopGoodsConf> {
  return table('ShopGoodsConf')[type] ?? {};
}

function priceOf({ price }: ShopGoodsConf): Award {
  return Array.isArray(price) ? price[0]! : price;
}

/** What was bought in the present period: days begin at five, weeks with Monday. */
function boughtOf(player: Player, { type, id, buyLimitCount }: ShopGoodsConf): Bought {
  const period = buyLimitCount?.[0] === WEEK ? weekOf() : dayOf();
  const bought = player.state('store')[`${type}_${id}`];
  return bought?.period === period ? bought : { period, count: 0 };
}
