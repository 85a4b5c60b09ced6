import { AD_ITEM_ID, AdType } from '#config/AdType';
import { AirshipConfHelp } from '#config/helpers/AirshipConfHelp';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType, eVirtualType } from '#config/itemTypes';
import { CommonTipsViewParam } from './tips/CommonTipsViewParam.ts';
import type { ConfirmWinParams } from './tips/ConfirmWin.ts';
import type { Collectible } from './tips/ways/GainWayView.ts';
import type { ViewConf } from './ViewConf.ts';

const coupon = () => ItemDataFactory.getItemData(AD_ITEM_ID, eItemType.ITEM, 1);
const airship = (): Collectible => {
  const { skinId, name, desc, source, gainWayId } = AirshipConfHelp.getAirshipConf(3)!;
  return { num: skinId, name, desc, iconName: source, gainWayId };
};
const question = (): ConfirmWinParams => ({ content: '确定用 <font color=#e44444>120</font> 紫钻购买礼包吗？' });
const award = (type: eItemType, id: number, count: number) => ({ type, id, count });

/** What the windows of this room are opened with by those who only want to see them. */
export default {
  CommonTipsView: () => [new CommonTipsViewParam('', '要把这套搭配保存到第二页吗？\n原来的搭配会被替换')],
  NetConnectTipsView: () => [new CommonTipsViewParam('', '服务器连接已断开', 1, ['重新登录'])],
  ConfirmWin: () => [question()],
  ConfirmBuyWin: () => [question()],
  ItemTips: () => [1010, eItemType.ITEM],
  VirtualTips: () => [coupon(), { x: 360, y: 640 }, 1, 50],
  GainWayView: () => [airship()],
  QuickBuyDiscountTips: () => [ItemDataFactory.getItemData(1010, eItemType.ITEM)],
  AdCouponBaseView: () => [AdType.HOT_PRODUCTS],
  ArenaAdCouponView: () => [AdType.ARENA_SHOP, 1],
  ShopBJXPView: () => [AdType.SPECIAL_SHOP, 1],
  AdView: () => [{ channel: 0, msg: '@ad 17', actorId: 0 }],
  PopupView: () => [[award(eItemType.VIRTUAL_MONEY, eVirtualType.diamond, 60), award(eItemType.ITEM, 1010, 2)]],
  CommRewardTips: () => [
    [
      award(eItemType.CLOTHES, ClosetConfHelp.getClotheList()[0]!.id, 1),
      award(eItemType.VIRTUAL_MONEY, eVirtualType.diamond, 60),
      award(eItemType.VIRTUAL_MONEY, eVirtualType.goldCoin, 12000),
      award(eItemType.ITEM, 1010, 2),
      award(eItemType.ITEM, 1015, 1),
    ],
  ],
  RewardListPopupView: () => [[award(eItemType.ITEM, 1010, 2)]],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
