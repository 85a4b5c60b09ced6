import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [supply id][number of today's take, from 1] */
    SpShopCountConf: Record<number, Record<number, SpShopCountConf>>;
  }
}

/** What a free supply brings when it is taken for the first time today, for the second time… */
export interface SpShopCountConf {
  reward: Award[];
  /** In diamonds, where it is bought. */
  cost: Award[];
  /** How its amount is told: 0 as it is, or as `multi` hours of the income in heart coins (1) or gold (2). */
  totalSpeed: number;
  multi: number;
  /** So many seconds pass before the next take. */
  cd: number;
}
