declare module '#config/ConfigUtil' {
  interface Tables {
    /** [pool id] The standing one is 1. */
    WishPoolConf: Record<number, WishPoolConf>;
  }
}

/** A pool of wishes. */
export interface WishPoolConf {
  /** A `WishRewardLibConf` id. */
  rewardLibId: number;
  /** The numbers by which the server knows one wish, ten, and the free one. */
  indexs: { one: number; ten: number; free: number };
  /** When a weekly pool ends, "year-month-day hours:minutes:seconds". */
  endTime?: string;
  /** The suits of a weekly pool, and those of the next one. */
  herdSuit?: { id: number; bg: string }[];
  nextNotice?: number[];
}
