import { AD_ITEM_ID } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import type { ExchangeSysView } from '../lift/ExchangeSysView.ts';

const [PACKS, SUPPLIES] = [0, 1];

const diamonds = { attrEnum: AttrEnum.diamond, bRunNum: true };
const redDiamonds = { attrEnum: AttrEnum.redDiamond, bRunNum: true };
const coins = [{ attrEnum: AttrEnum.starCoin }, { attrEnum: AttrEnum.goldCoin }];
/** What she pays with, by pages. */
const PURSES = [
  [diamonds, ...coins],
  [diamonds, { itemId: AD_ITEM_ID }, ...coins],
  [redDiamonds, diamonds, ...coins],
  [redDiamonds, diamonds, ...coins],
];
const COUPONS = 1;

export interface ShopPanel extends Parts<'ShopPanelSkin'> {}

/** The market on the ground floor: what comes each day, what is free, and what diamonds buy. */
export class ShopPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'ShopPanelSkin';
    this.viewStack.removeForDelay();
  }

  protected override initUI(): void {
    this.tabBar.data = '日常礼包|免费补给|紫钻补给|红钻补给';
    this.tabBar.setCallback(() => this.onTabTouch(), this);
    // There are no packs for money beside adverts.
    this.tabBar.setItemShow(PACKS, !AppVars.isAd);
  }

  open(page = 0, ...params: unknown[]): void {
    this.viewStack.addBack();
    this.tabBar.selectedIndex = page || (AppVars.isAd ? SUPPLIES : PACKS);
    this.onTabTouch(...params);
  }

  private onTabTouch(...params: unknown[]): void {
    const page = this.tabBar.selectedIndex;
    this.viewStack.open(page, ...params);
    this.imgBanner.source = `weifare_shop_banner0${page + 1}_png`;
    const store = App.ViewMgr.getView<ExchangeSysView>('ExchangeSysView');
    store?.setMoneyTopBar(PURSES[page]!);
    // After a way to elsewhere she comes back to this page.
    App.ViewMgr.setViewParam('ExchangeSysView', [0, page]);
    const explain = () => App.ViewMgr.open(App.ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM]);
    if (page === SUPPLIES) store?.bagMoneyTopBar?.bingSpecialAddBtnCb(COUPONS, new CallFunc(explain, this));
  }
}
