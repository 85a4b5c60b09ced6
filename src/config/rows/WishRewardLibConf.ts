declare module '#config/ConfigUtil' {
  interface Tables {
    /** [library id][item id] */
    WishRewardLibConf: Record<number, Record<number, WishRewardLibConf>>;
  }
}

/** What a wish may bring. */
export interface WishRewardLibConf {
  goods: { type: number; id: number };
  /** 0 for an ordinary one; treasures are shown in the order of this number. */
  treasure: number;
}
