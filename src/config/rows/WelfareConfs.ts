import type { eCard } from '../privilegeCards.ts';
import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [day], of all that she has signed */
    SignInConf: Record<number, SignInConf>;
    /** [which one it is], from 1 */
    SignInReplenishConf: Record<number, SignInReplenishConf>;
    /** [weekday][gift id]: Monday is 1, Sunday 7 */
    DailyAwardConf: Record<number, Record<number, DailyAwardConf>>;
    /** [weekday][character id, 0 for nobody][the open gift, 0 for none of the first two] */
    DailyStrConf: Record<number, Record<number, Record<number, DailyStrConf>>>;
    WelfareMiscConf: WelfareMiscConf;
  }
}

export interface SignInConf {
  day: number;
  /** The page of the calendar, from 1. */
  month: number;
  awards: Award[];
  doubleType?: eDoubling;
}

/** Whose card doubles a day. */
export enum eDoubling {
  NONE = 0,
  WEEK_CARD = 1,
  ANY_CARD = 2,
  MONTH_CARD = 3,
}
export const DOUBLING_CARDS: Readonly<Record<eDoubling, readonly eCard[]>> = {
  [eDoubling.NONE]: [],
  [eDoubling.WEEK_CARD]: [1],
  [eDoubling.ANY_CARD]: [1, 2],
  [eDoubling.MONTH_CARD]: [2],
};

/** What it costs to sign a missed day. */
export interface SignInReplenishConf {
  cost: Award[];
}

/** A gift that lies at the window for some hours. */
export interface DailyAwardConf {
  dailyAwardId: number;
  /** "07:00:00" */
  startTime: string;
  endTime: string;
  awards: Award[];
  /** The points that it brings her favourite. */
  fetter: number;
  /** What it costs later. */
  cost: Award[];
}

export interface DailyStrConf {
  str: string;
}

/** How many missed days and gifts can be made up, for nothing and for a price. */
export interface WelfareMiscConf {
  freeSignInCnt: number;
  costSignInCnt: number;
  freeAwardCnt: number;
  costAwardCnt: number;
}
