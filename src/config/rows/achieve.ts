import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [achievement id] */
    AchieveConf: Record<number, AchieveConf>;
    /** [achievement id][stage, from 1] */
    AchieveStageConf: Record<number, Record<number, AchieveStageConf>>;
  }
}

/** An achievement. */
export interface AchieveConf {
  id: number;
  title: string;
  /** "{0}" stands for the count to reach. */
  des: string;
  /** Only the first one counts. */
  targets: [target: number, relatedItem: number, count: number][];
  /** Of an achievement without stages. */
  awards: Award[];
  hasStage: 0 | 1;
  /** Its place in the list, where that isn't its id. */
  idx?: number;
}

/** One stage of an achievement. */
export interface AchieveStageConf {
  stage: number;
  /** Only the first one counts. */
  targetCounts: number[];
  awards: Award[];
}
