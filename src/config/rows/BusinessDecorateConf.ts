declare module '#config/ConfigUtil' {
  interface Tables {
    /** [decoration id: shop id * 100 + stage] */
    BusinessDecorateConf: Record<number, BusinessDecorateConf>;
  }
}

/** A stage of a shop, and its look. */
export interface BusinessDecorateConf {
  id: number;
  businessId: number;
  /** At this level the shop has to be renovated before it can grow on; 0 sets no limit. */
  level: number;
  /** "阶段" and its number. */
  name: string;
  /** How long the renovation that ends it takes, in seconds. */
  time: number;
  /** What the look adds to the gold that the shop earns. */
  goldPT?: number;
  productMaxLevel: number;
  /** The places for promoted products that it opens. */
  proPos: number[];
  /** What a product of the hot type earns on such a place, in percent. */
  proPosHotBuff?: number;
  /** How large its picture is shown, in windows and in rows. */
  scaleXY: [x: number, y: number];
  iconScaleXY: [x: number, y: number];
}
