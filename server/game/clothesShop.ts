import { AdType } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import type { ClothesShopConf } from '#config/rows/shop';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers, pay, tell, times } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    clothesShop: ClothesShopState;
  }
}

export interface ClothesShopState {
  /** Pieces that she has bought, by rows: today, and ever. */
  today: Record<number, number>;
  total: Record<number, number>;
  /** Purchases of today from the limited groups, and those that she has added. */
  groups: Record<number, { used: number; added: number }>;
}

built.add(SystemInfo.CLOTHES_SHOP);

/** Clothes for heart coins, as far as the story has shown them. */
export default feature({
  name: 'clothesShop',
  create: () => ({ today: {}, total: {}, groups: {} }),
  enter: tellShop,

  newDay(player) {
    Object.assign(player.state('clothesShop'), { today: {}, groups: {} });
    tellShop(player);
  },

  requests: [
    /** A refusal has no reply: the client takes any for a purchase. */
    on(ProtoMap.shopClothesBuy, (player, { id, count }) => {
      const row = table('ClothesShopConf')[id];
      // Those that adverts bring are sold to whoever has coupons in place of adverts.
      if (!row || (row.isAD && !player.state('dayTask').hasVouchers) || !isShown(player, row)) return undefined;
      if (!(count >= 1) || count > leftOf(player, row)) return tell(player, '次数不足');
      if (!pay(player, times(row.cost, count)[0]!)) return tell(player, '余额不足');
      give(player, row, count);
      return {};
    }),

    on(ProtoMap.shopAddGroupSurplusCnt, (player, { groupId, count }) => {
      if (!isOpen(player, SystemInfo.CLOTHES_SHOP) || !groups().includes(groupId) || count !== 1) return;
      const group = groupOf(player, groupId);
      const price = table('ClothesShopGroupCntConf')[group.added + 1]?.costs[0];
      if (!price) return tell(player, '次数不足');
      if (!pay(player, price)) return tell(player, '余额不足');
      player.state('clothesShop').groups[groupId] = { ...group, added: group.added + 1 };
      tellShop(player);
    }),
  ],
});

adverts.set(AdType.CLOTHES_SHOP, (player, [id]) => {
  const row = table('ClothesShopConf')[Number(id)];
  const isGiven = Boolean(row?.isAD && isShown(player, row) && leftOf(player, row) > 0);
  if (isGiven) give(player, row!, 1);
  return isGiven;
});

const isShown = (player: Player, { sectionId }: ClothesShopConf) =>
  isOpen(player, SystemInfo.CLOTHES_SHOP) && player.state('plot').sectionId > sectionId;

const groups = () => [...new Set(Object.values(table('ClothesShopConf')).map(({ isSp }) => isSp))].filter(Boolean);
const groupOf = (player: Player, id: number) => player.state('clothesShop').groups[id] ?? { used: 0, added: 0 };

/** Purchases that are left to her today in a limited group. */
function surplusOf(player: Player, id: number): number {
  const { used, added } = groupOf(player, id);
  return table('ClothesShopMiscConf').groupCntLimit + added - used;
}

/** So many pieces she may still buy now. The earrings share what there is of them in a day. */
function leftOf(player: Player, { id, isSp, dailyBuyLimit, totalBuyLimit }: ClothesShopConf): number {
  const { today, total } = player.state('clothesShop');
  const left = (limit: number, bought = 0) => (limit ? limit - bought : Number.POSITIVE_INFINITY);
  const ofDay = isSp ? surplusOf(player, isSp) : left(dailyBuyLimit, today[id]);
  return Math.min(ofDay, left(totalBuyLimit, total[id]));
}

function give(player: Player, { id, clothesId, isSp }: ClothesShopConf, count: number): void {
  const { today, total, groups } = player.state('clothesShop');
  today[id] = (today[id] ?? 0) + count;
  total[id] = (total[id] ?? 0) + count;
  const group = groupOf(player, isSp);
  if (isSp) groups[isSp] = { ...group, used: group.used + count };
  tellShop(player);
  keepers.get(eItemType.CLOTHES)!.change(player, clothesId, count, false);
}

function tellShop(player: Player): void {
  const { today, total } = player.state('clothesShop');
  const list = (counts: Record<number, number>) => Object.entries(counts).map(([id, cnt]) => ({ id: Number(id), cnt }));
  player.push(ProtoMap.shopInfo, {
    dailyBuyCntList: list(today),
    totalBuyCntList: list(total),
    groupBuyCntList: groups().map(groupId => ({
      groupId,
      surplusCnt: surplusOf(player, groupId),
      addCnt: groupOf(player, groupId).added,
    })),
  });
}
