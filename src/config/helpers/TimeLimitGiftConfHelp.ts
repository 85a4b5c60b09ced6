import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { DateUtils } from '#core/time/DateUtils';
import { table } from '../ConfigUtil.ts';
import type { TimeLimitGiftConf } from '../rows/welfare.ts';

export class TimeLimitGiftConfHelp {
  static getTimeLimitGiftConf(giftId: number): TimeLimitGiftConf | undefined {
    return table('TimeLimitGiftConf')?.[giftId];
  }

  /** The player has not seen all gifts yet. One that has ended meanwhile can't call her any more. */
  static getIsRed(): boolean {
    const { id, endTime } = App.getModel('SettingModel')?.getTimeLimitGiftRedTime() ?? {};
    return Boolean(id) && TimeLimitGiftConfHelp.isActive(endTime);
  }

  /** Gifts without an end are there until they are bought. */
  static isActive(endTime = 0): boolean {
    return !endTime || DateUtils.formatClientTime(endTime) > App.GameLogic.serverTime;
  }
}

registerClasses({ TimeLimitGiftConfHelp });
