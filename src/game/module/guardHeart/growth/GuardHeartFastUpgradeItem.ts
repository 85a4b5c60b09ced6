import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { GuardHeartItemConf } from '#config/rows/guardHeart';
import { App } from '#core/App';
import type { Parts } from '#engine';

/** So many pieces of something that raises cards. */
export interface Portion {
  item: GuardHeartItemConf;
  count: number;
}

export interface GuardHeartFastUpgradeItem extends Parts<'GuardHeartFastUpgradeItemSkin'> {}

export class GuardHeartFastUpgradeItem extends BaseItemRender<Portion> {
  constructor() {
    super();
    this.skinName = 'GuardHeartFastUpgradeItemSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { item, count } = this._data;
    this.imgIcon.source = ItemDataFactory.getItemData(item.id, eItemType.ITEM).iconPath;
    this.labCount.text = `${count}/${App.getModel('BagModel').getItemNum(item.id)}`;
    this.container.alpha = count ? 1 : 0.6;
  }
}
