import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [clothes id] */
    MakeClothesConf: Record<number, MakeClothesConf>;
    /** [suit id] */
    SuitDrawingConf: Record<number, SuitDrawingConf>;
  }
}

/** How a piece is made. */
export interface MakeClothesConf {
  clothesId: number;
  /** The pieces that go into it. */
  costs: [clothesId: number, count: number][];
  /** What else it costs; the first is shown. */
  otherCosts: Award[];
  /** Its place among those of the suit. */
  index: number;
  /** Where its drawing comes from: 1 a section of the story, 2 a bond. */
  getType: number;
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
