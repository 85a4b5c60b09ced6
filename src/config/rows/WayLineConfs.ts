declare module '#config/ConfigUtil' {
  interface Tables {
    WayLineConfs: Record<number, WayLineConfs>;
  }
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
