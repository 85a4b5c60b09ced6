import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { ScheduleMiscConf } from '../rows/ScheduleMiscConf.ts';

export class ScheduleConfHelp {
  static getScheduleMiscConf(): ScheduleMiscConf | null {
    return table('ScheduleMiscConf');
  }

  /** A trip has ended, or another can begin. */
  static getScheduleRed(): boolean {
    return false;
  }
}

registerClasses({ ScheduleConfHelp });
