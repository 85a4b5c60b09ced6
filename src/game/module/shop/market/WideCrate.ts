import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { UxUtils } from '#core/stage/UxUtils';
import { type DisplayObject, Ease, Ev, Image, type ItemTap, type Parts, Tween } from '#engine';

const HOP = { high: 18, ms: 160 };
const FLIGHT = 300;
/** Its opening. */
const BASKET = { x: 56, y: 20 };

// biome-ignore lint/correctness/noUnusedVariables: the class has it
export interface WideCrate<T> extends Parts<'ShopWishListSkin'> {}

/** A crate with several things in it, that are sold together. */
export abstract class WideCrate<T> extends BaseItemRender<T> {
  private drawn: { data: T; left: number } | undefined;

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBuy, () => this._data && this.buy(this._data));
    this.addEvent(Ev.ITEM_TAP, this.list1, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  protected abstract buy(data: T): void;

  /** What can still be had of it. When that becomes less, she has bought one. */
  protected noteLeft(left: number): void {
    const { drawn, _data: data } = this;
    if (drawn && drawn.data === data && left < drawn.left) this.handOver();
    this.drawn = data === null ? undefined : { data, left };
  }

  /** The basket hops, and the things fly out of it. */
  private handOver(): void {
    const { imgIcon, list1, container } = this;
    const { top } = imgIcon;
    Tween.get<DisplayObject>(imgIcon, { override: true })
      .to({ top: top - HOP.high }, HOP.ms / 2, Ease.quadOut)
      .to({ top }, HOP.ms / 2, Ease.quadIn);
    const slots = [...list1.madeRows] as unknown as SlotItem[];
    for (const [i, slot] of slots.entries()) {
      const icon = new Image(slot.part<Image>('imgIcon')!.source);
      Object.assign(icon, { x: BASKET.x, y: BASKET.y, width: 64, height: 64, touchEnabled: false });
      container.addChild(icon);
      Tween.get<DisplayObject>(icon)
        .to({ x: BASKET.x + (i - (slots.length - 1) / 2) * 80, y: BASKET.y - 80, alpha: 0 }, FLIGHT, Ease.quadOut)
        .call(() => icon.removeFromParent());
    }
  }

  /** An income lies in a rose crate, everything else in a yellow or a green one. */
  protected showThings(things: readonly Award[]): void {
    const isIncome = things.some(({ type }) => type === eItemType.MONEY_PT);
    const paint = isIncome ? 'rose' : this.itemIndex % 2 ? 'lemon' : 'leaf';
    this.imgBg.source = `assets/ui/places/market/crate_${paint}.png`;
    UxUtils.setList(this.list1, things);
  }
}
