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
  name: string;
}
