import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [suit id] */
    SuitDrawingConf: Record<number, SuitDrawingConf>;
  }
}

/** The drawing of a suit. */
export interface SuitDrawingConf {
  suitId: number;
  /** 1, 2 or 3: each has its tab. */
  type: number;
  /** Its place in the tab. */
  index: number;
  /** Tells where to get it. */
  unlock: string;
  /** For all pieces made. */
  awards: Award[];
}
