import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { HeadFrameConf } from '../rows/role.ts';

export class HeadFrameConfHelp {
  static getConf(id: number): HeadFrameConf | undefined {
    return table('HeadFrameConf')[id];
  }

  static getDataList(): HeadFrameConf[] {
    return Object.values(table('HeadFrameConf'));
  }
}

registerClasses({ HeadFrameConfHelp });
