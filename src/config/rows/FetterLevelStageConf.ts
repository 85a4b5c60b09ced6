declare module '#config/ConfigUtil' {
  interface Tables {
    FetterLevelStageConf: FetterLevelStageConf[];
  }
}

/** How close they are: characters speak differently in each stage. */
export interface FetterLevelStageConf {
  levels: [from: number, to: number];
  stage: number;
}
