import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Award } from '#config/rows/award';
import type { Parts } from '#engine';

export interface MonthCardItemList extends Parts<'MonthCardItemListSkin'> {}

/** Something that a privilege card brings each day. */
export class MonthCardItemList extends BaseItemRender<Award> {
  constructor() {
    super();
    this.skinName = 'MonthCardItemListSkin';
  }

  protected override dataChanged(): void {
    this.slot.data = this._data;
  }

  protected override onClick(): void {
    this.slot.popupItemTips();
  }
}
