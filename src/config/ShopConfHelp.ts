import { registerClasses } from '#core/classes';

export class ShopConfHelp {
  /** What the next supply in this place of the special shop brings. */
  static getSpShopCount(_index: number): number {
    return 0;
  }
}

registerClasses({ ShopConfHelp });
