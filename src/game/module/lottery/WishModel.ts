import { WishEvents } from '#common/events/WishEvents';

declare module '#core/App' {
  interface Models {
    WishModel: WishModel;
  }
}

/** The player's wishes. */
export class WishModel extends WishEvents {}
