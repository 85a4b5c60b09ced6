import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eShopGoodsLimitType, eStoreType, type ShopGoodsConf } from '#config/rows/shop';
import { goodsPrice } from '#config/rules/goodsPrice';
import type { CBuyGoods } from '#proto/gen/store';
import { ProtoMap } from '#proto/ProtoMap';
import { award, keepers, pay, tell, times } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { dayOf, isNewWeek, seconds, weekOf } from '../time.ts';
import { cardWithPack, packPrice, tellPacks, usePack } from '../wishes/tokenPacks.ts';
import { keepsFrame } from './profile.ts';

declare module '../feature.ts' {
  interface PlayerState {
    store: Record<string, Bought>;
  }
}

/** Purchases within one day or week, and when the last of them was made. */
interface Bought {
  at: number;
  count: number;
}

/** Of one thing at once, where no dialog has set a limit. */
const MOST = 100_000;
/** Of different things at once: the client never has more than a few. */
const MOST_ORDERS = 10;

/** Ten tokens for wishes. */
const PACK = 2;
const isPack = ({ type, id }: Pick<CBuyGoods, 'type' | 'id'>) => type === eStoreType.QI_YUAN && id === PACK;

/** Stores with prices and limits: what the quick-buy dialogs and the shops sell. */
export default feature({
  name: 'store',
  create: () => ({}),

  age(goods, by) {
    for (const bought of Object.values(goods)) bought.at -= by;
  },

  /** A page that was open while a new day began away from us still knows the counts of yesterday. */
  enter(player) {
    const bought = Object.keys(player.state('store'));
    for (const type of Object.keys(table('ShopGoodsConf'))) {
      if (bought.some(goods => goods.startsWith(`${type}_`))) pushGoods(player, Number(type));
    }
  },

  newDay(player, days) {
    for (const [type, goods] of Object.entries(table('ShopGoodsConf'))) {
      if (Object.values(goods).some(row => row.buyLimitCount)) pushGoods(player, Number(type));
    }
    if (isNewWeek(days)) tellPacks(player);
  },

  requests: [
    on(ProtoMap.storeCInfo, (player, { type }) => pushGoods(player, type)),
    on(ProtoMap.storeBuy, (player, order) => buy(player, [order])),
    /** Each pays for the next: diamonds for red ones, then what they buy. */
    on(ProtoMap.storeCBatchBuyGoods, (player, { buy: orders }) => {
      if (orders.length <= MOST_ORDERS) buy(player, orders, MOST);
    }),
    on(ProtoMap.storeCDiscountInfo, tellPacks),
  ],
});

/** All of it, or nothing. */
function buy(player: Player, orders: readonly CBuyGoods[], most?: number): void {
  const purchases = orders.map(({ type, id, count, hideAward }, i) => {
    // The pedlar sells nothing: only adverts bring his goods.
    const row = type === eStoreType.COMMODITY_SHOP ? undefined : goodsOf(type)[id];
    if (!row || !(count >= 1) || count > (most ?? row.limitCount)) return undefined;
    const card = isPack({ type, id }) && count === 1 && !orders.slice(0, i).some(isPack) && cardWithPack(player);
    const [price] = times([goodsPrice(row)], count);
    if (card) price!.count = packPrice(player, price!.count);
    return { row, count, hideAward, price: price!, goods: times(row.goods, count), card };
  });
  if (!purchases.every(one => one !== undefined)) return;
  const wanted = (of: ShopGoodsConf) =>
    purchases.reduce((sum, { row, count }) => sum + (row === of ? count : 0), boughtOf(player, of));
  if (purchases.some(({ row }) => wanted(row) > (row.buyLimitCount?.[1] ?? Number.POSITIVE_INFINITY))) {
    return tell(player, '次数不足');
  }
  const isKept = ({ type, id }: Award) => type === eItemType.HEAD_FRAME && keepsFrame(player, id);
  if (purchases.some(({ goods }) => goods.some(isKept))) return tell(player, '已拥有');
  if (!canPayInTurn(player, purchases)) return tell(player, '余额不足');
  for (const { row, count, price, goods, hideAward, card } of purchases) {
    pay(player, price);
    player.state('store')[`${row.type}_${row.id}`] = { at: seconds(), count: boughtOf(player, row) + count };
    if (card) usePack(player, card);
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
    price: goodsPrice(row),
    buyCount: boughtOf(player, row),
  }));
  player.push(ProtoMap.storeSInfo, { type, goodsList });
}

function goodsOf(type: number): Record<number, ShopGoodsConf> {
  return table('ShopGoodsConf')[type] ?? {};
}

/** So often in the present period: days begin at five, weeks with Monday. */
function boughtOf(player: Player, { type, id, buyLimitCount }: ShopGoodsConf): number {
  const { at, count } = player.state('store')[`${type}_${id}`] ?? { at: 0, count: 0 };
  const isNow =
    buyLimitCount?.[0] === eShopGoodsLimitType.Week ? weekOf(dayOf(at)) === weekOf() : dayOf(at) === dayOf();
  return isNow ? count : 0;
}
