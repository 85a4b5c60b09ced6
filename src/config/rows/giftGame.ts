import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [award id] */
    GiftGameAwardConf: Record<number, GiftGameAwardConf>;
    /** [level] */
    GiftGameBonusConf: Record<number, GiftGameBonusConf>;
    GiftGameMiscConf: GiftGameMiscConf;
  }
}

/** A gift that a box of some level may hold. */
export interface GiftGameAwardConf {
  awardId: number;
  level: number;
  award: Award;
}

/** The bonus for passing a level. */
export interface GiftGameBonusConf {
  level: number;
  award: Award[];
}

/** Settings of the gift game. */
export interface GiftGameMiscConf {
  /** What a round costs, and the seconds in which one point comes back. */
  energyCost: number;
  energyRecTime: number;
  /** Energy for an advert, and how often a day. */
  addenergy: number;
  energyAddTimes: number;
  /** How much an advert raises the most that she can have, and how often in all. */
  adIncrEnergyMax: number;
  energyMaxIncrTimes: number;
  /** The first levels with one bomb and with two. */
  bombLevel1: number;
  bombLevel2: number;
  /** Bombs that a round forgives. */
  roundRetryTimes: number;
  /** The first level that shows how far the next bonus is. */
  showProgressStep: number;
}
