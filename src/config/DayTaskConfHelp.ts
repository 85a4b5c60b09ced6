import { registerClasses } from '#core/classes';

export class DayTaskConfHelp {
  /** A chest of the day can be claimed. */
  static getIsRewardRed(): boolean {
    return false;
  }

  /** A chest or a task can be. */
  static getIsAllRedPoint(): boolean {
    return false;
  }

  /** The voucher can be used. */
  static getVoucherRed(): boolean {
    return false;
  }
}

registerClasses({ DayTaskConfHelp });
