import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [row id] */
    PlotSectionAwardConf: Record<number, PlotSectionAwardConf>;
  }
}

/** What the chapter gives besides, to whoever has passed a section. */
export interface PlotSectionAwardConf {
  id: number;
  sectionId: number;
  awards: Award[];
}
