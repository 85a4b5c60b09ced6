import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { ItemGiftConf } from '../rows/item.ts';

export class GiftItemConfHelp {
  /** Undefined for an item that is no gift. */
  static getGiftItemConf(itemId: number): ItemGiftConf | undefined {
    return table('ItemGiftConf')[itemId];
  }
}

registerClasses({ GiftItemConfHelp });
