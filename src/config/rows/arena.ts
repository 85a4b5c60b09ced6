import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    ArenaCommConf: ArenaCommConf;
    /** [season id], counted from 1 without gaps */
    ArenaSeasonConf: Record<number, ArenaSeasonConf>;
    /** [dan], from the lowest to the highest */
    ArenaRankConf: Record<number, ArenaRankConf>;
    /** [goods id] */
    ArenaShopConf: Record<number, ArenaShopConf>;
    /** [dan][place in the table] */
    ArenaWeekAwardConf: Record<number, Record<number, ArenaAwardConf>>;
    ArenaSeasonAwardConf: Record<number, Record<number, ArenaAwardConf>>;
    /** [dan that was reached] */
    ArenaDanUpAwardConf: Record<number, { awards: Award[] }>;
  }
}

export interface ArenaCommConf {
  /** What new opponents cost once the free ones of the day have been looked at. */
  refreshCost: Award;
  freeRefreshCount: number;
  /** Challenges that can be kept, and those a day that bring coins; cards give more of both. */
  challengeCountMax: number;
  challengeAwardCount: number;
  buyChallengeCountCost: Award;
  /** So many a day. */
  buyChallengeMax: number;
  /** After so many challenges the show may be left out. */
  challengeLock: number;
  /** The accessories that may be worn. */
  jewelryMax: number;
}

export interface ArenaSeasonConf {
  /** The window's background, without "_jpg". */
  iconBg: string;
  /** "year-month-day hours:minutes:seconds" in the player's own time. */
  startTime: string;
  endTime: string;
}

export interface ArenaRankConf {
  name: string;
  icon: string;
  /** What is said of her who has come so far. */
  des?: string;
}

export interface ArenaShopConf {
  id: number;
  season: number;
  /** The lowest dan that may buy it. */
  dan: number;
  cost: number;
  clothesId: number;
}

/** What the places from the first to the second get; everybody where the first is the greater one. */
export interface ArenaAwardConf {
  range: [from: number, to: number];
  awards: Award[];
}
