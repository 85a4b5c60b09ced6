import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [shop id][stage] */
    BusinessScoreConf: Record<number, Record<number, BusinessScoreConf>>;
    BusinessScoreCommentConf: Record<number, BusinessScoreCommentConf>;
    BusinessScoreCommConf: BusinessScoreCommConf;
  }
}

/** A stage of a shop's score. */
export interface BusinessScoreConf {
  /** The shop. */
  id: number;
  /** From 1. */
  num: number;
  /** What the shop has to reach. */
  score: number;
  /** Two remarks: `BusinessScoreCommentConf` ids. */
  comment: [number, number];
  award: Award[];
}

/** A remark of the public. */
export interface BusinessScoreCommentConf {
  /** What it is about: an `eScoreMeasure`. */
  type: number;
  level: number;
  /** Below that level, and from there on. */
  des: [below: string, reached: string];
}

export interface BusinessScoreCommConf {
  /** What a level of the shop counts, and one of a product. */
  businessScoreCoeff: [shop: number, product: number];
}
