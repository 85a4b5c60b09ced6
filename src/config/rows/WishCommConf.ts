declare module '#config/ConfigUtil' {
  interface Tables {
    WishCommConf: WishCommConf;
  }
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
