import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { PassConf } from '../rows/PassConf.ts';

export class PassCheckConfHelp {
  static getPassConf(passId: number): PassConf | undefined {
    return table('PassConf')?.[passId];
  }
}

registerClasses({ PassCheckConfHelp });
