declare module '#config/ConfigUtil' {
  interface Tables {
    /** [use-way id] */
    UseWayConf: Record<number, UseWayConf>;
  }
}

/** What something is good for. */
export interface UseWayConf {
  /** `WayViewConf` ids. */
  useWay: number[];
}
