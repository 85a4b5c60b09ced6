declare module '#config/ConfigUtil' {
  interface Tables {
    /** [item id] The diamond stands at 1. */
    FastShopGoodsConf: Record<number, FastShopGoodsConf>;
  }
}

/** The goods of the quick-buy store that hold an item. */
export interface FastShopGoodsConf {
  id: number;
}
