import { GiftOpenMiniGameEvents } from '#common/events/GiftOpenMiniGameEvents';
import type { SInfo } from '#proto/gen/giftgame';

declare module '#core/App' {
  interface Models {
    GiftOpenMiniGameModel: GiftOpenMiniGameModel;
  }
}

/** The game with the wrapped gifts. */
export class GiftOpenMiniGameModel extends GiftOpenMiniGameEvents {
  gameInfo: SInfo | null = null;
}
