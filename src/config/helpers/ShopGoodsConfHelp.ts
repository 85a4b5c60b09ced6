import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import { eStoreType, type ShopGoodsConf, type StoreMiscConf } from '../rows/shop.ts';

export class ShopGoodsConfHelp {
  static getShopGoodsConf(store: number, id: number): ShopGoodsConf | undefined {
    return table('ShopGoodsConf')[store]?.[id];
  }

  /** The goods of the quick-buy store that hold this item. */
  static getFastShopGoodsConf(itemId: number): ShopGoodsConf | undefined {
    const row = table('FastShopGoodsConf')[itemId];
    return row && ShopGoodsConfHelp.getShopGoodsConf(eStoreType.FAST_SHOP, row.id);
  }

  static getStoreMiscConf(): StoreMiscConf {
    return table('StoreMiscConf');
  }

  /** What a store's pages list. Whoever sorts the list sorts it for everybody. */
  static getShopGoodsConfByItemType(store: number): ShopGoodsConf[] {
    return listed()[store] ?? [];
  }
}

const listed = derived(() =>
  Object.fromEntries(
    Object.entries(table('ShopGoodsConf')).map(([store, goods]) => [
      store,
      Object.values(goods).filter(row => row.isShow),
    ]),
  ),
) as () => Record<number, ShopGoodsConf[]>;

registerClasses({ ShopGoodsConfHelp });
