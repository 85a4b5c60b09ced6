declare module '#config/ConfigUtil' {
  interface Tables {
    FetterCommConf: FetterCommConf;
  }
}

export interface FetterCommConf {
  /** How often a day a touch brings points, and how many. */
  touchMax: number;
  touchGet: number;
}
