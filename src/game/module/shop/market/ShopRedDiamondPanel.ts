import { StoreEvents } from '#common/events/StoreEvents';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { eStoreType } from '#config/rows/shop';
import { App } from '#core/App';
import { CratePanel } from './CratePanel.ts';

/** What red diamonds buy, so often a day or a week. */
export class ShopRedDiamondPanel extends CratePanel {
  constructor() {
    super();
    this.skinName = 'ShopRedDiamondPanelSkin';
  }

  protected override initUI(): void {
    App.getCtrl('StoreCtrl').CGetGoodsList(eStoreType.REDDIAMOND_SHOP);
  }

  protected get crates() {
    return [...ShopGoodsConfHelp.getShopGoodsConfByItemType(eStoreType.REDDIAMOND_SHOP)].sort((a, b) => a.id - b.id);
  }

  override open(): void {
    super.open();
    App.getModel('StoreModel').addEventListen(StoreEvents.UPDATE_STORE_PRICE, this.update, this);
  }
}
