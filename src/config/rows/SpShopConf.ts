declare module '#config/ConfigUtil' {
  interface Tables {
    /** [supply id] */
    SpShopConf: Record<number, SpShopConf>;
  }
}

/** A free supply of the special shop. */
export interface SpShopConf {
  id: number;
  /** How often a day. */
  max: number;
  tips: string;
}
