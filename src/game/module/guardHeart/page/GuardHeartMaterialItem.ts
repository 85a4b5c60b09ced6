import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { GuardHeartItemConf } from '#config/rows/guardHeart';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';

export interface GuardHeartMaterialItem extends Parts<'GuardHeartMaterialItemSkin'> {}

/** Something that raises cards: how many the player has, what one gives and costs. A tap tells where there are more. */
export class GuardHeartMaterialItem extends BaseItemRender<GuardHeartItemConf> {
  constructor() {
    super();
    this.skinName = 'GuardHeartMaterialItemSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, exp, extra } = this._data;
    const item = ItemDataFactory.getItemData(id, eItemType.ITEM);
    this.imgIcon.source = item.iconPath;
    this.labName.text = item.itemConfig?.name ?? '';
    this.labCount.text = `${App.getModel('BagModel').getItemNum(id)}`;
    this.labExp.text = formatLang('经验值+{0}', exp);
    const [price] = extra ?? [];
    this.grpPrice.visible = Boolean(price);
    if (!price) return;
    this.imgPrice.source = ItemDataFactory.getItemData(price.id, price.type).iconPath;
    this.labPrice.text = `${price.count}`;
  }

  protected override onClick(): void {
    App.SoundMgr.playUIClick();
    App.ViewMgr.open(App.ViewConf.ItemTips, [this._data!.id, eItemType.ITEM, null, null, 1]);
  }
}
