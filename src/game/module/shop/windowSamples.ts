import { eSpShopType } from '#common/buy/eSpShopType';
import type { ViewConf } from '#common/ViewConf';
import { AdType } from '#config/AdType';
import { LIMITED, ShopConfHelp } from '#config/helpers/ShopConfHelp';

/** What the windows of this folder are opened with by those who only want to see them. */
export default {
  ExchangeSysView: () => [0, 1],
  ShopAdCouponView: () => [AdType.CLOTHES_SHOP, 29011],
  ShopClothesBuyTipsView: () => [ShopConfHelp.getConfListByType(LIMITED)[0]],
  ShopClothesBuyGroupCntView: () => [1],
  ShopAdPanel: () => [AdType.SPECIAL_SHOP, eSpShopType.adExchangeGold],
  ShopClothesVideoTipsView: () => [ShopConfHelp.getConfListByType(LIMITED)[0]],
  ShopTipsView: () => [1, ShopConfHelp.getConfListByType(LIMITED)[0]],
  XbGainTipView: () => [AdType.SPECIAL_SHOP, eSpShopType.adExchangeStarCoin],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
