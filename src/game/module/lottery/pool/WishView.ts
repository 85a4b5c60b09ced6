/*
 * Holds the two pool pages, shows one at a time and slides between them. open takes the last index
 * from the WishModel, and close writes it back. A change of pools, the advert setting and the end
 * of a slide all lead to showAgain, which goes through show to enter, where the page is closed and
 * set up anew. While isAnim is set, showAgain and slide do nothing, so the end of the slide calls
 * showAgain itself to catch up. Apart from this, a paper plane floats in a loop and dives when a
 * wish has been made.
 */
import { bob } from '#common/bob';
import { SettingEvents } from '#common/events/SettingEvents';
import { RoomView } from '#common/RoomView';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { AD_ITEM_ID } from '#config/AdType';
import { WishConfHelp } from '#config/helpers/WishConfHelp';
import { eItemType } from '#config/itemTypes';
import { eStoreType } from '#config/rows/shop';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { SettingKey } from '#core/SettingKey';
import { usableRect } from '#core/stage/screen';
import { Ease, type Group, type Parts, Tween } from '#engine';
import { WishModel } from '../WishModel.ts';
import type { BaseWishView } from './BaseWishView.ts';

const EVENING = 'assets/ui/places/wishWeek/evening.jpg';
const SLIDE = 200;
/** A page leaves the screen, however wide that is. */
const FAR = 960;
/** Where the plane floats until the next wish, and how long it takes to the water. */
const AIR = { left: 100, bottom: 1004, rotation: -14, scaleX: 1, scaleY: 1, alpha: 1 };
const BELOW_TITLE = 260;
const [DIVE, FLOAT] = [400, 1600];
/** The coupons' place in the purse. */
const COUPONS = 3;

export interface WishView extends Parts<'WishViewSkin'> {}

