import { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import type { DisplayObject } from '#engine';

/** More energy, or a higher cap for it, for an advert or a coupon. */
export class GiftGameAdCouponView extends AdCouponBaseView {
  protected override initSkin(): void {
    this.skinName = 'miniGameAdCouponViewSkin';
  }

  /** What there is to be had, and for the cap the line that says that it is for good. */
  override setDis(text: string, isForGood = false): void {
    this.setItemCount(text);
    const line = this.part<DisplayObject>('labDis2')!;
    line.visible = line.includeInLayout = isForGood;
  }
}
