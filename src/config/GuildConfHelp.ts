import { registerClasses } from '#core/classes';

export class GuildConfHelp {
  /** Somebody wants to join, or something can be given or taken. */
  static getAllRed(): boolean {
    return false;
  }
}

registerClasses({ GuildConfHelp });
