declare module '#config/ConfigUtil' {
  interface Tables {
    /** [get-way id] */
    GetWayConf: Record<number, GetWayConf>;
    /** [use-way id] */
    UseWayConf: Record<number, UseWayConf>;
    WayLineConfs: Record<number, WayLineConfs>;
    /** [way id] */
    WayViewConf: Record<number, WayViewConf>;
  }
}

/** Where something can be got. */
export interface GetWayConf {
  /** `WayViewConf` ids. */
  getway: number[];
}

/** What something is good for. */
export interface UseWayConf {
  /** `WayViewConf` ids. */
  useWay: number[];
}

/** A way through the city. */
export interface WayLineConfs {
  line: number;
  /** 1 cars, 2 ships. */
  type: number;
  /** In the city's own pixels; `waitTime` is a stop in milliseconds. */
  pointList: { x: number; y: number; waitTime?: number }[];
  /** `SceneObjectConf` ids. */
  objIdList: number[];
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
