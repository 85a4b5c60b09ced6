import { registerClasses } from '#core/classes';

export class CommodityShopConfHelp {
  /** A shop has products to sell. */
  static getIsShow(): boolean {
    return false;
  }

  /** This one has. */
  static getIsShowBtn(_businessId: number): boolean {
    return false;
  }
}

registerClasses({ CommodityShopConfHelp });
