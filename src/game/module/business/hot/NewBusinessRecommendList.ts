import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp, type ProductEntry } from '#config/helpers/BusinessConfHelp';
import type { Parts } from '#engine';

/** A made product, as far as its promotion goes. */
export interface PromotableProduct {
  data: ProductEntry;
  proPosHotBuff: number;
  /** It stands in the window. */
  isLogo: boolean;
  /** It is of the type that the public likes. */
  isRecommend: boolean;
  analyseStatus: number;
}

export interface NewBusinessRecommendList extends Parts<'NewBusinessRecommendListSkin'> {}

/** A product that can be promoted. Whether the public likes it shows in the window, or after the analysis. */
export class NewBusinessRecommendList extends BaseItemRender<PromotableProduct> {
  constructor() {
    super();
    this.skinName = 'NewBusinessRecommendListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const { data, proPosHotBuff, isLogo, isRecommend, analyseStatus } = this._data!;
    this.name = `item_${data.productId}`;
    this.imgIcon.source = `product_${BusinessConfHelp.getBusinessProductConf(data.productId)!.icon}_png`;
    this.imgLogo.visible = isLogo;
    this.grpHot.visible = isRecommend && (isLogo || analyseStatus > 0);
    this.labHot.text = `${proPosHotBuff}%`;
  }
}
