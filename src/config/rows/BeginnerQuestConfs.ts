import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [task id] */
    BeginnerQuestGroupConf: Record<number, BeginnerQuestGroupConf>;
    /** [stage, from 1] */
    BeginnerQuestStageConf: Record<number, BeginnerQuestStageConf>;
    BeginnerQuestCommConf: BeginnerQuestCommConf;
  }
}

/** The day from which a task of the first week can be done. */
export interface BeginnerQuestGroupConf {
  id: number;
  day: number;
}

/** A chest of the first week. The last one is the great prize. */
export interface BeginnerQuestStageConf {
  stage: number;
  activityExp: number;
  award: Award[];
}

export interface BeginnerQuestCommConf {
  /** Seconds that the tasks of the first week last. */
  duration: number;
}
