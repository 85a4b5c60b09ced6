import { AdType } from '#config/AdType';
import { eCharge } from '#config/chargeTypes';
import type { SpShopConf } from '#config/rows/shop';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award, pay, tell } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { seconds } from '../time.ts';
import { products } from './charges.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    shop: ShopState;
  }
}

/** What she has taken today. */
export interface ShopState {
  /** By the supply's number. */
  supplies: Record<number, { count: number; at: number }>;
  /** Daily packs, by what they are charged as. */
  packs: Record<number, number>;
}

built.add(SystemInfo.SHOP);
built.add(SystemInfo.WEIFARE_SP_SHOP);
built.add(SystemInfo.WEIFARE_EXCHANGE);

/** The market of the department store: free supplies, and the packs of the day. */
export default feature({
  name: 'shop',
  create: () => ({ supplies: {}, packs: {} }),
  enter: tellMarket,

  age({ supplies }, by) {
    for (const taken of Object.values(supplies)) taken.at -= by;
  },

  newDay(player) {
    Object.assign(player.state('shop'), { supplies: {}, packs: {} });
    tellMarket(player);
  },

  requests: [
    /** For diamonds, where no advert brings it. */
    on(ProtoMap.shopSpBuy, (player, { id }) => {
      const row = available(player, id);
      if (!row || row.isAD) return;
      if (pay(player, nextTake(player, row).cost[0]!)) take(player, row);
      else tell(player, '余额不足');
    }),
  ],
});

adverts.set(AdType.SPECIAL_SHOP, (player, [id]) => {
  const row = available(player, Number(id));
  if (row) take(player, row);
  return Boolean(row);
});

products.set(eCharge.DAILY_PACK, {
  isGone: (player, { id, countLimit = 0 }) => (player.state('shop').packs[id] ?? 0) >= countLimit,
  sold(player, { id }) {
    const { packs } = player.state('shop');
    packs[id] = (packs[id] ?? 0) + 1;
    tellMarket(player);
  },
});

/** The supply, if there is some left for her today. */
function available(player: Player, id: number): SpShopConf | undefined {
  const row = isOpen(player, SystemInfo.WEIFARE_SP_SHOP) ? table('SpShopConf')[id] : undefined;
  return row && takenOf(player, id).count < row.max ? row : undefined;
}

const takenOf = (player: Player, id: number) => player.state('shop').supplies[id] ?? { count: 0, at: 0 };

const nextTake = (player: Player, { id }: SpShopConf) => table('SpShopCountConf')[id]![takenOf(player, id).count + 1]!;

function take(player: Player, row: SpShopConf): void {
  const { reward } = nextTake(player, row);
  player.state('shop').supplies[row.id] = { count: takenOf(player, row.id).count + 1, at: seconds() };
  award(player, reward);
  tellMarket(player);
}

/** All of it each time: the client keeps what isn't named, and takes an empty list of packs for a new day. */
function tellMarket(player: Player): void {
  const list = Object.values(table('SpShopConf')).map(({ id }) => {
    const { count, at } = takenOf(player, id);
    return { id, bought: count, lastBuyTime: at };
  });
  const rList = Object.entries(player.state('shop').packs).map(([id, count]) => ({ id: Number(id), count }));
  player.push(ProtoMap.shopSpShopList, { list, rList });
}
