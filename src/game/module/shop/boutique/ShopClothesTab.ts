import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';

export interface ShopClothesTab extends Parts<'ShopClothesTabSkin'> {}

/** A kind of clothes, with the number of its picture. */
export class ShopClothesTab extends BaseItemRender<{ label: string; picture: number }> {
  constructor() {
    super();
    this.skinName = 'ShopClothesTabSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.name = `tab_${this.itemIndex}`;
    this.imgKind.source = `assets/ui/clothes/dressType/dress_type_${this._data?.picture}.png`;
  }
}
