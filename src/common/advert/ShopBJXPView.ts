/*
 * Offers a shop supply while some are left today. `setAdInfo` has to follow the opening: it keeps
 * the row on which the count and the check before taking depend, and listens for shop changes to
 * show the count anew.
 */
import { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import type { SpShopConf } from '#config/rows/shop';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { ColorUtil } from '#core/utils/ColorUtil';
import { ShopEvents } from '../events/ShopEvents.ts';
import { GiftAdView } from './GiftAdView.ts';

/** A free supply of the special shop, which can be had so many times a day. `App.spShopExchange` opens it. */
export class ShopBJXPView extends GiftAdView {
  private row: SpShopConf | undefined;

  setAdInfo(row: SpShopConf, _tips: string, amount: number | string, title: string): void {
    this.row = row;
    this.setTitle(title);
    this.showGift(ShopConfHelp.getNextSupply(row));
    this.slot.setCount(amount);
    App.getModel('ShopModel').addEventListen(ShopEvents.SHOP_INFO_CHANGE, this.showLeft, this, true);
  }

  private get leftToday(): number {
    // With a `max` of 5 and 3 bought, 2 are left. Without a row it is 0, so nothing can be taken.
    return this.row ? this.row.max - App.getModel('ShopModel').getSpBought(this.row.id) : 0;
  }

  private showLeft(): void {
    const left = this.leftToday;
    const color = left > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    const words = this.isVoucher ? '今日可兑换：' : '今日免费次数：';
    // The row is there, since `setAdInfo` sets it before it adds the listener.
    this.setItemCount(`（${words}<font color=${color}>${left}</font>/${this.row!.max}）`);
  }

  /**
   * `onClick` asks this before it spends a coupon or starts an advert.
   */
  protected override canTake(): boolean {
    if (this.leftToday < 1) App.TipsCtrl.popTip('今日次数已经用完');
    return this.leftToday > 0;
  }
}

registerClasses({ ShopBJXPView });
