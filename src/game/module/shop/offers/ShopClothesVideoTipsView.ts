import type { ShopGarment } from '#config/helpers/ShopConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface ShopClothesVideoTipsView extends Parts<'ShopClothesVideoTipsViewSkin'> {}

/** Buys one piece of a garment, and stays for another. */
export class ShopClothesVideoTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ShopClothesVideoTipsViewSkin';
  }

  override open({ clothesShopConf, closetConf }: ShopGarment): void {
    super.open();
    this.title = App._T.find('TITLE33');
    this.slotItem.data = { type: eItemType.CLOTHES, id: closetConf.id, count: 1 };
    this.addTouchEvent(this.btnOk, () => App.getCtrl('ShopCtrl').CShopClothesBuy(clothesShopConf.id, 1));
    this.addTouchEvent(this.btnCancel, this.closeSelf);
  }
}
