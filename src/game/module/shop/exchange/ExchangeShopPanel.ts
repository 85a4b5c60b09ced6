import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { eStoreType } from '#config/rows/shop';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import { EMPTY, type Place, SEASON } from './ExchangeList.ts';

const IN_A_ROW = 3;

export interface ExchangeShopPanel extends Parts<'ExchangeShopPanelSkin'> {}

/** The shelves of one of the exchange's shops. */
export class ExchangeShopPanel extends BaseUxComponent {
  /** The skin says which: an `eStoreType`. */
  store = 0;

  constructor() {
    super();
    this.skinName = 'ExchangeShopPanelSkin';
  }

  open(): void {
    const goods: Place[] = ShopGoodsConfHelp.getShopGoodsConfByItemType(this.store);
    const places = this.store === eStoreType.ARENA ? [SEASON, ...goods] : [...goods];
    while (places.length % IN_A_ROW) places.push(EMPTY);
    UxUtils.delaySetList(this.list, places);
  }
}
