declare module '#config/ConfigUtil' {
  interface Tables {
    WishBgIconConf: Record<number, WishBgIconConf>;
  }
}

/** Backgrounds of the standing wish pool. */
export interface WishBgIconConf {
  /** A picture's resource. */
  icon: string;
}
