import { TimeLimitGiftEvents } from '#common/events/TimeLimitGiftEvents';
import type { STimeLimitGift_Gift } from '#proto/gen/actor';

declare module '#core/App' {
  interface Models {
    TimeLimitGiftModel: TimeLimitGiftModel;
  }
}

/** Gifts that can be bought for some hours. */
export class TimeLimitGiftModel extends TimeLimitGiftEvents {
  getGifts(): readonly STimeLimitGift_Gift[] {
    return [];
  }

  /** When the first of them ends, in the server's seconds; 0 without any. */
  getEndTime(): number {
    return 0;
  }
}
