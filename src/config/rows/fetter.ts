import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [talk id] */
    FetterChatConf: Record<number, FetterChatConf>;
    /** [character id][stage of the bond][touched area] */
    FetterChatStrConf: Record<number, Record<number, Record<number, BondLine[]>>>;
    /** [gift][character id] */
    FetterUseItemChatStrConf: Record<number, Record<number, BondLine[]>>;
    FetterCommConf: FetterCommConf;
    /** [character id][level] From 1. */
    FetterConf: Record<number, Record<number, FetterConf>>;
    FetterLevelStageConf: FetterLevelStageConf[];
    /** [character id] */
    FetterRectConf: Record<number, FetterRectConf[]>;
    /** [character id] */
    ManConf: Record<number, ManConf>;
    /** [story id] */
    StoryRewardConf: Record<number, StoryRewardConf>;
  }
}

/** A short talk with a character. */
export interface FetterChatConf {
  id: number;
  manId: number;
  name: string;
  /** Its picture as a reward. */
  icon: string;
  /** The dialogue. */
  plotId: number;
  /** The level that opens it; 0 when a section of the story gives it. */
  limit: number;
  /** The points for the first time. */
  firstGet: number;
}

/** What somebody says when he is touched or given something, and the face that he makes. */
export interface BondLine {
  str: string;
  face: string;
}

export interface FetterCommConf {
  /** How often a day a touch brings points, and how many. */
  touchMax: number;
  touchGet: number;
}

/** A level of the bond with a character. */
export interface FetterConf {
  manId: number;
  level: number;
  /** All points, counted from the beginning, with which the next level begins; 0 for the last level. */
  nextFetter: number;
  /** For reaching the level; the player claims them. */
  rewards: Award[];
}

/** How close they are: characters speak differently in each stage. */
export interface FetterLevelStageConf {
  levels: [from: number, to: number];
  stage: number;
}

/** A part of a character that feels a touch. */
export interface FetterRectConf {
  rectId: number;
  /** A point of the screen, from 1 (top left) to 9 (bottom right), and the rectangle from there. */
  area: [anchor: number, dx: number, dy: number, width: number, height: number];
}

/** Somebody whom the player can get to know. */
export interface ManConf {
  id: number;
  name: string;
  /** Who he is, in a sentence. */
  des: string;
  /** His pictures are named after it: "pic_name_", "bg_wb_", "npc_". */
  icon: string;
  /** What he stands before. */
  bgIcon: string;
  /** His skeleton, and how far its origin lies below the place where he hangs. */
  dbName: string;
  dbHeight: number;
  /** Not 0: he looks left. */
  flip: number;
  /** What he says when they meet, and the face that he makes. */
  newStr: string;
  newFace: string;
}

/** A story that somebody tells only a friend. */
export interface StoryRewardConf {
  id: number;
  manId: number;
  name: string;
  /** Its picture as a reward. */
  icon: string;
  /** The dialogue. */
  plot: number;
  /** The level that opens it; 0 when it is given. */
  limit: number;
  /** The points for the first time. */
  reward: number;
}
