import { registerClasses } from '#core/classes';

export class ClothingDecomposeConfHelp {
  /** Enough clothes can be taken apart. */
  static getAllRed(): boolean {
    return false;
  }
}

registerClasses({ ClothingDecomposeConfHelp });
