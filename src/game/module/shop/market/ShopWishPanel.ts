import { ShopEvents } from '#common/events/ShopEvents';
import { eCharge } from '#config/chargeTypes';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { CratePanel } from './CratePanel.ts';

/** The packs of the day, which cost real money. */
export class ShopWishPanel extends CratePanel {
  constructor() {
    super();
    this.skinName = 'ShopWishPanelSkin';
  }

  protected get crates() {
    return WeifareConfHelp.getChargeList(eCharge.DAILY_PACK).sort((a, b) => (a.idx ?? 0) - (b.idx ?? 0));
  }

  override open(): void {
    super.open();
    App.getModel('ShopModel').addEventListen(ShopEvents.SHOP_WISH_INFO_CHANGE, this.update, this);
  }
}
