import { eSpShopType } from '#common/buy/eSpShopType';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { AD_ITEM_ID } from '#config/AdType';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemData } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import type { BaseUxView } from '#core/windows/BaseUxView';

const TIME = 0;
const COUPONS = 1;

/** What the shops are kept with: accelerate time, coupons, and the two coins. */
export function showPurse(view: BaseUxView): void {
  const icon = new ItemData({ type: eItemType.ACCELERATE_TIME }).itemConfig;
  const specialMoneyUrl = ItemConfHelp.getItemIcon(icon, eItemType.ACCELERATE_TIME);
  view.setMoneyTopBar([
    { specialMoneyUrl, count: timeText() },
    { itemId: AD_ITEM_ID },
    { attrEnum: AttrEnum.starCoin },
    { attrEnum: AttrEnum.goldCoin },
  ]);
  const bar = view.bagMoneyTopBar!;
  bar.bingSpecialAddBtnCb(TIME, new CallFunc(moreTime, view));
  bar.bingSpecialAddBtnCb(COUPONS, new CallFunc(explainCoupons, view));
}

export function updateTime(view: BaseUxView): void {
  view.bagMoneyTopBar?.updateSpecialMoney(TIME, timeText());
}

const timeText = () => `${App.getModel('TimeSpeedUpModel').getAllTime() ?? 0}秒`;

function moreTime(): void {
  if (GameWinManager.getIsOpen(SystemInfo.WEIFARE_SP_SHOP)) App.spShopExchange(eSpShopType.adExchangeTime, true);
}

function explainCoupons(): void {
  App.ViewMgr.open(App.ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM]);
}
