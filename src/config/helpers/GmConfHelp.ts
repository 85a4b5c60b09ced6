import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { GmSubConf } from '../rows/gm.ts';

export class GmConfHelp {
  /** The commands of a tab of the console, by the tab's position. */
  static getSubCommondListByType(group: number): GmSubConf[] {
    return Object.values(table('GmSubConf') ?? {}).filter(row => row.id === group);
  }
}

registerClasses({ GmConfHelp });
