import { ItemDataFactory } from '#config/ItemData';
import type { ShopGoodsConf } from '#config/rows/shop';
import { App } from '#core/App';
import { RES_DIR_EXCHANGE_ICON } from '#core/res/directories';
import type { Parts } from '#engine';
import { GoodsRow } from './GoodsRow.ts';

/** In the place of goods: the way to the suits of the arena's season, and nothing. */
export const SEASON = 'season';
export const EMPTY = 'empty';
export type Place = ShopGoodsConf | typeof SEASON | typeof EMPTY;

const IN_A_ROW = 3;

export interface ExchangeList extends Parts<'ExchangeListSkin'> {}

/** A place on a shelf of the exchange. */
export class ExchangeList extends GoodsRow<Place> {
  constructor() {
    super();
    this.skinName = 'ExchangeListSkin';
  }

  protected override dataChanged(): void {
    const place = this._data;
    this.imgShelf.source = `assets/ui/places/exchange/shelf_${this.itemIndex % IN_A_ROW}.png`;
    this.container.visible = place !== EMPTY;
    // The shelves' sides take some room from the outer places.
    this.container.horizontalCenter = 5 * (1 - (this.itemIndex % IN_A_ROW));
    this.grpMoney.visible = this.slotItem.visible = place !== SEASON;
    this.grpGoto.visible = this.grpSeason.visible = place === SEASON;
    if (place === SEASON) this.showSeason();
    else if (place && place !== EMPTY) this.showGoods(place);
  }

  private showSeason(): void {
    const season = App.getModel('ArenaModel').getArenaInfo()?.base?.seasonId || 1;
    this.imgSeason.source = `${RES_DIR_EXCHANGE_ICON}image_tz_${season}.png`;
    this.eNameLabel.text = '天梯专属套装';
  }

  protected override onClick(): void {
    const place = this._data;
    if (!place || place === EMPTY) return;
    if (place === SEASON) App.ViewMgr.open(App.ViewConf.ArenaShopView);
    else this.offer(place, String(ItemDataFactory.getItemDataBySerData(place.goods[0]!).getShowNum()));
  }
}
