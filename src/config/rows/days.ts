import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [award set][day, from 1] */
    BeginnerLoginConf: Record<number, Record<number, BeginnerLoginConf>>;
    /** [task id] */
    BeginnerQuestGroupConf: Record<number, BeginnerQuestGroupConf>;
    /** [stage, from 1] */
    BeginnerQuestStageConf: Record<number, BeginnerQuestStageConf>;
    BeginnerQuestCommConf: BeginnerQuestCommConf;
    /** [stage, from 1] */
    DailyQuestStageConf: Record<number, DailyQuestStageConf>;
    /** [voucher id, from 1] */
    VoucherConf: Record<number, VoucherConf>;
  }
}

/** What a new player gets for coming on one of her first days. */
export interface BeginnerLoginConf {
  awardSetId: number;
  dayCnt: number;
  awards: Award[];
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

/** A chest of the day. */
export interface DailyQuestStageConf {
  stage: number;
  /** The points that it takes. */
  activityExp: number;
  award: Award[];
}

/** Advert coupons for the points of the day. */
export interface VoucherConf {
  id: number;
  exp: number;
  voucherNum: number;
}
