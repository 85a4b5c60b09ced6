import { registerClasses } from '#core/classes';

export class ClothesMakeConfHelp {
  /** Something can be made. */
  static getSuitMakeAllRed(): boolean {
    return false;
  }
}

registerClasses({ ClothesMakeConfHelp });
