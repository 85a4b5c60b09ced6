import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/Award';
import { UxUtils } from '#core/stage/UxUtils';
import { Ev, type ItemTap, type Parts } from '#engine';

// biome-ignore lint/correctness/noUnusedVariables: the class has it
export interface WideCrate<T> extends Parts<'ShopWishListSkin'> {}

/** A crate with several things in it, that are sold together. */
export abstract class WideCrate<T> extends BaseItemRender<T> {
  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBuy, () => this._data && this.buy(this._data));
    this.addEvent(Ev.ITEM_TAP, this.list1, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  protected abstract buy(data: T): void;

  /** An income lies in a rose crate, everything else in a yellow or a green one. */
  protected showThings(things: readonly Award[]): void {
    const isIncome = things.some(({ type }) => type === eItemType.MONEY_PT);
    const paint = isIncome ? 'rose' : this.itemIndex % 2 ? 'lemon' : 'leaf';
    this.imgBg.source = `assets/ui/places/market/crate_${paint}.png`;
    UxUtils.setList(this.list1, things);
  }
}
