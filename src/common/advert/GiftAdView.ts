/*
 * Puts a gift slot into the coupon dialog; a tap on it opens the item's tips.
 */
import type { Award } from '#config/rows/award';
import { registerClasses } from '#core/classes';
import type { SlotItem } from '../widgets/slots/SlotItem.ts';
import { AdCouponBaseView } from './AdCouponBaseView.ts';

/** Shows the one thing that an advert or a coupon brings: `showGift`. */
export class GiftAdView extends AdCouponBaseView {
  protected override initSkin(): void {
    this.skinName = 'ShopBJXPSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.slot, () => this.slot.popupItemTips());
  }

  protected get slot(): SlotItem {
    // `initUI` already needs the slot, so a subclass with another skin must keep a part of this
    // name.
    return this.part<SlotItem>('slotGift')!;
  }

  /**
   * The words depend on whether coupons are the only way; no gift becomes null.
   */
  showGift(gift: Award | undefined): void {
    this.setDis(this.isVoucher ? '使用1张观影券兑换获得' : '观看视频可免费获得');
    this.slot.data = gift ?? null;
  }
}

registerClasses({ GiftAdView });
