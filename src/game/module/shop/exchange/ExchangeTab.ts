import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';

export interface ExchangeTab extends Parts<'ExchangeTabSkin'> {}

/** The plate of a shop, with its coin. */
export class ExchangeTab extends BaseItemRender<{ label: string; coin: string }> {
  constructor() {
    super();
    this.skinName = 'ExchangeTabSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.imgCoin.source = `assets/icon/item/${this._data?.coin}.png`;
  }
}
