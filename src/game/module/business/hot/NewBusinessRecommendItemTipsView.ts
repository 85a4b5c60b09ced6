import { BusinessConfHelp, type ProductEntry } from '#config/helpers/BusinessConfHelp';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Image, Label, Parts } from '#engine';

/** What both windows of a promoted product say. */
function show(view: { imgIcon: Image; labName: Label; labShop: Label }, { productId }: ProductEntry): void {
  const { icon, name, businessId } = BusinessConfHelp.getBusinessProductConf(productId)!;
  view.imgIcon.source = `product_${icon}_png`;
  view.labName.text = name;
  view.labShop.text = App._T.find('BusinessRecommendTips3') + BusinessConfHelp.getBusinessConf(businessId)!.name;
}

export interface NewBusinessRecommendItemTipsView extends Parts<'NewBusinessRecommendItemTipsViewSkin'> {}

/** A product, and the way to it. No window leads here. */
export class NewBusinessRecommendItemTipsView extends BaseUxView {
  private product: ProductEntry | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessRecommendItemTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnAccess, this.showAccess);
  }

  override open(product: ProductEntry): void {
    super.open();
    this.product = product;
    show(this, product);
  }

  private showAccess(): void {
    App.ViewMgr.open(App.ViewConf.NewBusinessRecommendAccessTipsView, [this.product]);
    this.closeSelf();
  }
}

export interface NewBusinessRecommendAccessTipsView extends Parts<'NewBusinessRecommendAccessTipsViewSkin'> {}

/** Where the product comes from. A tap anywhere closes it. */
export class NewBusinessRecommendAccessTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessRecommendAccessTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.closeSelf);
  }

  override open(product: ProductEntry): void {
    super.open();
    show(this, product);
  }
}
