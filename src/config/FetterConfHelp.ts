import { registerClasses } from '#core/classes';
import type { ItemRow } from './rows/ItemRow.ts';

export class FetterConfHelp {
  static getManConf(_manId: number): ItemRow | undefined {
    return undefined;
  }

  static getStoryRewardConf(_storyId: number): ItemRow | undefined {
    return undefined;
  }

  static getFetterChatConf(_chatId: number): ItemRow | undefined {
    return undefined;
  }

  /** The level of a bond that brings the drawing of a piece. */
  static getMakeClothesUnlockLevel(_clothesId: number): { manId: number; level: number } | undefined {
    return undefined;
  }

  /** Somebody waits for the player. */
  static getAllRed(): boolean {
    return false;
  }
}

registerClasses({ FetterConfHelp });
