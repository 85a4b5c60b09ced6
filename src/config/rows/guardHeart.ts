import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [card id] */
    GuardHeartConf: Record<number, GuardHeartConf>;
    /** [card id][level] From level 1. */
    GuardHeartLevelConf: Record<number, Record<number, GuardHeartLevelConf>>;
    /** [skill id] */
    GuardHeartSkillConf: Record<number, GuardHeartSkillConf>;
    /** [skill id][skill level] */
    GuardHeartSkillLevelConf: Record<number, Record<number, GuardHeartSkillLevelConf>>;
    /** [item id] */
    GuardHeartItemConf: Record<number, GuardHeartItemConf>;
    /** [quality][card level] */
    GuardHeartLevelAwardConf: Record<number, Record<number, GuardHeartLevelAwardConf>>;
    /** [position] */
    GuardHeartPosConf: Record<number, GuardHeartPosConf>;
    /** [card level] */
    GuardHeartUpLimitConf: Record<number, GuardHeartUpLimitConf>;
    /** [suit id] The suits whose card brings an effect, now or one day. */
    GuardHeartSuitAwardConf: Record<number, object>;
  }
}

/** A card, which has the id of its suit. */
export interface GuardHeartConf {
  id: number;
  /** 3, 4 or 5. */
  quality: number;
  mainAttr: number;
  skills: number[];
  /** Picture name below assets/icon/cardIcon/. */
  icon: string;
  /** What this card alone brings, at the level `extrLevel`. */
  extraAward?: Award;
  extrLevel: number;
}

/** What a carried card adds to an outfit. */
export interface GuardHeartLevelConf {
  level: number;
  /** What it takes to the next level. */
  exp: number;
  charm: number;
  grace: number;
  lively: number;
}

/** Raises the clothes of some slots. */
export interface GuardHeartSkillConf {
  id: number;
  /** `ClothesSlotConf` ids. */
  slotIds: number[];
  /** What these clothes are called. */
  partName: string;
}

export interface GuardHeartSkillLevelConf {
  /** In percent. */
  buffValue: number;
  /** An item, and a currency, for the next level. */
  costs: Award[];
  /** The card's own level that the next one asks for. */
  lockLevel: number;
}

/** What raises cards. */
export interface GuardHeartItemConf {
  id: number;
  exp: number;
  /** What each one costs besides. */
  extra: Award[];
}

/** For all cards of a quality. Without an award it is still to come. */
export interface GuardHeartLevelAwardConf {
  level: number;
  awards: Award[];
}

/** A place for a card in an outfit. */
export interface GuardHeartPosConf {
  id: number;
  /** Type 1 asks for so many cards. */
  lock: { type: number; count: number }[];
}

/** What the player has to do before cards rise beyond a level: 1 a personal goal, 2 a section of the story. */
export interface GuardHeartUpLimitConf {
  level: number;
  breakCond: [kind: 0 | 1 | 2, value: number];
}
