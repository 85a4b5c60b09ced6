import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [award id] */
    GiftGameAwardConf: Record<number, GiftGameAwardConf>;
  }
}

/** A gift that a box of some level may hold. */
export interface GiftGameAwardConf {
  awardId: number;
  level: number;
  award: Award;
}
