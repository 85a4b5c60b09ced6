/*
 * Shows one drawing of a shop with its offer: a stamp and a tick if she has it, otherwise a button
 * that opens the advert dialog. The dialog reports back through a callback, which hides the button
 * once she has taken the offer. The row is drawn again when the page gets new data, or at the
 * latest when `PATIENCE` has run out.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { AD_ITEM_ID, AdType } from '#config/AdType';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType } from '#config/itemTypes';
import type { ShopGoodsConf } from '#config/rows/shop';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { openAndFill } from '#core/windows/openAndFill';
import type { Parts } from '#engine';
import type { CommodityShopSPXP } from './CommodityShopSPXP.ts';

/** Some adverts bring nothing: then the button comes back. */
const PATIENCE = 5000;

export interface CommodityShopList extends Parts<'CommodityShopListSkin'> {}

/** A drawing on the shelf, before what is made from it. */
export class CommodityShopList extends BaseItemRender<ShopGoodsConf> {
  constructor() {
    super();
    this.skinName = 'CommodityShopListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnAD, this.onADEvent);
    this.addTouchEvent(this.slotItem, () => this.slotItem.popupItemTips());
  }

  protected override dataChanged(): void {
    const drawing = this._data?.goods[0];
    // A row without goods keeps what it showed before.
    if (!drawing) return;
    this.slotItem.data = drawing;
    const { businessId = 0 } = CommodityShopConfHelp.getProduct(drawing.id) ?? {};
    const isHave = CommodityShopConfHelp.getIsHave(businessId, drawing.id);
    const isVoucher = App.getModel('AchieveModel').getIsVoucher();
    this.imgYyy.visible = this.imgGx.visible = isHave;
    this.btnAD.visible = !isHave;
    this.btnAD.skinName = isVoucher ? 'ComBtn3Skin' : 'ComPlay2BtnSkin';
    this.btnAD.label = isVoucher ? '兑 换' : '观看视频';
    // Taken out of the layout too, so that a hidden price takes up no room.
    this.grpItem1.visible = this.grpItem1.includeInLayout = isVoucher && !isHave;
    this.imgCoupon.source = ItemConfHelp.getItemIcon(ItemConfHelp.getItemConf(AD_ITEM_ID), eItemType.ITEM);
  }

  private onADEvent(): void {
    const row = this._data!;
    // Left without an argument, the dialog gives the button back at once. With true it stays
    // hidden for 5000 ms, then `dataChanged` decides by what she has by then: stamp or button.
    const closed = (isTaken = false) => {
      this.btnAD.visible = !isTaken;
      if (isTaken) App.TimerMgr.doTimer(PATIENCE, 1, this.dataChanged, this);
    };
    // The dialog is filled by the third argument, since `setAdInfo` needs the row and not just its
    // id.
    openAndFill<CommodityShopSPXP>(
      App.ViewConf.CommodityShopSPXP,
      [AdType.COMMODITY_SHOP, row.id],
      dialog => dialog.setAdInfo(row, '商品小铺'),
      new CallFunc(closed, this),
    );
  }
}
