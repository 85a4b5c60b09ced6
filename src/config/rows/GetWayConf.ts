declare module '#config/ConfigUtil' {
  interface Tables {
    /** [get-way id] */
    GetWayConf: Record<number, GetWayConf>;
  }
}

/** Where something can be got. */
export interface GetWayConf {
  /** `WayViewConf` ids. */
  getway: number[];
}
