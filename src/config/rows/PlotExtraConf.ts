declare module '#config/ConfigUtil' {
  interface Tables {
    /** [side story id] */
    PlotExtraConf: Record<number, PlotExtraConf>;
  }
}

/** A side story, which opens behind a section of the story. */
export interface PlotExtraConf {
  /** They are told in the order of these numbers. */
  id: number;
  sectionId: number;
}
