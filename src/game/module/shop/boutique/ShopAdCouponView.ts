import { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { countOwned } from './purchases.ts';

/** A garment for an advert, or for a coupon. */
export class ShopAdCouponView extends AdCouponBaseView {
  protected override initSkin(): void {
    this.skinName = 'ShopADCouponSkin';
  }

  setClothId(garment: ClosetConf): void {
    this.setTitle(App._T.find('TITLE33'));
    this.setItemCount(`(当前已拥有${countOwned(garment)})`);
  }
}
