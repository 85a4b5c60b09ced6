import { registerClasses } from '#core/classes';

export class IllustratedConfHelp {
  /** A reward of the handbook waits. */
  static getSuitAllRedPoint(): boolean {
    return false;
  }
}

registerClasses({ IllustratedConfHelp });
