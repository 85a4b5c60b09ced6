import { registerClasses } from '#core/classes';

export class ClothingDecomposeConfHelp {
  /** The player has more or fewer copies of a piece. */
  static updataClosetDecompose(_clothesId: number): void {}

  /** Enough clothes can be taken apart. */
  static getAllRed(): boolean {
    return false;
  }
}

registerClasses({ ClothingDecomposeConfHelp });
