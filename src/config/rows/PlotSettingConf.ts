declare module '#config/ConfigUtil' {
  interface Tables {
    PlotSettingConf: PlotSettingConf;
  }
}

export type StoryPoint = readonly [chapter: number, section: number];

/** What shows once the player has come past these points of the story. */
export interface PlotSettingConf {
  /** Advice for contests. */
  openTipsDress: StoryPoint;
  /** Whole suits when she dresses for one. */
  openAutoDress: StoryPoint;
  /** The speed of dialogues. */
  openSpeed: StoryPoint;
}
