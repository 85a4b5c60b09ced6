import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemData, ItemDataFactory } from '#config/ItemData';
import type { eItemType } from '#config/itemTypes';
import { eStoreType } from '#config/rows/shop';
import { discounted } from '#config/rules/tokenPacks';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { getAttrIconPath } from '#core/res/iconPaths';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import type { SDiscountInfo } from '#proto/gen/store';
import { StoreEvents } from '../events/StoreEvents.ts';
import { WeifareEvents } from '../events/WeifareEvents.ts';
import { CommonTipsViewParam } from '../tips/CommonTipsViewParam.ts';
import { GameWinManager } from '../unlock/GameWinManager.ts';
import { ViewConf } from '../ViewConf.ts';
import { attributeValue, currencyItem, currencyOf, shortOf } from './money.ts';
import { discountTenths, hasCard, weeklyPacks } from './tokenDiscount.ts';

/** The goods that the discount is for: ten tokens in a pack. */
const PACK = 2;
const PACK_SIZE = 10;

export interface QuickBuyPanel extends Parts<'QuickBuyPanelSkin'> {}

/**
 * Sells wish tokens on the spot, ten of them cheaper to owners of a privilege card. Whoever opens it says what for:
 * `setGoodsInfo`, then `setSinglePrice`, and `setRedDiamondCanExchange` where red diamonds may help out.
 */
