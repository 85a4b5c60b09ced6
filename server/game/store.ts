import type { Award } from '#config/rows/Award';
import type { ShopGoodsConf } from '#config/rows/ShopGoodsConf';
import type { CBuyGoods } from '#proto/gen/store';
import { ProtoMap } from '#proto/ProtoMap';
import { award, pay, tell, times } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { dayOf } from '../time.ts';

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
    on(ProtoMap.storeBuy, (player, order) => {
      buy(player, order);
    }),
    /** Each pays for the next: diamonds for red ones, then what they buy. */
    on(ProtoMap.storeCBatchBuyGoods, (player, { buy: orders }) => {
      orders.every(order => buy(player, order, MOST));
    }),
    on(ProtoMap.storeCDiscountInfo, player => {
      player.push(ProtoMap.storeSDiscountInfo, { weekCardUseCnt: 0, monthCardUseCnt: 0 });
    }),
  ],
});

function buy(player: Player, { type, id, count, hideAward }: CBuyGoods, most?: number): boolean {
  const row = goodsOf(type)[id];
  if (!row || !(count >= 1) || count > (most ?? row.limitCount)) return false;
  const [, limit = Number.POSITIVE_INFINITY] = row.buyLimitCount ?? [];
  const bought = boughtOf(player, row);
  const price = priceOf(row);
  if (bought.count + count > limit) tell(player, '次数不足');
  else if (!pay(player, { ...price, count: price.count * count })) tell(player, '余额不足');
  else {
    player.state('store')[`${type}_${id}`] = { ...bought, count: bought.count + count };
    award(player, times(row.goods, count), !hideAward);
    pushGoods(player, type);
    return true;
  }
  return false;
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
  const day = dayOf();
  const period = buyLimitCount?.[0] === WEEK ? Math.floor((day + 4) / 7) : day;
  const bought = player.state('store')[`${type}_${id}`];
  return bought?.period === period ? bought : { period, count: 0 };
}
