import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [chapter id] From 1, without gaps. */
    PlotChapterConf: Record<number, PlotChapterConf>;
    /** [side story id] */
    PlotExtraConf: Record<number, PlotExtraConf>;
    /** [rule id] That of its section. */
    PlotMatchRuleConf: Record<number, PlotMatchRuleConf>;
    /** [row id] */
    PlotSectionAwardConf: Record<number, PlotSectionAwardConf>;
    /** [section id] From 1, without gaps, through all chapters. */
    PlotSectionConf: Record<number, PlotSectionConf>;
    PlotSettingConf: PlotSettingConf;
  }
}

/** A chapter of the story. */
export interface PlotChapterConf {
  id: number;
  name: string;
  /** The resource of its background. */
  icon: string;
  /** The goal that opens it, a `TaskConfig` id; 0 for none. */
  taskId: number;
  /** The suit that it lets her make. */
  suitId: number;
}

/** A side story, which opens behind a section of the story. */
export interface PlotExtraConf {
  /** They are told in the order of these numbers. */
  id: number;
  sectionId: number;
}

/** The rule of a contest in the story. */
export interface PlotMatchRuleConf {
  id: number;
  /** 1 charm, 2 grace, 3 lively; 0 for none. */
  theme: number;
  /** The score that is asked for. */
  power: number;
  /** A garment that must be worn; 0 for none. */
  clothes: number;
  /** A dialogue before the outfit is chosen; 0 for none. */
  story: number;
}

/** What the chapter gives besides, to whoever has passed a section. */
export interface PlotSectionAwardConf {
  id: number;
  sectionId: number;
  awards: Award[];
}

/** What a section of the story asks for. */
export enum ePlotTarget {
  DIALOGUE = 17,
  GOLD = 18,
  CONTEST = 23,
  HEART_COINS = 24,
}

/** A section of the story. */
export interface PlotSectionConf {
  id: number;
  chapterId: number;
  /** Its number within the chapter. */
  section: number;
  name: string;
  des: string;
  /**
   * With a dialogue come its id and its first step; with coins to earn the kind of advice (2 products, else shops) and their
   * number; with a contest its `PlotMatchRuleConf` and the step of the story before it.
   */
  target: [kind: ePlotTarget, p1: number, p2: number];
  awards: Award[];
  /** The goal that opens it; 0 for none. */
  taskId: number;
  /** What helps in a contest: a word, and how far the handbook, the trips and the cards should be. */
  storyTip: string;
  illustratedLv: number;
  scheduleLv: number;
  guardHearAttr: number;
}

export type StoryPoint = readonly [chapter: number, section: number];

/** What shows once the player has come past these points of the story. */
export interface PlotSettingConf {
  /** Advice for contests. */
  openTipsDress: StoryPoint;
  /** Whole suits when she dresses for one. */
  openAutoDress: StoryPoint;
  /** The speed of dialogues. */
  openSpeed: StoryPoint;
}
