import { GiftAdView } from '#common/advert/GiftAdView';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import type { ShopGoodsConf } from '#config/rows/shop';
import type { Image, Label } from '#engine';

/** Offers a drawing for an advert or a coupon. Whoever opens it is called back: with true when she has taken it. */
export class CommodityShopSPXP extends GiftAdView {
  setAdInfo({ goods: [drawing] }: ShopGoodsConf, title: string): void {
    this.setTitle(title);
    this.showGift(drawing);
    const product = CommodityShopConfHelp.getProduct(drawing!.id);
    this.slot.part<Image>('imgIcon')!.source = `product_${product?.icon}_png`;
    this.slot.part<Label>('labName')!.text = product?.name ?? '';
    this.slot.isShowCount(false);
    this.labItemCount.visible = false;
  }

  protected override onTaken(): void {
    const { closeCb } = this;
    this.closeCb = null;
    closeCb?.exep([true]);
    super.onTaken();
  }
}
