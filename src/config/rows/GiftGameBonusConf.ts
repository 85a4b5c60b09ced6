import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [level] */
    GiftGameBonusConf: Record<number, GiftGameBonusConf>;
  }
}

/** The bonus for passing a level. */
export interface GiftGameBonusConf {
  level: number;
  award: Award[];
}
