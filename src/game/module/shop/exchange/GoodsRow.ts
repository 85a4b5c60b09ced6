import { priceOf } from '#common/buy/money';
import type { QuickBuyPanelEx } from '#common/buy/QuickBuyPanelEx';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import type { ShopGoodsConf } from '#config/rows/shop';
import { App } from '#core/App';
import { openAndFill } from '#core/windows/openAndFill';
import type { Image, Label } from '#engine';

/** Goods of a store with what they cost now. A tap buys some. */
export abstract class GoodsRow<T = ShopGoodsConf> extends BaseItemRender<T> {
  constructor() {
    super();
    this.touchChildren = false;
    this.clickSound = true;
  }

  protected get slot(): SlotItem {
    return this.part<SlotItem>('slotItem')!;
  }

  protected showGoods(row: ShopGoodsConf): void {
    this.slot.data = row.goods[0]!;
    this.part<Label>('eNameLabel')!.text = this.slot.itemData?.itemConfig?.name ?? '';
    const price = ItemDataFactory.getItemDataBySerData(priceOf(row));
    this.part<Image>('eMoneyImage')!.source = ItemConfHelp.getItemIcon(price.itemConfig, price.type);
    this.part<Label>('eCountLabel')!.text = String(price.getShowNum());
  }

  protected offer(row: ShopGoodsConf, count?: string): void {
    openAndFill<QuickBuyPanelEx>(App.ViewConf.QuickBuyPanelEx, null, dialog => dialog.setGoodsInfo1(row, 1, count));
  }
}
