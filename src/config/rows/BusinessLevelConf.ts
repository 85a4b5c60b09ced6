declare module '#config/ConfigUtil' {
  interface Tables {
    /** [shop id][level] */
    BusinessLevelConf: Record<number, Record<number, BusinessLevelConf>>;
  }
}

export interface BusinessLevelConf {
  /** The gold that the next level costs. */
  nextCost: number;
  /** Earned `intervalSec` times an hour. */
  gold: number;
  intervalSec: number;
}
