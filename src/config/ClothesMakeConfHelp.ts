import { registerClasses } from '#core/classes';
import { table } from './ConfigUtil.ts';
import type { MakeClothesConf } from './rows/MakeClothesConf.ts';
import type { SuitDrawingConf } from './rows/SuitDrawingConf.ts';

export class ClothesMakeConfHelp {
  /** Nothing for a piece that can't be made. */
  static getMakeClothesConf(clothesId: number): MakeClothesConf | undefined {
    return table('MakeClothesConf')?.[clothesId];
  }

  static getSuitDrawingConf(suitId: number): SuitDrawingConf | undefined {
    return table('SuitDrawingConf')?.[suitId];
  }

  /** The pieces that are made of this one. */
  static getStuffClosetList(_material: number): readonly number[] {
    return [];
  }

  /** What is needed for a piece has changed. */
  static updataMakeRed(_clothesId: number): void {}

  /** Something can be made. */
  static getSuitMakeAllRed(): boolean {
    return false;
  }
}

registerClasses({ ClothesMakeConfHelp });
