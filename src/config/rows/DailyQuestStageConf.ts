import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [stage, from 1] */
    DailyQuestStageConf: Record<number, DailyQuestStageConf>;
  }
}

/** A chest of the day. */
export interface DailyQuestStageConf {
  stage: number;
  /** The points that it takes. */
  activityExp: number;
  award: Award[];
}
