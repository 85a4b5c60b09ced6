/*
 * Shows one award of a level: its slot, its name, and the player's own stock of that item. A tap
 * on the slot opens the item's tips.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ItemDataFactory } from '#config/ItemData';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import type { Parts } from '#engine';

export interface MatchTrialItemList extends Parts<'MatchTrialItemListSkin'> {}

/** What a level pays, and how much of it she has. */
export class MatchTrialItemList extends BaseItemRender<Award> {
  constructor() {
    super();
    this.skinName = 'MatchTrialItemListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.slot, () => this.slot.popupItemTips());
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    this.slot.data = this._data;
    // An item without a configuration row gets an empty name.
    this.labName.text = ItemDataFactory.getItemDataBySerData(this._data).itemConfig?.name ?? '';
    // This is the bag's count when the award is set, while the amount paid belongs to the slot's
    // data.
    this.labCount.text = `已拥有：${App.getModel('BagModel').getItemNum(this._data.id)}`;
  }
}
