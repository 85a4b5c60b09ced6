import type { SpShopConf } from '#config/rows/SpShopConf';
import { BaseModel } from '#core/ctrl/BaseModel';

declare module '#core/App' {
  interface Models {
    ShopModel: ShopModel;
  }
}

/** The special shop, with its free supplies. */
export class ShopModel extends BaseModel {
  getSpShopList(): readonly SpShopConf[] {
    return [];
  }

  /** How often a supply has been taken today. */
  getSpBought(_id: number): number {
    return 0;
  }

  /** By how much the special shop multiplies the incomes of the others. */
  getShopSpBuff(): number {
    return 1;
  }
}
