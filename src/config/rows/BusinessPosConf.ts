declare module '#config/ConfigUtil' {
  interface Tables {
    /** [decoration id, or shop id * 100 for a shop that isn't built] */
    BusinessPosConf: Record<number, BusinessPosConf>;
  }
}

/** Where a building stands on the map of the city: its left upper corner. */
export interface BusinessPosConf {
  pos: { x: number; y: number };
}
