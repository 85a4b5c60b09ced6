declare module '#config/ConfigUtil' {
  interface Tables {
    /** [way id] */
    WayViewConf: Record<number, WayViewConf>;
  }
}

/** One way to get or to use things: a place to jump to. */
export interface WayViewConf {
  /** Empty: the name of the system, or the title of the window. */
  name?: string;
  /** The system that the way leads to, a `SystemInfo`; 0 or missing for a plain window. */
  sysId?: number;
  /** The window, a key of `ViewConf`. */
  view?: string;
  /** What the system or window is opened with. */
  param?: unknown[];
  /** The season in which the way is open. */
  activityId?: number;
  /** It takes real money. */
  isRecharge?: number;
}
