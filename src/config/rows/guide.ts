declare module '#config/ConfigUtil' {
  interface Tables {
    /** [guide id][trigger type] */
    NewGuideConf: Record<number, Record<number, NewGuideConf>>;
    /** [guide id][step] */
    NewGuideInfoConf: Record<number, Record<number, NewGuideInfoConf>>;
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

/** Where something stands: its corner of the screen, the way from there, its size. */
export type GuideArea = [anchor: number, dx: number, dy: number, width: number, height: number];

interface Component {
  /** A window of `ViewConf` and the name of something in it. */
  view: string;
  comName: string;
}

/** One step of a tutorial. */
export interface NewGuideInfoConf {
  step: number;
  /** What it waits for: 1 a tap, 2 a long press, 3 scrolling. */
  operationType: number;
  /** How it listens, 1 to 6. */
  stepType: number;
  /** Seconds after which it ends by itself. */
  timeOut?: number;
  /** The hole in the dark. */
  useMark?: GuideArea;
  /** The only place that takes touches. */
  area?: GuideArea;
  comInfo?: Component & { bindScrollerName?: string; holdOn?: number; delayTime?: number };
  /** The hand. */
  useArrow?: { bindInfo?: Component; offset?: { x: number; y: number }; guideArea?: GuideArea };
  /** The ring of light. */
  useLightGuide?: {
    bindInfo?: Component;
    offset?: { x: number; y: number };
    guideArea?: GuideArea;
    delayTime?: number;
    scale?: number;
  };
  /** The adviser, and what she says. */
  useNpc?: { guideArea?: GuideArea; bfollowArrow?: number };
  des?: string;
}
