import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemData } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import type { Parts } from '#engine';

export interface NewBusinessItemGetList extends Parts<'NewBusinessItemGetListSkin'> {}

/** The drawing of a product. Its item has the product's id. */
export class NewBusinessItemGetList extends BaseItemRender<Award> {
  constructor() {
    super();
    this.skinName = 'NewBusinessItemGetListSkin';
    this.clickSound = true;
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const { itemConfig } = new ItemData(this._data);
    const product = BusinessConfHelp.getBusinessProductConf(itemConfig?.id ?? 0);
    this.imgIcon.source = ItemConfHelp.getItemIcon(itemConfig, this._data!.type);
    this.labName.text = product?.name ?? itemConfig?.name ?? '';
    this.labType.text = product ? `所属：${product.type}` : '';
  }

  protected override onClick(): void {
    const item = new ItemData(this._data);
    const { ViewMgr, ViewConf } = App;
    if (item.type === eItemType.CLOTHES) {
      ViewMgr.open(ViewConf.ClotheTipsView, [ClosetConfHelp.getClosetConf(item.id)]);
      return;
    }
    const middle = this.localToStage(this.width / 2, this.height / 2);
    ViewMgr.open(ViewConf.VirtualTips, [item, middle, 1, (this.height * this.scaleY) / 2 - 10]);
  }
}
