import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [level], from 1 */
    VipConf: Record<number, VipConf>;
    VipMiscConf: object;
  }
}

export interface VipConf {
  level: number;
  /** What it takes in all. */
  exp: number;
  /** Once. */
  awards: Award[];
  /** Each week. */
  weekAwards: Award[];
  /** Shown on the level's page. */
  suitId: number;
}
