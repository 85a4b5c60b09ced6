import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eItemType, eVirtualType } from '#config/itemTypes';

const money = (id: eVirtualType) => ({ type: eItemType.VIRTUAL_MONEY, id, count: 60 });
const PRIZES = [40004, 20010, 130007, 20021, 150006, 30012, 20022, 70006, 130010, 59009];

export default {
  NewWishDrawEffView: () => [PRIZES.map(id => ({ type: eItemType.CLOTHES, id, count: 1 }))],
  WishDrawEffView: () => [PRIZES.map(id => ({ type: eItemType.CLOTHES, id, count: 1 }))],
  UseItemWishView: () => [2, 2],
  WishAdPanel: () => [7, 6],
  DiamondTipsView: () => [
    { content: '紫钻不足', item1: money(eVirtualType.redDiamond), item2: money(eVirtualType.diamond) },
  ],
  TreasureView: () => [1],
  NextWeekPreview: () => [[10021, 10018].map(id => ClosetConfHelp.getSuitConf(id))],
};
