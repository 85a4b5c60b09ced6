import type { Award } from './award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [row id] */
    ClothesShopConf: Record<number, ClothesShopConf>;
    /** [number of today's purchase] What one more purchase from a limited group costs. */
    ClothesShopGroupCntConf: Record<number, { costs: Award[] }>;
    ClothesShopMiscConf: ClothesShopMiscConf;
    /** [item id] The diamond stands at 1. */
    FastShopGoodsConf: Record<number, FastShopGoodsConf>;
    /** [store, an `eStoreType`][goods id] */
    ShopGoodsConf: Record<number, Record<number, ShopGoodsConf>>;
    /** [supply id] From 1, without gaps. */
    SpShopConf: Record<number, SpShopConf>;
    SpShopMiscConf: object;
    /** [supply id][number of today's take, from 1] */
    SpShopCountConf: Record<number, Record<number, SpShopCountConf>>;
    StoreMiscConf: StoreMiscConf;
  }
}

/** The stores with prices. */
export enum eStoreType {
  /** Wish tokens: one by one, and ten in a pack, which the privilege cards make cheaper. */
  QI_YUAN = 1,
  ROLE_INFO_PANEL = 2,
  PASS_CHECK = 3,
  ARENA = 4,
  GUILD = 5,
  COMMODITY_SHOP = 6,
  /** Single items, bought on the spot. */
  FAST_SHOP = 7,
  REDDIAMOND_SHOP = 8,
}

/** The periods of a purchase limit. */
export enum eShopGoodsLimitType {
  Day = 1,
  Week = 2,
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

/** Settings of the clothes shop. */
export interface ClothesShopMiscConf {
  /** The points of the story, chapter and section, past which the shop and its limited page open. */
  unLock: [chapter: number, section: number];
  limitUnLock: [chapter: number, section: number];
  /** Purchases a day from the limited groups. */
  groupCntLimit: number;
}

/** The goods of the quick-buy store that hold an item. */
export interface FastShopGoodsConf {
  id: number;
}

/** Goods of a store. */
export interface ShopGoodsConf {
  id: number;
  type: number;
  /** What one purchase gives; the first is what it is bought for. */
  goods: Award[];
  /** One price, or several: see `goodsPrice`. */
  price: Award | Record<number, Award>;
  /** The most that one purchase can take. */
  limitCount: number;
  /** So many purchases a day or a week. */
  buyLimitCount?: [period: eShopGoodsLimitType, count: number];
  /** The store's pages list it. */
  isShow: number;
  /** What stands on the crate. */
  des?: string;
}

/** A free supply of the special shop. */
export interface SpShopConf {
  id: number;
  /** How often a day. */
  max: number;
  /** It is had for an advert. */
  isAD: number;
  tips: string;
  /** Picture names below assets/ui/shop/. Once coupons have replaced the adverts, the icon of such a one ends in "_1". */
  bg: string;
  icon: string;
  /** 2 doubles the income of the shops. */
  type: number;
}

/** What a free supply brings when it is taken for the first time today, for the second time… */
export interface SpShopCountConf {
  reward: Award[];
  /** In diamonds, where it is bought. */
  cost: Award[];
  /** How its amount is told: 0 as it is, or as `multi` hours of the income in heart coins (1) or gold (2). */
  totalSpeed: number;
  multi: number;
  /** So many seconds pass before the next take. */
  cd: number;
}

/** Settings of the stores. */
export interface StoreMiscConf {
  /** The least that one unit of an income item yields, in gold coins and in star coins. */
  minGoldPt: number;
  minStarPt: number;
}
