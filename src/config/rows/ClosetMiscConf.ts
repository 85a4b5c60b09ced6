declare module '#config/ConfigUtil' {
  interface Tables {
    ClosetMiscConf: ClosetMiscConf;
  }
}

/** Settings of the closet. */
export interface ClosetMiscConf {
  /** Closet ids of the starting outfit: worn where an outfit is empty, never announced as new. */
  defaultSuit: number[];
  /** So many copies to spare of one quality call for salvaging. */
  decomposeNum: number;
  /** The items that salvaging shows while nothing is chosen, by quality - 1. */
  decomposeIds: number[];
}
