import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [store, an `eStoreType`][goods id] */
    ShopGoodsConf: Record<number, Record<number, ShopGoodsConf>>;
  }
}

/** Goods of a store. */
export interface ShopGoodsConf {
  id: number;
  type: number;
  /** What one purchase gives; the first is what it is bought for. */
  goods: Award[];
  /** One price, or several of which the first counts. */
  price: Award | Award[];
  /** The most that one purchase can take. */
  limitCount: number;
  /** So many purchases a day (1) or a week (2). */
  buyLimitCount?: [period: number, count: number];
  /** The store's pages list it. */
  isShow: number;
  /** What stands on the crate. */
  des?: string;
}
