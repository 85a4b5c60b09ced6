import { GoodsRow } from './GoodsRow.ts';

/** A small crate with goods. */
export class ShopOrdinaryList extends GoodsRow {
  constructor() {
    super();
    this.skinName = 'ShopOrdinaryListSkin';
  }

  protected override dataChanged(): void {
    if (this._data) this.showGoods(this._data);
  }

  protected override onClick(): void {
    if (this._data) this.offer(this._data);
  }
}