/** The wishing pool: the one that is always there, and this week's own. */
export class WishView extends RoomView {
  /**
   * A place in both pages and ids, so 0 or 1.
   */
  private curIndex = 0;
  private isAnim = false;
  /**
   * Set once the arrows have begun to bob; from then on they are only paused and resumed.
   */
  private bRunLRBtnEff = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'WishViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.grpGdyh.visible = GameWinManager.getIsOpen(SystemInfo.WEIFARE_SP_SHOP, false) && !AppVars.isAd;
    // WishButton takes its price from this list and shows none until it is there.
    if (!App.getModel('StoreModel').bCache(eStoreType.QI_YUAN)) {
      App.getCtrl('StoreCtrl').CGetGoodsList(eStoreType.QI_YUAN);
    }
    // COUPONS is the place of the advert item in this list, counted from zero, and must change
    // with the order.
    this.setMoneyTopBar([
      { attrEnum: AttrEnum.redDiamond, bRunNum: true },
      { attrEnum: AttrEnum.diamond, bRunNum: true },
      { itemId: WishConfHelp.getWishCommConf().tokenItemId, storeType: eStoreType.QI_YUAN },
      { itemId: AD_ITEM_ID },
    ]);
    const explain = () => App.ViewMgr.open(App.ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM]);
    this.bagMoneyTopBar!.bingSpecialAddBtnCb(COUPONS, new CallFunc(explain, this));
    this.addTouchEvent(this.eBackBtn, this.closeSelf);
    this.addTouchEvent(this.btnL, () => this.slide(-1));
    this.addTouchEvent(this.btnR, () => this.slide(1));
    this.addTouchEvent(this.grpGdyh, this.openSupplies);
    this.float();
  }

  protected override addModelEvents(): void {
    const model = App.getModel('WishModel');
    model.addEventListen(WishModel.ON_WISH_POOL_CHANGE, this.showAgain, this);
    model.addEventListen(WishModel.ON_LOTTERY_DO, this.fly, this);
    const advert = SettingEvents.createEventName(SettingKey.WISH_AD_BTN_TIME);
    App.getModel('SettingModel').addEventListen(advert, this.showAgain, this);
  }

  override open(): void {
    super.open();
    this.curIndex = App.getModel('WishModel').preOpenIdx;
    this.showAgain();
  }

  override close(): void {
    super.close();
    App.getModel('WishModel').preOpenIdx = this.curIndex;
    for (const page of this.pages) {
      Tween.removeTweens(page);
      // A page out of sight was closed when it left, or has not been opened.
      if (page.visible) page.close();
    }
    App.getModel('ClosetModel').hideMenu(false);
  }

  private openSupplies(): void {
    const { chargeTotal = 0 } = App.getModel('WeifareModel').getVipInfo() ?? {};
    GameWinManager.setWinID(SystemInfo.WEIFARE_SP_SHOP);
    Reporter.log(ClientReportDataType.wishGdyhBtn, -1, chargeTotal > 0 ? '1' : '0');
  }

  /** A ticket, folded into a plane, dives into the pool while the water comes up. */
  private fly(): void {
    // bottom counts from the lower edge, so going from 1004 to 424 is a fall. On a width of 720
    // the plane ends at left 330.
    const pool = { left: this.width / 2 - 30, bottom: 424, rotation: 40, scaleX: 0.4, scaleY: 0.4, alpha: 0 };
    Tween.get(this.imgPlane, { override: true })
      .to(pool, DIVE, Ease.quadIn)
      .wait(DIVE)
      .call(() => this.float());
  }

  private float(): void {
    const { imgPlane } = this;
    // On a low screen it keeps below the title.
    const bottom = Math.min(AIR.bottom, usableRect().height - BELOW_TITLE);
    // bottom comes after AIR and wins over its 1004: a usable height of 1200 gives 940. AIR also
    // undoes the turn, the shrinking and the fading of the dive.
    Object.assign(imgPlane, AIR, { bottom });
    Tween.get(imgPlane, { override: true, loop: true })
      .to({ bottom: bottom + 8 }, FLOAT, Ease.sineInOut)
      .to({ bottom }, FLOAT, Ease.sineInOut);
  }

  // ---- its pages

  private get pages(): readonly [BaseWishView, BaseWishView] {
    return [this.view1, this.view2];
  }

  private get ids(): readonly number[] {
    return App.getModel('WishModel').getWishPoolInfo()?.ids ?? [];
  }

  /** There may be other pools by now, or fewer. */
  private showAgain(): void {
    if (this.isAnim) return;
    // If the second pool is gone, 1 becomes 0; with no pools the limit is -1 and the outer max
    // still gives 0.
    this.curIndex = Math.max(0, Math.min(this.curIndex, this.ids.length - 1));
    this.showArrows();
    this.show(this.curIndex);
  }

  private showArrows(): void {
    const { btnL, btnR } = this;
    btnL.visible = btnR.visible = this.ids.length > 1;
    if (!btnL.visible) {
      Tween.pauseTweens(btnL);
      Tween.pauseTweens(btnR);
    } else if (this.bRunLRBtnEff) {
      Tween.resumeTweens(btnL);
      Tween.resumeTweens(btnR);
    } else {
      this.bRunLRBtnEff = true;
      this.validateNow();
      bob(btnL, -1);
      bob(btnR, 1);
    }
  }

  private show(index: number): void {
    const [page, other] = [this.pages[index]!, this.pages[1 - index]!];
    if (other.visible) this.leave(other);
    if (!this.enter(page, index)) return;
    // A page that slid out was left beside the screen with alpha 0, so its place is set anew.
    Tween.removeTweens(page);
    Object.assign(page, { alpha: 1, horizontalCenter: 0 });
    this.imgEvening.alpha = index;
  }

  /** Sets the page up, also if it is the one on show. */
  private enter(page: BaseWishView, index: number): boolean {
    const id = this.ids[index];
    if (!id) return false;
    // The page may be on show already; closing it stops its countdown before initUI sets things up
    // again.
    page.close();
    // Only the second one has its own light.
    if (index) this.imgEvening.source = EVENING;
    // Has to come before initUI, which in both pages returns early without a pool id.
    page.poolId = id;
    page.initUI();
    page.open();
    page.visible = true;
    return true;
  }

  private leave(page: BaseWishView): void {
    page.close();
    page.visible = false;
  }

  /** Both arrows lead to the other page, each from its own side. What comes meanwhile reaches the page that is coming. */
  private slide(direction: 1 | -1): void {
    const next = 1 - this.curIndex;
    const [page, other] = [this.pages[this.curIndex]!, this.pages[next]!];
    // enter stands last in the test, as it already opens the other page; if that has no pool,
    // nothing has changed yet.
    if (this.isAnim || !this.enter(other, next)) return;
    page.close();
    this.isAnim = true;
    // The right arrow gives a positive far: the new page comes from the right, the old one goes
    // left. A width of 720 gives 960, one of 1100 gives 1100.
    const far = direction * Math.max(this.width, FAR);
    Object.assign(other, { alpha: 0, horizontalCenter: far });
    Tween.get(this.imgEvening, { override: true }).to({ alpha: next }, SLIDE);
    Tween.get(page, { override: true }).to({ alpha: 0, horizontalCenter: -far }, SLIDE);
    Tween.get(other, { override: true })
      .to({ alpha: 1, horizontalCenter: 0 }, SLIDE)
      .call(() => {
        // Must be cleared before showAgain, which would otherwise return at once and miss what
        // changed during the slide.
        this.isAnim = false;
        page.visible = false;
        this.curIndex = next;
        this.showAgain();
      });
  }
}
