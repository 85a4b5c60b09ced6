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
  /** Its place among the shops, which open one after the other. */
  unlockOrder: number;
}
