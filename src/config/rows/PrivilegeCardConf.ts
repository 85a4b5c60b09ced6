import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** The week card (1) and the month card (2). */
    PrivilegeCardConf: Record<number, PrivilegeCardConf>;
    /** [bonus id] */
    PrivilegeBonusTypeConf: Record<number, PrivilegeBonusTypeConf>;
    /** [month], 1 to 12 */
    PrivilegeExAwardConf: Record<number, PrivilegeExAwardConf>;
  }
}

export interface PrivilegeCardConf {
  type: number;
  chargeId: number;
  /** How many days one purchase brings. */
  days: number;
  /** It can be bought while fewer days than these are left. */
  maxDay: number;
  /** What it brings each day. */
  awards: Award[];
  bonuses: { id: number; p: number[] }[];
}

/** What a bonus is called, for each card; a missing text is that of the week card. */
export interface PrivilegeBonusTypeConf {
  id: number;
  des: string[];
}

/** What the month card brings besides, once in that month. */
export interface PrivilegeExAwardConf {
  month: number;
  /** Its place in the list. */
  idx: number;
  award: Award[];
}
