import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { RuleDesConf } from '../rows/rules.ts';

export class RuleDesConfHelp {
  static getConf(id: number): RuleDesConf {
    return table('RuleDesConf')[id]!;
  }
}

registerClasses({ RuleDesConfHelp });
