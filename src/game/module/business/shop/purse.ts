import { showTimePurse } from '#common/widgets/money/timePurse';
import { AD_ITEM_ID } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import type { BaseUxView } from '#core/windows/BaseUxView';

const COUPONS = 1;

/** What the shops are kept with: accelerate time, coupons, and the two coins. */
export function showPurse(view: BaseUxView): void {
  showTimePurse(view, [{ itemId: AD_ITEM_ID }, { attrEnum: AttrEnum.starCoin }, { attrEnum: AttrEnum.goldCoin }]);
  view.bagMoneyTopBar!.bingSpecialAddBtnCb(COUPONS, new CallFunc(explainCoupons, view));
}

function explainCoupons(): void {
  App.ViewMgr.open(App.ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM]);
}
