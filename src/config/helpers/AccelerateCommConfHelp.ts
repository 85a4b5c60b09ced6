import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { AccelerateCommConf } from '../rows/accelerate.ts';

export class AccelerateCommConfHelp {
  static getAccelerateCommConf(): AccelerateCommConf {
    return table('AccelerateCommConf');
  }
}

registerClasses({ AccelerateCommConfHelp });