export class QuickBuyPanel extends BaseUxView {
  /** Discounted packs left this week. */
  protected discountAll = 0;
  /** The discount in tenths. */
  protected _buff = 10;
  protected buyCount = 1;
  protected storeType = eStoreType.QI_YUAN;
  protected itemData = new ItemData();
  protected moneyType = AttrEnum.diamond;
  /** Of one token. */
  protected price = 0;
  protected _cb: CallFunc | null = null;
  private used: Partial<SDiscountInfo> = {};

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'QuickBuyPanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBuy, this.clickBuy);
    this.addTouchEvent(this.btnCancel, this.closeSelf);
    this.addTouchEvent(this.grpGou, this.clickGou);
    App.getCtrl('StoreCtrl').CDiscountInfo();
  }

  protected override addModelEvents(): void {
    App.getModel('StoreModel').addEventListen(StoreEvents.UPDATE_STORE_DISCOUNT_INFO, this.updataDiscount, this);
    // A card that is bought meanwhile brings its packs.
    App.models.WeifareModel?.addEventListen(WeifareEvents.ACTOR_PRIVILEGE_CARD_CHANGE, this.cardsChanged, this);
  }

  private cardsChanged(): void {
    this.updataDiscount(this.used);
  }

  protected updataDiscount(used: Partial<SDiscountInfo>): void {
    this.used = used;
    this.discountAll = weeklyPacks() - (used.monthCardUseCnt ?? 0) - (used.weekCardUseCnt ?? 0);
    this.updateGou();
  }

  setGoodsInfo(storeType: eStoreType, itemId: number, itemType: eItemType, count = 1): void {
    this.storeType = storeType;
    this.buyCount = count;
    this.itemData = ItemDataFactory.getItemData(itemId, itemType);
    const icon = ItemConfHelp.getItemIcon(this.itemData.itemConfig, itemType);
    this.imgItem1.source = this.imgIcon.source = icon;
    this.title = this.labItemName.text = shortOf(this.itemName);
    const owned = App.getModel('BagModel').getItemNum(itemId);
    this.labHasNum.text = `(当前拥有${this.itemName}:${owned}${this.getLastWord()})`;
    this._buff = discountTenths();
    const isOffered = count > 1 && this._buff < 10 && !AppVars.isAd;
    this.grpVipCardBuy.visible = this.grpVipCardBuy.includeInLayout = isOffered;
    this.labTips.text = `使用星耀卡${this._buff}折购买`;
    this.updateGou();
    if (!App.getModel('StoreModel').bCache(storeType)) App.getCtrl('StoreCtrl').CGetGoodsList(storeType);
  }

  private get itemName(): string {
    return this.itemData.itemConfig?.name ?? '';
  }

  protected getLastWord(): string {
    return this.itemName.includes('券') ? '张' : '';
  }

  /** The currency is the attribute that holds it. */
  setSinglePrice(currency: AttrEnum, price: number): void {
    this.setPrice(currency, price);
    if (this.isDiscounted) this.updateText(PACK_SIZE);
  }

  setPrice(currency: AttrEnum, price: number): void {
    this.moneyType = currency;
    this.price = price;
    this.imgMoney.source = getAttrIconPath(currency);
    this.updateText(this.buyCount);
  }

  /** Runs once, with the diamonds that are missing and the count, when red diamonds could make up for them. */
  setRedDiamondCanExchange(callback: CallFunc): void {
    this._cb = callback;
  }

  /** The tick shows. */
  private get isDiscounted(): boolean {
    return this.imgGou.visible;
  }

  protected updateGou(): void {
    this.imgGou.visible = hasCard() && this.discountAll > 0 && this.buyCount === PACK_SIZE;
    this.updateText(this.buyCount);
  }

  protected updateText(count: number): void {
    this.labUseMoney.text = `是否花费${this.getCurrCost(count)}`;
    this.labBuyNum.text = `购买${count}${this.getLastWord()}`;
  }

  protected getCurrCost(count = this.buyCount): number {
    return discounted(this.price * (count || 1), this.isDiscounted ? this._buff : 10);
  }

  protected clickGou(): void {
    if (!this.isDiscounted) {
      if (!hasCard()) return this.offerCard();
      if (this.discountAll <= 0) return App.TipsCtrl.popTip('您本周的折扣购买次数已用完');
      this.buyCount = PACK_SIZE;
    }
    this.imgGou.visible = !this.isDiscounted;
    this.updateText(this.buyCount);
  }

  private offerCard(): void {
    const text = '您还没有星耀卡\n是否前往购买星耀卡';
    const go = new CallFunc(this.goToCards, this);
    App.ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam('暂无星耀卡', text, 2, ['前往'], go)]);
  }

  private goToCards(): void {
    GameWinManager.setWinID(SystemInfo.WEIFARE_MONTH_CARD);
    this.closeSelf();
  }

  protected clickBuy(): void {
    if (!this.checkMoney()) return;
    const store = App.getCtrl('StoreCtrl');
    if (this.isDiscounted) {
      if (this.discountAll <= 0) return this.goToCards();
      store.CBuyGoods(eStoreType.QI_YUAN, PACK, 1);
    } else {
      const goods = App.getModel('StoreModel').getGoodConf(this.storeType, this.itemData.id);
      // The store has not been listed yet.
      if (!goods) return App.TipsCtrl.popTip(App._T.find('PopTips3'));
      store.CBuyGoods(this.storeType, goods.id, this.buyCount);
    }
    this.closeSelf();
  }

  /** Whether the player can pay; else it helps her to. */
  protected checkMoney(): boolean {
    const missing = this.getCurrCost() - attributeValue(this.moneyType);
    if (missing <= 0) return true;
    const isDiamond = this.moneyType === AttrEnum.diamond;
    if (isDiamond && this._cb && attributeValue(AttrEnum.redDiamond) >= missing) {
      const exchange = this._cb;
      this._cb = null;
      exchange.exep([missing, this.buyCount]);
    } else if (AppVars.isAd) {
      App.TipsCtrl.popTip(shortOf(currencyItem(currencyOf(this.moneyType)).itemConfig?.name ?? ''));
      this.closeSelf();
    } else {
      const answered = (recharges: number) => recharges && this.closeSelf();
      App.ViewMgr.open(ViewConf.DiamondNotEnoughView, [new CallFunc(answered, this)]);
    }
    return false;
  }
}

registerClasses({ QuickBuyPanel });
