import { registerClasses } from '#core/classes';

export class BeginnerLoginConfHelp {
  /** The seven days last, and rewards are left. */
  static getIsShow(): boolean {
    return false;
  }

  /** The day's reward waits. */
  static getLoginRed(): boolean {
    return false;
  }
}

registerClasses({ BeginnerLoginConfHelp });
