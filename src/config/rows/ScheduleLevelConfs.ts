declare module '#config/ConfigUtil' {
  interface Tables {
    /** [theme][level] */
    ScheduleLevelConf: Record<number, Record<number, ScheduleLevelConf>>;
    /** [theme][row] */
    ScheduleExpConf: Record<number, Record<number, ScheduleExpConf>>;
  }
}

/** How far her trips have brought her in a theme. */
export interface ScheduleLevelConf {
  type: number;
  level: number;
  /** What it takes to the next level; nothing at the last. */
  upgradeExp?: number;
  /** The percents by which it raises clothes: of the level, and of the last milestone. */
  clothesBuff: number;
  extraBuff: number;
}

/** How long a trip may take, and what it brings then. */
export interface ScheduleExpConf {
  type: number;
  /** So many trips of the theme have to be open. */
  num: number;
  time: number;
  exp: number;
}
