/*
 * Leads her from shop to shop on the pedlar's cart. The strip is filled once on opening and its
 * selected index is the one record of where she is; arrows, taps and changes in the bag or the
 * shops all end in `onTabSelect`, which draws the front page from it. Two pages take turns:
 * `infoType` says which is in front, and the other slides away with the shop it had. Leaving
 * either closes the window at once or shrinks the cart into its entry first.
 */
import { showCoupons } from '#common/advert/coupons';
import { bob } from '#common/bob';
import { BagEvents } from '#common/events/BagEvents';
import { BusinessEvents } from '#common/events/BusinessEvents';
import { showHomeAvatar } from '#common/homeAvatar';
import { shrinkIntoEntry } from '#common/shrinkIntoEntry';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { type DisplayObject, Ease, Ev, type Group, type Parts, Tween } from '#engine';
import { size } from '#engine/skin';
import type { Business } from '#proto/gen/business';
import type { MainUIView } from '../mainUI/MainUIView.ts';

/** Where a page stands on the cart, and how far beside it the next one waits. */
const [SHELVES, ASIDE] = [77, 200];
/**
 * In milliseconds, for the pages and for the fade on opening; the wheels take twice as long.
 */
const SLIDE = 200;
/**
 * The width of a flap in its skin.
 */
const FLAP = 137;
const HOME = 400;
/** A turn of the wheels from shop to shop. */
const TURN = 72;

export interface CommodityShopView extends Parts<'CommodityShopViewSkin'> {}

