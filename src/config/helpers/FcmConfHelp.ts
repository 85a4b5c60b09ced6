import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { FcmConf } from '../rows/role.ts';

export class FcmConfHelp {
  static getConf(): FcmConf {
    return table('FcmConf');
  }
}

registerClasses({ FcmConfHelp });
