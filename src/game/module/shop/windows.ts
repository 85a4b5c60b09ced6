import { ShopAdCouponView } from './boutique/ShopAdCouponView.ts';
import { ShopClotheItem } from './boutique/ShopClotheItem.ts';
import { ShopClothesBuyGroupCntView } from './boutique/ShopClothesBuyGroupCntView.ts';
import { ShopClothesBuyTipsView } from './boutique/ShopClothesBuyTipsView.ts';
import { ShopClothesInfoPanel } from './boutique/ShopClothesInfoPanel.ts';
import { ShopClothesTab } from './boutique/ShopClothesTab.ts';
import { ShopClothesView } from './boutique/ShopClothesView.ts';
import { PrizeBox } from './claw/PrizeBox.ts';
import { XbGainTipView } from './claw/XbGainTipView.ts';
import { ExchangeList } from './exchange/ExchangeList.ts';
import { ExchangePanel } from './exchange/ExchangePanel.ts';
import { ExchangeShopPanel } from './exchange/ExchangeShopPanel.ts';
import { ExchangeTab } from './exchange/ExchangeTab.ts';
import { ShopOrdinaryList } from './exchange/ShopOrdinaryList.ts';
import { ExchangeSysView } from './lift/ExchangeSysView.ts';
import { Floors } from './lift/Floors.ts';
import { LiftButton } from './lift/LiftButton.ts';
import { ShopOrdinaryPanel } from './market/ShopOrdinaryPanel.ts';
import { ShopPanel } from './market/ShopPanel.ts';
import { ShopRedDiamondList } from './market/ShopRedDiamondList.ts';
import { ShopRedDiamondPanel } from './market/ShopRedDiamondPanel.ts';
import { ShopSpecialList } from './market/ShopSpecialList.ts';
import { ShopSpecialPanel } from './market/ShopSpecialPanel.ts';
import { ShopWishList } from './market/ShopWishList.ts';
import { ShopWishPanel } from './market/ShopWishPanel.ts';
import { ShopAdPanel } from './offers/ShopAdPanel.ts';
import { ShopClothesVideoTipsView } from './offers/ShopClothesVideoTipsView.ts';
import { ShopOrdinaryAdPanel } from './offers/ShopOrdinaryAdPanel.ts';
import { ShopTipsView } from './offers/ShopTipsView.ts';
import { PrizeSlot } from './PrizeSlot.ts';

export default {
  ExchangeList,
  ExchangePanel,
  ExchangeShopPanel,
  ExchangeSysView,
  ExchangeTab,
  Floors,
  LiftButton,
  PrizeBox,
  PrizeSlot,
  ShopAdCouponView,
  ShopAdPanel,
  ShopClotheItem,
  ShopClothesBuyGroupCntView,
  ShopClothesBuyTipsView,
  ShopClothesInfoPanel,
  ShopClothesTab,
  ShopClothesVideoTipsView,
  ShopClothesView,
  ShopOrdinaryAdPanel,
  ShopOrdinaryList,
  ShopOrdinaryPanel,
  ShopPanel,
  ShopRedDiamondList,
  ShopRedDiamondPanel,
  ShopSpecialList,
  ShopSpecialPanel,
  ShopTipsView,
  ShopWishList,
  ShopWishPanel,
  XbGainTipView,
};
