import { registerClasses } from '#core/classes';

export class DayTaskConfHelp {
  /** The voucher can be used. */
  static getVoucherRed(): boolean {
    return false;
  }
}

registerClasses({ DayTaskConfHelp });
