declare module '#config/ConfigUtil' {
  interface Tables {
    StoreMiscConf: StoreMiscConf;
  }
}

/** Settings of the stores. */
export interface StoreMiscConf {
  /** The least that one unit of an income item yields, in gold coins and in star coins. */
  minGoldPt: number;
  minStarPt: number;
}
