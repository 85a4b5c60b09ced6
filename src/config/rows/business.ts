import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    BusinessCommConf: BusinessCommConf;
    /** [shop id] */
    BusinessConf: Record<number, BusinessConf>;
    /** [decoration id: shop id * 100 + stage] */
    BusinessDecorateConf: Record<number, BusinessDecorateConf>;
    /** [expansion id] */
    BusinessExpandConf: Record<number, BusinessExpandConf>;
    /** [shop id][target id] */
    BusinessTargetConf: Record<number, Record<number, BusinessTargetConf>>;
    BusinessLinkConf: Record<number, { id: number }>;
    /** [theme][id] */
    BusinessThemeConf: Record<number, Record<number, object>>;
    BusinessProductAnalyseAnimConf: Record<number, object>;
    /** [shop id][level] */
    BusinessLevelConf: Record<number, Record<number, BusinessLevelConf>>;
    /** [decoration id, or shop id * 100 for a shop that isn't built] */
    BusinessPosConf: Record<number, BusinessPosConf>;
    /** [product id] */
    BusinessProductConf: Record<number, BusinessProductConf>;
    /** [product id][level] */
    BusinessProductLevelConf: Record<number, Record<number, BusinessProductLevelConf>>;
    /** [type] */
    BusinessProductTypeConf: Record<number, { name: string }>;
    /** [shop id][stage] */
    BusinessScoreConf: Record<number, Record<number, BusinessScoreConf>>;
    BusinessScoreCommentConf: Record<number, BusinessScoreCommentConf>;
    BusinessScoreCommConf: BusinessScoreCommConf;
  }
}

/** Settings of the shops. */
export interface BusinessCommConf {
  /** So many hours of income can wait to be collected. */
  capacityRadio: number;
  /** How often the hot product can be looked up. */
  adAnalyseTimes: number;
  /** The clothes that everybody starts with. */
  initAsset: Award[];
}

/** A shop of the city. */
export interface BusinessConf {
  id: number;
  name: string;
  /** Names the pictures of its tab. */
  icon: string;
  /** Its place among the shops, which open one after the other. */
  unlockOrder: number;
  /** How far the shops before it must have come, in their order. Nothing or 0 asks for nothing. */
  preBusinessLevel: number[];
  /** Gold. */
  unlockCost: number;
  /** Seconds. */
  unlockTime: number;
  /** From this level on products can be promoted. */
  proPosOpenLevel: number;
  scoreUnlockLevel: number;
  /** From this level on it takes part in the shop of products. */
  CommodityShopUnlockLv: number;
  /** What is told of each of its products, and the product's level that each part asks for. */
  productDesName: string[];
  productDesLevel: number[];
  /** How large it is shown before it has a look, in windows and in rows. */
  scaleXY: [x: number, y: number];
  iconScaleXY: [x: number, y: number];
}

/** A stage of a shop, and its look. */
export interface BusinessDecorateConf {
  id: number;
  businessId: number;
  /** At this level the shop has to be renovated before it can grow on; 0 sets no limit. */
  level: number;
  /** "阶段" and its number. */
  name: string;
  /** How long the renovation that ends it takes, in seconds. */
  time: number;
  /** What the look adds to the gold that the shop earns. */
  goldPT?: number;
  productMaxLevel: number;
  /** The places for promoted products that it opens. */
  proPos: number[];
  /** What a product of the hot type earns on such a place, in percent. */
  proPosHotBuff?: number;
  /** How large its picture is shown, in windows and in rows. */
  scaleXY: [x: number, y: number];
  iconScaleXY: [x: number, y: number];
}

/** An expansion of a shop. */
export interface BusinessExpandConf {
  id: number;
  businessId: number;
  buff: [kind: number, value: number];
}

/** Something that a shop can achieve. */
export interface BusinessTargetConf {
  targetId: number;
  buffReward: [kind: number, value: number][];
}

export interface BusinessLevelConf {
  /** The gold that the next level costs. */
  nextCost: number;
  /** Earned `intervalSec` times an hour. */
  gold: number;
  intervalSec: number;
}

/** Where a building stands on the map of the city: its left upper corner. */
export interface BusinessPosConf {
  pos: { x: number; y: number };
}

/** Something that a shop sells, once it has been developed. */
export interface BusinessProductConf {
  productId: number;
  businessId: number;
  /** The public likes one type at a time. */
  typeId: number;
  /** What it belongs to, in a word. */
  type: string;
  name: string;
  icon: string;
  /** The drawing that it is made from, if it needs one: then the shop's level doesn't matter. */
  makeCost?: Award[];
  makeLevel: number;
  /** From this level on the shop lists it. */
  predictLevel: number;
  /** Seconds. */
  makeTime: number;
  /** Its descriptions, which it gets with its levels. */
  [description: `des${number}`]: string;
}

export interface BusinessProductLevelConf {
  /** Heart coins an hour. */
  starCoinPT: number;
  /** Seconds to the next level. */
  upgradeTime: number;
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
