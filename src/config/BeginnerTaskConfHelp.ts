import { registerClasses } from '#core/classes';

export class BeginnerTaskConfHelp {
  /** How long they go on, in milliseconds. */
  static getTaskTime(): number {
    return 0;
  }

  /** A reward waits. */
  static getQuestAllRed(): boolean {
    return false;
  }
}

registerClasses({ BeginnerTaskConfHelp });
