import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { GuestItemConf } from '../rows/guest.ts';

export class GuestItemConfHelp {
  static getGuestItemConf(id: number): GuestItemConf | undefined {
    return table('GuestItemConf')[id];
  }
}

registerClasses({ GuestItemConfHelp });
