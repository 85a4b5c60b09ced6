import { AdType } from '#config/AdType';
import { eVirtualType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { eSpShopType } from '../../buy/eSpShopType.ts';
import { GameWinManager } from '../../unlock/GameWinManager.ts';
import { ViewConf } from '../../ViewConf.ts';
import type { MoneyComData } from './MoneyCom.ts';

/** Windows that sell something: what, they are told once they are open. */
type Shop = BaseUxView & { setGoodsInfo(itemId: number): void };

/** Every currency can be had more of; a shop that is still closed says when it opens. Diamonds aren't sold beside adverts. */
export function canAddMoney(attribute: AttrEnum): boolean {
  return !AppVars.isAd || (attribute !== AttrEnum.diamond && attribute !== AttrEnum.redDiamond);
}

/** The "+" of a currency: the way to more of it. */
export function addMoney({ attrEnum, itemId, storeType }: MoneyComData): void {
  const { ViewMgr } = App;
  switch (attrEnum) {
    case AttrEnum.diamond:
      ViewMgr.open<Shop>(ViewConf.DiamondPanelEx)?.setGoodsInfo(eVirtualType.diamond);
      break;
    case AttrEnum.redDiamond:
      GameWinManager.setWinID(SystemInfo.WEIFARE_RECHARGE);
      break;
    case AttrEnum.goldCoin:
      if (GameWinManager.getIsOpen(SystemInfo.WEIFARE_SP_SHOP)) App.spShopExchange(eSpShopType.adExchangeGold, true);
      break;
    case AttrEnum.starCoin:
      if (GameWinManager.getIsOpen(SystemInfo.WEIFARE_SP_SHOP)) {
        ViewMgr.open(ViewConf.XbGainTipView, [AdType.SPECIAL_SHOP, eSpShopType.adExchangeStarCoin]);
      }
      break;
    case undefined:
      if (itemId && storeType) ViewMgr.open<Shop>(ViewConf.QuickBuyPanelEx)?.setGoodsInfo(itemId);
  }
}

/** A tap on a coin that comes by itself tells how much, and how much the player can store. */
export function explainMoney(attribute: AttrEnum | undefined): void {
  const page = attribute === AttrEnum.goldCoin ? 1 : attribute === AttrEnum.starCoin ? 2 : 0;
  if (page) App.ViewMgr.open(ViewConf.NewBusinessCapacityTipsView, [page]);
}
