import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [emblem id], counted from 1 without gaps */
    GuildHeadConf: Record<number, GuildHeadConf>;
    /** [guild level] */
    GuildLevelConf: Record<number, GuildLevelConf>;
    GuildCommConf: GuildCommConf;
    /** [kind of donation]: 1 by an advert, 2 star coins, 3 diamonds */
    GuildDonateConf: Record<number, GuildDonateConf>;
    /** [gift type]: -1 is the free one of the day */
    GuildWelfareConf: Record<number, GuildWelfareConf>;
  }
}

export interface GuildHeadConf {
  id: number;
}

export interface GuildLevelConf {
  /** The most members. */
  memberNum: number;
  /** What the next level costs, from the guild's funds. */
  costFund: number;
  /** The most that the funds hold. */
  maxFund: number;
  /** What each day takes from them. */
  maintainFund: number;
}

/** Prices in guild funds, times in seconds. */
export interface GuildCommConf {
  /** Paid by the founder herself. */
  createCost: Award;
  renameCost: number;
  changeHeadCost: number;
  recruitCost: number;
  /** Between two looks at the recommended guilds. */
  searchCD: number;
  /** From leaving a guild to applying again. */
  joinCD: number;
  /** From joining to leaving. */
  quitCD: number;
  /** From founding a guild to dismissing it. */
  destroyCD: number;
  /** From a dismissal to the end. */
  destroyTime: number;
  /** After so many days without upkeep the guild ends; from so many on its members are warned. */
  maintainDissDays: number;
  maintainTipsDays: number;
  /** Days without a sign of the president after which somebody else takes over. */
  changeLeaderDay: number;
  /** First the most vice-presidents. */
  posCntLimit: number[];
}

export interface GuildDonateConf {
  cost?: Award;
  /** So often a day. */
  donateTimes: number;
  addFund: number;
  /** Guild coins for the donor. */
  addCoin: number;
  addActive: number;
}

export interface GuildWelfareConf {
  type: number;
  name: string;
  /** The guild level that may buy it. */
  level: number;
  /** So often a day. */
  buyTimes: number;
  costFund: number;
  awards: Award[];
}
