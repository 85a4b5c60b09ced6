import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { SpShopConf } from '#config/rows/shop';
import { App } from '#core/App';
import { RES_DIR_SHOP_UI } from '#core/res/directories';
import type { Parts } from '#engine';
import { showLeft } from './limits.ts';

export interface ShopSpecialList extends Parts<'ShopSpecialListSkin'> {}

/** In the last crate the cat sleeps. */
export const CAT = 'cat';

/** A crate with a free supply. */
export class ShopSpecialList extends BaseItemRender<SpShopConf | typeof CAT> {
  constructor() {
    super();
    this.skinName = 'ShopSpecialListSkin';
    this.touchChildren = false;
    this.clickSound = true;
  }

  protected override dataChanged(): void {
    const isCat = this._data === CAT;
    this.grpCat.visible = isCat;
    this.grpSupply.visible = !isCat;
    if (this._data === CAT) {
      this.imgBg.source = `${RES_DIR_SHOP_UI}box_lemon.png`;
      this.labLeft.text = '今日不可兑换：1/1';
    } else if (this._data) this.showSupply(this._data);
  }

  private showSupply(row: SpShopConf): void {
    const gift = ShopConfHelp.getNextSupply(row);
    if (!gift) return;
    const item = ItemDataFactory.getItemDataBySerData(gift);
    const amount = item.getShowNum();
    const isIncome = gift.type === eItemType.MONEY_PT;
    const unit = gift.type === eItemType.ITEM ? '个' : '';
    this.labAmount.text = isIncome ? String(amount).replace('收益', '') : `${amount}${unit}`;
    this.labName.text = item.itemConfig?.name ?? '';
    const isForCoupon = row.isAD && App.getModel('AchieveModel').getIsVoucher();
    this.imgBg.source = `${RES_DIR_SHOP_UI}${row.bg}.png`;
    this.imgIcon.source = `${RES_DIR_SHOP_UI}${row.icon}${isForCoupon ? '_1' : ''}.png`;
    const left = row.max - App.getModel('ShopModel').getSpBought(row.id);
    this.imgIcon.alpha = left > 0 ? 1 : 0.5;
    showLeft(this.labLeft, 'ShopTips7', left, row.max);
  }

  protected override onClick(): void {
    if (this._data && this._data !== CAT) App.spShopExchange(this._data.id, true);
  }
}
