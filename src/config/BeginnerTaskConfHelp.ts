import { registerClasses } from '#core/classes';

export class BeginnerTaskConfHelp {
  /** A reward waits. */
  static getQuestAllRed(): boolean {
    return false;
  }
}

registerClasses({ BeginnerTaskConfHelp });