/** The pedlar's cart: what the shops of the street lack to make more. */
export class CommodityShopView extends BaseUxView {
  protected override lowest = size.stage.h;
  /** Which of the two pages is in front. */
  protected infoType = 0;
  /**
   * True while the pages slide. The arrows do nothing meanwhile, since a second move would need
   * the page that is still leaving.
   */
  protected isAnim = false;
  /**
   * Kept from `open` for `showAction`, which takes no argument.
   */
  private isPlaced = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CommodityShopViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    // Beside adverts he sells nothing for money: a smaller cart will do.
    this.currentState = AppVars.isAd ? 'low' : 'whole';
    this.addTouchEvent(this.eBackBtn, () => this.closeSelf(true));
    this.addTouchEvent(this.imgLeft, () => this.onTouchEvent(-1));
    this.addTouchEvent(this.imgRight, () => this.onTouchEvent(1));
    // Wrapped, because the event would otherwise arrive as `isDelay` and count as true. A tap on a
    // flap redraws the front page where it stands, without a slide.
    this.addEvent(Ev.ITEM_TAP, this.eCityList, () => this.onTabSelect());
    bob(this.imgLeft, -1);
    bob(this.imgRight, 1);
  }

  /** With true it stands there at once. */
  override open(isPlaced = false): void {
    // Set before `super.open`, so that it is there when the window is shown.
    this.isPlaced = isPlaced;
    this.infoType = 0;
    showHomeAvatar(false);
    App.getModel('BusinessModel').setCloCommodityShopRed();
    this.updataCityList();
    super.open();
    // Needs the filled strip and its selection. Only this call lets the shelves fill one by one.
    this.onTabSelect(true);
  }

  protected override addModelEvents(): void {
    // The page is drawn anew but the strip isn't, so the index still points to the same shop after
    // she has got its last drawing.
    const redraw = () => this.onTabSelect();
    App.getModel('BusinessModel').addEventListen(BusinessEvents.BUSINESS_LIST_CHANGE, redraw, this);
    for (const event of [BagEvents.ADD_ITEMS, BagEvents.UPDATE_ITEMS, BagEvents.DEL_ITEM])
      App.getModel('BagModel').addEventListen(event, redraw, this);
  }

  override showAction(): void {
    if (!this.isPlaced) return this.openAnim();
    super.showAction();
  }

  private openAnim(): void {
    this.alpha = 0;
    Tween.get<DisplayObject>(this, { override: true }).to({ alpha: 1 }, SLIDE);
    super.showAction(VIEW_ACTION_SCALE);
  }

  // ---- the shops

  /** Those that still lack something. The strip keeps them while she looks on. */
  private updataCityList(): void {
    const shops = App.getModel('BusinessModel').getCommodityShopList();
    UxUtils.setList(this.eCityList, shops);
    // Three shops take 411; six would take 822 and get the 685 of the group, with the rest to be
    // scrolled to.
    this.eScroller1.width = Math.min(FLAP * shops.length, this.grpCity.width);
    this.eCityList.selectedIndex = 0;
  }

  /**
   * Counted in the strip and not in the model, whose list gets shorter as she completes shops.
   */
  private get shops(): number {
    return this.eCityList.rowCount;
  }

  private onTabSelect(isDelay = false): void {
    const index = this.eCityList.selectedIndex;
    this.imgLeft.visible = index > 0;
    this.imgRight.visible = index < this.shops - 1;
    const shop = this.eCityList.selectedItem as Business | undefined;
    // With no shop selected the page keeps what it had.
    if (shop) this.front.data = { businessId: shop.businessId, index, isDelay };
    this.updataItem();
  }

  private updataItem(): void {
    showCoupons(this);
  }

  private get front() {
    return this.infoType ? this.baseInfo2 : this.baseInfo1;
  }

  private get behind() {
    return this.infoType ? this.baseInfo1 : this.baseInfo2;
  }

  /** To the shop before, or the next one: he pushes his cart on. */
  private onTouchEvent(direction: 1 | -1): void {
    const next = this.eCityList.selectedIndex + direction;
    // The ends of the strip are checked here too, not just by hiding the arrows.
    if (this.isAnim || next < 0 || next >= this.shops) return;
    this.isAnim = true;
    this.eCityList.selectedIndex = next;
    // Turned before `onTabSelect`, so that the new shop is drawn on the page that comes in and the
    // leaving one stays as it was.
    this.infoType = 1 - this.infoType;
    this.onTabSelect();
    const { front, behind } = this;
    const { children } = this.grpShowAction;
    // The front page takes the higher of the two places. They swap depth between themselves and
    // stay below the canopy.
    this.grpShowAction.setChildIndex(front, Math.max(children.indexOf(front), children.indexOf(behind)));
    // Going on, the new page starts at 277 and stops at 77, while the old one leaves for -123;
    // going back, the sides are swapped.
    Object.assign(front, { x: SHELVES + ASIDE * direction, alpha: 0, visible: true });
    Tween.get<DisplayObject>(front, { override: true }).to({ x: SHELVES, alpha: 1 }, SLIDE);
    Tween.get<DisplayObject>(behind, { override: true })
      .to({ x: SHELVES - ASIDE * direction, alpha: 0 }, SLIDE)
      .set({ visible: false })
      .call(() => {
        // Only now, with the old page hidden, may it be used for the next shop.
        this.isAnim = false;
      });
    this.showFlap(next);
    this.roll(direction);
  }

  /**
   * Scrolls just far enough to show the whole flap. With 685 in view from 0, flap 5 reaches from
   * 685 to 822, so the strip goes to 137; a flap that is already in full view moves nothing.
   */
  private showFlap(index: number): void {
    const { eScroller1, eCityList } = this;
    const [from, to] = [index * FLAP, (index + 1) * FLAP];
    if (to > eCityList.scrollX + eScroller1.width) eScroller1.scrollTo({ x: to - eScroller1.width });
    else if (from < eCityList.scrollX) eScroller1.scrollTo({ x: from });
  }

  private roll(direction: 1 | -1): void {
    for (const wheel of [this.imgWheel1, this.imgWheel2]) {
      // Added to where the wheel is now, since the next move may start while it still turns.
      const rotation = wheel.rotation + TURN * direction;
      Tween.get<DisplayObject>(wheel, { override: true }).to({ rotation }, 2 * SLIDE, Ease.quadOut);
    }
    Tween.get<DisplayObject>(this.imgDrum, { override: true })
      .to({ rotation: 9 }, 60)
      .to({ rotation: -9 }, 110)
      .to({ rotation: 6 }, 90)
      .to({ rotation: 0 }, 80);
  }

  // ---- leaving

  /** When he has nothing left, the cart goes back into its entry, and that ends with it. */
  override closeSelf(atOnce?: boolean): void {
    // The back button passes true. A window that isn't shown has nothing to shrink.
    if (atOnce === true || !this.isShow()) return super.closeSelf();
    this.touchChildren = false;
    // These two lie outside the shrinking group, so they need a fade of their own.
    for (const part of [this.backdrop, this.grpHead])
      Tween.get<DisplayObject>(part, { override: true }).to({ alpha: 0 }, HOME);
    // The window really closes only when the cart has arrived.
    shrinkIntoEntry(this.grpShowAction, SystemInfo.COMMODITY_SHOP, () => super.closeSelf());
  }

  override close(): void {
    super.close();
    // Undoes what `open` did to the avatar.
    showHomeAvatar(true);
    App.ViewMgr.getView<MainUIView>('MainUIView')?.updataLeftList(true);
  }
}
