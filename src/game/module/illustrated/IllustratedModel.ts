import { IllustratedEvents } from '#common/events/IllustratedEvents';
import type { IllustrationSuit } from '#proto/gen/closet';

declare module '#core/App' {
  interface Models {
    IllustratedModel: IllustratedModel;
  }
}

/** The handbook of the player's clothes. */
export class IllustratedModel extends IllustratedEvents {
  getISuit(_suitId: number): IllustrationSuit | undefined {
    return undefined;
  }

  /** By quality (1) or by attribute (2). */
  getLevelData(_kind: 1 | 2, _key: number): { level: number; exp: number } | undefined {
    return undefined;
  }

  /** The player has got another piece of the suit: its reward may wait. */
  updataLevelRed(_suitId: number): void {}
}
