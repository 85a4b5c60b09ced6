import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';

export interface ItemLabel extends Parts<'ItemLabelSkin'> {}
/** A paragraph as a row. Empty ones keep their place. */
export class ItemLabel extends BaseItemRender<string> {
  constructor() {
    super();
    this.skinName = 'ItemLabelSkin';
  }

  protected override dataChanged(): void {
    this.labText.text = this._data || ' ';
  }
}
