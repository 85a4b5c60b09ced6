/*
 * Draws one shop of the strip as a flap with its name, looked up by `businessId` whenever the row
 * gets other data. Without data or a config row the name is empty.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import type { Parts } from '#engine';
import type { Business } from '#proto/gen/business';

export interface CommodityShopCityList extends Parts<'CommodityShopCityListSkin'> {}

/** A flap of the canopy: one of her shops. */
export class CommodityShopCityList extends BaseItemRender<Business> {
  constructor() {
    super();
    this.skinName = 'CommodityShopCityListSkin';
    // A tap on the name then counts as one on the flap.
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.labName.text = BusinessConfHelp.getBusinessConf(this._data?.businessId ?? 0)?.name ?? '';
  }
}
