import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [row id] */
    ClothesShopConf: Record<number, ClothesShopConf>;
    /** [number of today's purchase] What one more purchase from a limited group costs. */
    ClothesShopGroupCntConf: Record<number, { costs: Award[] }>;
  }
}

/** A garment that the clothes shop sells. */
export interface ClothesShopConf {
  id: number;
  /** The `ClosetConf` id. */
  clothesId: number;
  /** The limited group that it belongs to; 0 for none. */
  isSp: number;
  /** It is had for an advert, not for the price, unless coupons have replaced the adverts. */
  isAD: number;
  /** The first is the price of one piece. */
  cost: Award[];
  /** The section of the story that comes before it. */
  sectionId: number;
  /** 0 for no limit. */
  dailyBuyLimit: number;
  totalBuyLimit: number;
}
