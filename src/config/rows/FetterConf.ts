import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [character id][level] From 1. */
    FetterConf: Record<number, Record<number, FetterConf>>;
  }
}

/** A level of the bond with a character. */
export interface FetterConf {
  manId: number;
  level: number;
  /** All points, counted from the beginning, with which the next level begins; 0 for the last level. */
  nextFetter: number;
  /** For reaching the level; the player claims them. */
  rewards: Award[];
}
