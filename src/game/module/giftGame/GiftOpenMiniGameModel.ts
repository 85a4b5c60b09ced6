import { GiftOpenMiniGameEvents } from '#common/events/GiftOpenMiniGameEvents';

declare module '#core/App' {
  interface Models {
    GiftOpenMiniGameModel: GiftOpenMiniGameModel;
  }
}

/** The game with the wrapped gifts. */
export class GiftOpenMiniGameModel extends GiftOpenMiniGameEvents {}
