import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [section id] From 1, without gaps, through all chapters. */
    PlotSectionConf: Record<number, PlotSectionConf>;
  }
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
   * 17: the dialogue and its first step. 18 and 24: gold and heart coins to earn, after the kind of advice (2 products,
   * else shops). 23: the `PlotMatchRuleConf` of a contest and the step of the story before it.
   */
  target: [kind: 17 | 18 | 23 | 24, p1: number, p2: number];
  awards: Award[];
  /** The goal that opens it; 0 for none. */
  taskId: number;
  /** What helps in a contest: a word, and how far the handbook, the trips and the cards should be. */
  storyTip: string;
  illustratedLv: number;
  scheduleLv: number;
  guardHearAttr: number;
}
