import { BaseController } from '#core/ctrl/BaseController';
import { BaseModel } from '#core/ctrl/BaseModel';

/** The pedlar keeps no books: what he has left follows from the shops and the bag, see `CommodityShopConfHelp`. */
export class CommodityShopModel extends BaseModel {}

export class CommodityShopCtrl extends BaseController<CommodityShopModel> {
  constructor() {
    super();
    new CommodityShopModel(this);
  }
}
