import { registerClasses } from '#core/classes';

export class TimeLimitGiftConfHelp {
  /** The player has not seen all gifts yet. */
  static getIsRed(): boolean {
    return false;
  }
}

registerClasses({ TimeLimitGiftConfHelp });
