import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [achievement id][stage, from 1] */
    AchieveStageConf: Record<number, Record<number, AchieveStageConf>>;
  }
}

/** One stage of an achievement. */
export interface AchieveStageConf {
  stage: number;
  /** Only the first one counts. */
  targetCounts: number[];
  awards: Award[];
}
