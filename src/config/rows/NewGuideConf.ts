declare module '#config/ConfigUtil' {
  interface Tables {
    /** [guide id][trigger type] */
    NewGuideConf: Record<number, Record<number, NewGuideConf>>;
  }
}

/** A tutorial. */
export interface NewGuideConf {
  id: number;
  /** What starts it. */
  type: number;
  /** Which of these: a number, or from and to. */
  target: number | [number, number];
  maxStep: number;
  /** The step after which it counts as done: 0 from the start, the last one never. */
  importantStep: number;
  /** It is never skipped, even when it is stuck. */
  forbidSkip?: number;
}
