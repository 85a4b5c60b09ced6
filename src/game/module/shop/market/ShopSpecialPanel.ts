import { ShopEvents } from '#common/events/ShopEvents';
import { App } from '#core/App';
import { ScrollBarType } from '#core/stage/ScrollBarType';
import { UxUtils } from '#core/stage/UxUtils';
import type { Parts } from '#engine';
import { CratePanel } from './CratePanel.ts';
import { CAT } from './ShopSpecialList.ts';

export interface ShopSpecialPanel extends Parts<'ShopSpecialPanelSkin'> {}

/** The free supplies. */
export class ShopSpecialPanel extends CratePanel {
  constructor() {
    super();
    this.skinName = 'ShopSpecialPanelSkin';
  }

  protected get crates() {
    return [...App.getModel('ShopModel').getShopList(), CAT];
  }

  /** With the number of a supply, that one is offered at once. Ways to a garment bring other numbers along. */
  override open(supply = 0): void {
    super.open();
    const shop = App.getModel('ShopModel');
    shop.addEventListen(ShopEvents.SHOP_INFO_CHANGE, this.update, this);
    const place = shop.getSpShopList().findIndex(({ id }) => id === supply);
    if (place < 0) return;
    const offer = () => {
      UxUtils.scrollToIndex(this.scroller, this.list, place, false, ScrollBarType.VScrollBar);
      App.spShopExchange(supply);
    };
    App.TimerMgr.delayFrame(1, offer, this);
  }
}
