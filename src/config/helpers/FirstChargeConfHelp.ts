import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { FirstChargeConf } from '../rows/welfare.ts';

export class FirstChargeConfHelp {
  static getFirstChargeConf(confId: number): FirstChargeConf | undefined {
    return table('FirstChargeConf')?.[confId];
  }
}

registerClasses({ FirstChargeConfHelp });
