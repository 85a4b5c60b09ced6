import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { Parts } from '#engine';

/** Something in the bundle, and whether the bundle has been bought. */
export type BundleGift = Award & { isHave: boolean };

export interface CommodityShopList1 extends Parts<'CommodityShopList1Skin'> {}

/** A tag in the bundle. */
export class CommodityShopList1 extends BaseItemRender<BundleGift> {
  constructor() {
    super();
    this.skinName = 'CommodityShopList1Skin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.slotItem, () => this.slotItem.popupItemTips());
  }

  protected override dataChanged(): void {
    const gift = this._data;
    if (!gift) return;
    this.slotItem.data = gift;
    const product = gift.type === eItemType.ITEM ? CommodityShopConfHelp.getProduct(gift.id) : undefined;
    // She may have had the drawing before, from elsewhere.
    this.imgGx.visible = product ? CommodityShopConfHelp.getIsHave(product.businessId, gift.id) : gift.isHave;
  }
}
