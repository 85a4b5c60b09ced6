import { StoreEvents } from '#common/events/StoreEvents';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import type { ShopGoodsConf } from '#config/rows/shop';
import type { Goods, SDiscountInfo, SGoodsList } from '#proto/gen/store';

declare module '#core/App' {
  interface Models {
    StoreModel: StoreModel;
  }
}

interface Store {
  /** What the server says of its goods, by their ids. */
  goods: Map<number, Goods>;
  rows: Map<number, ShopGoodsConf>;
}

/** The stores' goods as the server has listed them, with what they cost now and how often they were bought. */
export class StoreModel extends StoreEvents {
  private readonly stores = new Map<number, Store>();

  setGoodsList({ type, goodsList }: SGoodsList): void {
    const store = this.stores.get(type) ?? { goods: new Map(), rows: new Map() };
    this.stores.set(type, store);
    for (const goods of goodsList) {
      store.goods.set(goods.id, goods);
      const row = ShopGoodsConfHelp.getShopGoodsConf(type, goods.id);
      if (row) store.rows.set(goods.id, row);
    }
    this.dispatch(StoreModel.UPDATE_STORE_PRICE, type);
  }

  setDiscountInfo(info: SDiscountInfo): void {
    this.dispatch(StoreModel.UPDATE_STORE_DISCOUNT_INFO, info);
  }

  /** The goods that hold the item; null as long as the store has not been listed. */
  getGoodConf(store: number, itemId: number, goodsId = 1): ShopGoodsConf | null {
    const row = this.stores.get(store)?.rows.get(goodsId);
    return row?.goods[0]?.id === itemId ? row : null;
  }

  getGoodsData(store: number, goodsId: number): Goods | null {
    return this.stores.get(store)?.goods.get(goodsId) ?? null;
  }

  /** The store has been listed. */
  bCache(store: number): boolean {
    return this.stores.has(store);
  }
}
