declare module '#config/ConfigUtil' {
  interface Tables {
    WishBgIconConf: Record<number, WishBgIconConf>;
    WishCommConf: WishCommConf;
    /** [pool id] The standing one is 1. */
    WishPoolConf: Record<number, WishPoolConf>;
    /** [library id][item id] */
    WishRewardLibConf: Record<number, Record<number, WishRewardLibConf>>;
  }
}

/** Backgrounds of the standing wish pool. */
export interface WishBgIconConf {
  /** A picture's resource. */
  icon: string;
}

/** Settings of the wishes. */
export interface WishCommConf {
  /** The item that a wish costs. */
  tokenItemId: number;
  /** Free wishes a day, and wishes for an advert. */
  freeWishCount: number;
  freeADWishCount: number;
  /** Milliseconds after which the background changes. */
  bgIconTabTime: number;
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

/** What a wish may bring. */
export interface WishRewardLibConf {
  goods: { type: number; id: number };
  /** 0 for an ordinary one; treasures are shown in the order of this number. */
  treasure: number;
}
