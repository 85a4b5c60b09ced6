import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [award set][day, from 1] */
    BeginnerLoginConf: Record<number, Record<number, BeginnerLoginConf>>;
  }
}

/** What a new player gets for coming on one of her first days. */
export interface BeginnerLoginConf {
  awardSetId: number;
  dayCnt: number;
  awards: Award[];
}
