import { ShopEvents } from '#common/events/ShopEvents';
import { StoreEvents } from '#common/events/StoreEvents';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { eStoreType } from '#config/rows/shop';
import { App } from '#core/App';
import { CratePanel } from './CratePanel.ts';

/** What diamonds buy, and diamonds themselves. */
export class ShopOrdinaryPanel extends CratePanel {
  constructor() {
    super();
    this.skinName = 'ShopOrdinaryPanelSkin';
  }

  protected override initUI(): void {
    App.getCtrl('StoreCtrl').CGetGoodsList(eStoreType.FAST_SHOP);
  }

  protected get crates() {
    return ShopGoodsConfHelp.getShopGoodsConfByItemType(eStoreType.FAST_SHOP);
  }

  override open(): void {
    super.open();
    App.getModel('StoreModel').addEventListen(StoreEvents.UPDATE_STORE_PRICE, this.update, this);
    App.getModel('ShopModel').addEventListen(ShopEvents.SHOP_INFO_CHANGE, this.update, this);
  }
}
