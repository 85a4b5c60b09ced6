declare module '#config/ConfigUtil' {
  interface Tables {
    /** [chapter id] From 1, without gaps. */
    PlotChapterConf: Record<number, PlotChapterConf>;
  }
}

/** A chapter of the story. */
export interface PlotChapterConf {
  id: number;
  name: string;
  /** The resource of its background. */
  icon: string;
  /** The goal that opens it, a `TaskConfig` id; 0 for none. */
  taskId: number;
  /** The suit that it lets her make. */
  suitId: number;
}
