import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    ScheduleEventConf: Record<number, ScheduleEventConf>;
    /** [theme][level] */
    ScheduleLevelConf: Record<number, Record<number, ScheduleLevelConf>>;
    /** [theme][row] */
    ScheduleExpConf: Record<number, Record<number, ScheduleExpConf>>;
    ScheduleMiscConf: ScheduleMiscConf;
    ScheduleTaskConf: Record<number, ScheduleTaskConf>;
  }
}

/** Something that happens on a trip. */
export interface ScheduleEventConf {
  id: number;
  taskId: number;
  title: string;
  des: string;
  /** The first one is shown. */
  awards: Award[];
  /** Once seen, it shows what it has brought. */
  isSpecial?: boolean;
}

/** How far her trips have brought her in a theme. */
export interface ScheduleLevelConf {
  type: number;
  level: number;
  /** What it takes to the next level; nothing at the last. */
  upgradeExp?: number;
  /** The percents by which it raises clothes: of the level, and of the last milestone. */
  clothesBuff: number;
  extraBuff: number;
}

/** How long a trip may take, and what it brings then. */
export interface ScheduleExpConf {
  type: number;
  /** So many trips of the theme have to be open. */
  num: number;
  time: number;
  exp: number;
}

export interface ScheduleMiscConf {
  /** Trips a day. */
  taskNumMax: number;
  /** So many more for this price, or for an advert, so many times a day. */
  exchangeTaskNum: number;
  exchangeCost: Award[];
  costExchangeMax: number;
  freeExchangeMax: number;
}

/** A trip. */
export interface ScheduleTaskConf {
  id: number;
  /** The theme that it serves: 1 charm, 2 grace, 3 lively. */
  type: number;
  name: string;
  des: string;
  /** The seconds that stand beside its name: those of the shortest one. */
  costTime: number;
  /** It opens when each of these trips has been made so many times. */
  preTasks?: Record<number, number>;
}
