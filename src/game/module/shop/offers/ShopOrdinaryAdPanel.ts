import { priceOf } from '#common/buy/money';
import { ItemDataFactory } from '#config/ItemData';
import { eStoreType, type ShopGoodsConf } from '#config/rows/shop';
import { App } from '#core/App';
import { DiamondOffer } from './DiamondOffer.ts';

/** Goods that are sold on the spot, for diamonds. */
export class ShopOrdinaryAdPanel extends DiamondOffer {
  private row!: ShopGoodsConf;

  setAdInfo(row: ShopGoodsConf, title: string): void {
    this.row = row;
    this.setTitle(title);
    this.labItemCount.visible = false;
    const [goods] = row.goods;
    this.showGoods(goods!, goods!.count);
    const price = priceOf(row);
    this.askPrice(price.count, ItemDataFactory.getItemDataBySerData(price).itemConfig?.name ?? '');
  }

  protected order(): void {
    App.getCtrl('StoreCtrl').CBuyGoods(eStoreType.FAST_SHOP, this.row.id, 1);
  }
}
