declare module '#config/ConfigUtil' {
  interface Tables {
    /** [quality][level] */
    QualityIllustrationConf: Record<number, Record<number, IllustrationLevelConf>>;
    /** [theme][level] */
    AttrIllustrationConf: Record<number, Record<number, IllustrationLevelConf>>;
  }
}

/** A level of the handbook. */
export interface IllustrationLevelConf {
  level: number;
  /** What it takes to the next level; 0 at the last. */
  exp: number;
  /** The percent by which it raises clothes. */
  buff: number;
}
