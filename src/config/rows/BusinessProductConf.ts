import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [product id] */
    BusinessProductConf: Record<number, BusinessProductConf>;
    /** [product id][level] */
    BusinessProductLevelConf: Record<number, Record<number, BusinessProductLevelConf>>;
    /** [type] */
    BusinessProductTypeConf: Record<number, { name: string }>;
  }
}

/** Something that a shop sells, once it has been developed. */
export interface BusinessProductConf {
  productId: number;
  businessId: number;
  /** The public likes one type at a time. */
  typeId: number;
  /** What it belongs to, in a word. */
  type: string;
  name: string;
  icon: string;
  /** The drawing that it is made from, if it needs one: then the shop's level doesn't matter. */
  makeCost?: Award[];
  makeLevel: number;
  /** From this level on the shop lists it. */
  predictLevel: number;
  /** Seconds. */
  makeTime: number;
  /** Its descriptions, which it gets with its levels. */
  [description: `des${number}`]: string;
}

export interface BusinessProductLevelConf {
  /** Heart coins an hour. */
  starCoinPT: number;
  /** Seconds to the next level. */
  upgradeTime: number;
}
