import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [clothes id] */
    MakeClothesConf: Record<number, MakeClothesConf>;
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
