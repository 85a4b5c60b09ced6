import type { eCharge } from '../chargeTypes.ts';
import type { eCard } from '../rules/privilegeCards.ts';
import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [charge id] */
    ChargeConf: Record<number, ChargeConf>;
    ChargeMiscConf: ChargeMiscConf;
    /** The week card (1) and the month card (2). */
    PrivilegeCardConf: Record<number, PrivilegeCardConf>;
    /** [bonus id] */
    PrivilegeBonusTypeConf: Record<number, PrivilegeBonusTypeConf>;
    /** [month], 1 to 12 */
    PrivilegeExAwardConf: Record<number, PrivilegeExAwardConf>;
    /** [level], from 1 */
    VipConf: Record<number, VipConf>;
    VipMiscConf: object;
    /** [day], of all that she has signed */
    SignInConf: Record<number, SignInConf>;
    /** [which one it is], from 1 */
    SignInReplenishConf: Record<number, SignInReplenishConf>;
    /** [weekday][gift id]: Monday is 1, Sunday 7 */
    DailyAwardConf: Record<number, Record<number, DailyAwardConf>>;
    /** [weekday][character id, 0 for nobody][the open gift, 0 for none of the first two] */
    DailyStrConf: Record<number, Record<number, Record<number, DailyStrConf>>>;
    WelfareMiscConf: WelfareMiscConf;
    /** [the `confId` that the server tells] */
    FirstChargeConf: Record<number, FirstChargeConf>;
    /** [gift id] */
    TimeLimitGiftConf: Record<number, TimeLimitGiftConf>;
  }
}

/** Something that costs real money. */
export interface ChargeConf {
  id: number;
  type: eCharge;
  /** In yuan. */
  money: number;
  /** Red diamonds, and those that the first purchase brings besides. */
  diamond?: number;
  firstDiamond?: number;
  /** What it brings besides. */
  awards?: Award[];
  name?: string;
  /** Daily packs: their place in the list, and how many can be bought a day. */
  idx?: number;
  countLimit?: number;
}

export interface ChargeMiscConf {
  /** The experience that each yuan brings. */
  moneyToVipExp: number;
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

/** An outfit for the first purchase of all: ten pieces, in the order of the window's places. */
export interface FirstChargeConf {
  awards: Award[];
}

/** Something that is offered to a player once. */
export interface TimeLimitGiftConf {
  id: number;
  chargeId: number;
  /** What it cost before, in yuan. */
  money: number;
  /** The picture with its name, and what it says below. */
  icon: string;
  des: string;
  awards: Award[];
  /** On which day after she can first buy anything, from 0, and for how many seconds; 0 for good. */
  day: number;
  lasts: number;
}

/** What the player's settings keep of gifts that have come since she last looked: the newest one, and the latest end. */
export interface UnseenGift {
  id?: number;
  /** 0 for good. */
  endTime?: number;
}
