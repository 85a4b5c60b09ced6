import { registerClasses } from '#core/classes';

export class GuardHeartConfHelp {
  /** A card can be raised, or a reward waits. */
  static getisAllRed(): boolean {
    return false;
  }
}

registerClasses({ GuardHeartConfHelp });
