import { registerClasses } from '#core/classes';

export class FetterConfHelp {
  /** Somebody waits for the player. */
  static getAllRed(): boolean {
    return false;
  }
}

registerClasses({ FetterConfHelp });
