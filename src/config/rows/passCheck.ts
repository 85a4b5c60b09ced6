import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [season id] */
    PassConf: Record<number, PassConf>;
    /** [level] */
    PassLevelConf: Record<number, PassLevelConf>;
    /** [quest id] */
    PassQuestConf: Record<number, PassQuestConf>;
    /** [quest id][stage, from 1] */
    PassQuestStageConf: Record<number, Record<number, PassQuestStageConf>>;
    PassMiscConf: PassMiscConf;
  }
}

/** A season. */
export interface PassConf {
  /** "year-month-day hours:minutes:seconds" in the player's own time. */
  startTime: string;
  endTime: string;
  /** What is chalked on the board while it lasts. */
  board?: string;
}

export interface PassLevelConf {
  level: number;
  /** What leads from this level to the next; 0 at the top. */
  exp: number;
  baseAwards: Award[];
  /** For those who have bought the whole course. */
  extraAwards: Award[];
  /** One of the great ones, which are announced ahead. */
  isMax?: boolean;
}

export enum eHomework {
  TODAY = 1,
  THIS_WEEK = 2,
}

/** Homework. */
export interface PassQuestConf {
  id: number;
  type: eHomework;
  /** Only for those who have bought the whole course. */
  isExtra?: boolean;
  /** "{0}" stands for how far she is. */
  des: string;
  /** Where it is done: a system, or a window of `ViewConf` with its argument. */
  sysId?: number;
  view?: [key: string, params?: unknown[]];
  /** The deed that counts, which only the server asks for. */
  target: number;
}

export interface PassQuestStageConf {
  targetCount: number;
  exp: number;
}

export interface PassMiscConf {
  /** The currency that buys experience, an `eVirtualType`, and what one of it brings. */
  ExpDiamondType: number;
  DiamondToExp: number;
  DiamondToCoin: number;
  /** Up to this level the second offer's list goes apart. */
  Charge2ExpLevel: number;
}
