/*
 * Pages through a shop's products in a popup. open drops the locked ones and finds the starting
 * page, refresh fills the page on show, and turn fills the other page before PageTurner swaps
 * them. Model events run refresh again, so that the page can follow changes while it is open.
 */
import { BusinessEvents } from '#common/events/BusinessEvents';
import { PageTurner } from '#common/widgets/tabs/PageTurner';
import { BusinessConfHelp, type ProductEntry } from '#config/helpers/BusinessConfHelp';
import { eProductState } from '#config/shops/businessStates';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface NewBusinessItemTipsView extends Parts<'NewBusinessItemTipsViewSkin'> {}

/** The products of a shop, a page each. */
export class NewBusinessItemTipsView extends BaseUxView {
  private products: ProductEntry[] = [];
  private index = 0;
  private pages: PageTurner<NewBusinessItemTipsView['baseInfo']>;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessItemTipsViewSkin';
    this.pages = new PageTurner(this.baseInfo, this.baseInfo1);
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnLeft, () => this.turn(-1));
    this.addTouchEvent(this.btnRight, () => this.turn(1));
  }

  override open(products: readonly ProductEntry[], productId: number): void {
    super.open();
    this.title = App._T.find('TITLE7');
    this.setActionScale(this.baseInfo.btnPanel);
    this.products = products.filter(one => BusinessConfHelp.getProductState(one) !== eProductState.locked);
    // Searched in the filtered list, since index counts there. A product that was filtered out
    // gives -1, so refresh passes null and the page hides itself.
    this.index = this.products.findIndex(one => one.productId === productId);
    this.btnLeft.visible = this.btnRight.visible = this.products.length > 1;
    this.pages.swing(this.btnLeft, this.btnRight);
    this.refresh();
  }

  protected override addModelEvents(): void {
    const { PRODUCT_UPDATE_CHANGE, BUSINESS_LIST_CHANGE } = BusinessEvents;
    for (const event of [PRODUCT_UPDATE_CHANGE, BUSINESS_LIST_CHANGE]) {
      App.getModel('BusinessModel').addEventListen(event, this.refresh, this);
    }
  }

  private refresh(): void {
    this.pages.shown.data = this.products[this.index] ?? null;
  }

  private turn(direction: 1 | -1): void {
    // index must not move during a turn, or it would run ahead of the page shown.
    if (this.pages.isTurning) return;
    const { length } = this.products;
    // Adding length keeps the remainder from going negative: with five products, going back from 0
    // gives (0 - 1 + 5) % 5 = 4, and going on from 4 gives 0.
    this.index = (this.index + direction + length) % length;
    this.pages.next.data = this.products[this.index]!;
    this.pages.turn(direction);
  }
}
