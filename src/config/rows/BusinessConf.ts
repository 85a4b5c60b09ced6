declare module '#config/ConfigUtil' {
  interface Tables {
    /** [shop id] */
    BusinessConf: Record<number, BusinessConf>;
  }
}

/** A shop of the city. */
export interface BusinessConf {
  id: number;
  name: string;
  /** Names the pictures of its tab. */
  icon: string;
  /** Its place among the shops, which open one after the other. */
  unlockOrder: number;
  /** How far the shops before it must have come, in their order. Nothing or 0 asks for nothing. */
  preBusinessLevel: number[];
  /** Gold. */
  unlockCost: number;
  /** Seconds. */
  unlockTime: number;
  /** From this level on products can be promoted. */
  proPosOpenLevel: number;
  scoreUnlockLevel: number;
  /** From this level on it takes part in the shop of products. */
  CommodityShopUnlockLv: number;
  /** What is told of each of its products, and the product's level that each part asks for. */
  productDesName: string[];
  productDesLevel: number[];
  /** How large it is shown before it has a look, in windows and in rows. */
  scaleXY: [x: number, y: number];
  iconScaleXY: [x: number, y: number];
}
