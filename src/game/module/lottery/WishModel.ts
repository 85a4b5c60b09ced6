import { WishEvents } from '#common/events/WishEvents';
import type { SLotteryDo, SWishInfo, SWishPoolInfo } from '#proto/gen/lottery';

declare module '#core/App' {
  interface Models {
    WishModel: WishModel;
  }
}

/** The player's wishes: how many are free today, which pools are open, and what the last one has brought. */
export class WishModel extends WishEvents {
  /** The page that the window showed last. */
  preOpenIdx = 0;
  /** By pool, which of its two pictures was in front. */
  readonly openIdxAndBg = new Map<number, number>();
  /** She no longer wants to be asked before a wish takes tokens. */
  isTrusted = false;

  private wishInfo: Partial<SWishInfo> = { adFreeUsed: 0 };
  private lotteryInfo: SLotteryDo | undefined;
  private wishPoolInfo: SWishPoolInfo | undefined;

  updateInfo(info: SWishInfo): void {
    this.wishInfo = info;
    this.dispatch(WishModel.ON_WISH_INFO_CHANGED);
  }

  onLotteryDo(drawn: SLotteryDo): void {
    this.lotteryInfo = drawn;
    this.dispatch(WishModel.ON_LOTTERY_DO);
  }

  onSWishPoolInfo(pools: SWishPoolInfo): void {
    this.wishPoolInfo = pools;
    this.dispatch(WishModel.ON_WISH_POOL_CHANGE);
  }

  /** How many of today's free wishes she has made. */
  getInfo(): Partial<SWishInfo> {
    return this.wishInfo;
  }

  getLotteryInfo(): SLotteryDo | undefined {
    return this.lotteryInfo;
  }

  getWishPoolInfo(): SWishPoolInfo | undefined {
    return this.wishPoolInfo;
  }
}
