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

export enum eGuideOperation {
  tap = 1,
  hold = 2,
  scroll = 3,
}

/** When a step is over. */
export enum eGuideStep {
  /** The player has tapped what it points at: the only thing that takes taps. */
  component = 1,
  /** She has tapped in its area. The game beneath hears nothing of it. */
  area = 2,
  /** The same, and the game hears it too. */
  areaAndGame = 3,
  /** Some time has passed. */
  pause = 4,
  /** At once: it closes a window, or all. */
  close = 5,
  /** The street shows her first shop. */
  firstShop = 6,
}

/** One step of a tutorial. */
export interface NewGuideInfoConf {
  step: number;
  /** What the player does. */
  operationType: eGuideOperation;
  stepType: eGuideStep;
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
