import { registerClasses } from '#core/classes';

export class CommodityShopConfHelp {
  /** A shop has products to sell. */
  static getIsShow(): boolean {
    return false;
  }
}

registerClasses({ CommodityShopConfHelp });
