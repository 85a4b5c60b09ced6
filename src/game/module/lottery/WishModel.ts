import { WishEvents } from '#common/events/WishEvents';
import type { SWishInfo } from '#proto/gen/lottery';

declare module '#core/App' {
  interface Models {
    WishModel: WishModel;
  }
}

/** The player's wishes. */
export class WishModel extends WishEvents {
  /** How many of today's free wishes she has made. */
  getInfo(): SWishInfo | undefined {
    return undefined;
  }
}
