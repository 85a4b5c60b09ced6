/*
 * Offers one wish or ten on a button and decides at the tap how it is paid. Setting data hands
 * over the order and runs refresh, which shows the first that applies: free, tokens, or the price
 * in diamonds. A tap follows the same order and ends in the shop panel if tokens are missing; from
 * there offerExchange and exchange can buy diamonds and tokens in one batch. refresh writes
 * freeCount and wish only reads it, so refresh has to run after the day's count changes.
 */
import { priceOf } from '#common/buy/money';
import type { QuickBuyPanel } from '#common/buy/QuickBuyPanel';
import { discountCard, discountTenths } from '#common/buy/tokenDiscount';
import { StoreEvents } from '#common/events/StoreEvents';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { WishConfHelp } from '#config/helpers/WishConfHelp';
import { eItemType, eVirtualType } from '#config/itemTypes';
import { eStoreType, type ShopGoodsConf } from '#config/rows/shop';
import { eCard } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { getAttrIconPath } from '#core/res/iconPaths';
import { openAndFill } from '#core/windows/openAndFill';
import { releaseTree } from '#core/windows/releaseTree';
import { Button, Ev, type Parts } from '#engine';
import { color, role, type } from '#engine/skin/tokens';
import { UseItemWishView } from '../dialogs/UseItemWishView.ts';
import { LotteryType } from '../LotteryCtrl.ts';

export enum WishButtonDataType {
  FREE = 0,
  ONCE = 1,
  TEN_TIMES = 2,
}

export interface WishOrder {
  /** The number by which the server knows the wish, and that of a free one. */
  index: number;
  /**
   * Only TEN_TIMES is told from the rest; any other type counts as one wish.
   */
  type: WishButtonDataType;
  free?: number;
}

/**
 * The pool whose single wish can be free: refresh compares the order's index with that of this
 * pool.
 */
const STANDING_POOL = 1;
/** Of the tokens' store: a single one, and ten in a pack. */
const [SINGLE, PACK, PACK_SIZE] = [1, 2, 10];

export interface WishButton extends Parts<'WishButtonSkin'> {}

/** Makes a wish, or ten at once: for nothing, for tokens, or it sells those that are missing. */
export class WishButton extends Button {
  /** Free wishes left; none for all buttons but the one that has them. */
  private freeCount = 0;
  private readonly tokenId = WishConfHelp.getWishCommConf().tokenItemId;
  private order: WishOrder | null = null;

  constructor() {
    super();
    this.skinName = 'WishButtonSkin';
    // For as long as it exists, whatever its page does.
    this.on(Ev.TAP, this.wish, this);
    App.getModel('StoreModel').addEventListen(StoreEvents.UPDATE_STORE_DISCOUNT_INFO, this.showDiscount, this);
  }

  $onClose(): void {
    // The listener was added with this button as its owner, and has to go with it.
    App.getModel('StoreModel').removeAll(this);
    releaseTree(this);
  }

  get data(): WishOrder | null {
    return this.order;
  }
  set data(value: WishOrder | null) {
    this.order = value;
    this.refresh();
  }

  private get isTen(): boolean {
    return this.order?.type === WishButtonDataType.TEN_TIMES;
  }

  private get count(): number {
    return this.isTen ? PACK_SIZE : 1;
  }

  private get tokens(): number {
    return App.getModel('BagModel').getItemNum(this.tokenId);
  }

  // ---- what it says

  refresh(): void {
    // Without an order the button keeps its last look, and wish does nothing either.
    if (!this.order) return;
    const { isTen, count } = this;
    const ink = isTen ? color.white : role.text;
    Object.assign(this.labName, { size: isTen ? 34 : type.button.size, textColor: ink });
    this.labConsume.textColor = ink;
    this.grpDiscount.visible = isTen;
    this.labName.text = App._T.find(isTen ? 'TEN_TIMES' : 'ONCE') + App._T.find('WISH');
    this.imgBtn.source = isTen ? 'wish_json.btn_qy_yellow_sm' : 'wish_json.btn_qy_orange_sm';
    const standing = WishConfHelp.getWishPoolConf(STANDING_POOL)?.indexs.one;
    const used = App.getModel('WishModel').getInfo().freeUsed ?? 0;
    // One free wish in the config and none used gives 1; an order with any other index gets 0.
    this.freeCount = this.order.index === standing ? WishConfHelp.getWishCommConf().freeWishCount - used : 0;
    if (this.freeCount > 0) this.showCost('免费', '');
    else if (this.tokens >= count) {
      this.showCost(count, ItemConfHelp.getItemIcon(ItemConfHelp.getItemConf(this.tokenId), eItemType.ITEM));
    } else {
      const diamonds = getAttrIconPath(RoleAttrConst.getVirtualTypeKey(eVirtualType.diamond));
      // The price of all the wishes at once: 30 a token reads 300 on the button for ten. Empty
      // until the store's list is there.
      this.showCost(this.goods ? priceOf(this.goods).count * count : '', diamonds);
    }
    this.showDiscount();
    // The store's event calls showDiscount and not refresh, which would send this request again
    // each time.
    if (isTen) App.getCtrl('StoreCtrl').CDiscountInfo();
  }

  private showCost(text: string | number, icon: string): void {
    this.labConsume.text = `${text}`;
    this.imgMoney.source = icon;
    this.imgMoney.visible = this.imgMoney.includeInLayout = icon !== '';
  }

  /** The badge tells of the cards to those who have none, too. */
  private showDiscount(): void {
    const tenths = discountTenths();
    // Ten tenths are the full price, so the badge needs a value below that.
    const isCheaper = this.isTen && tenths < 10 && !AppVars.isAd;
    for (const part of [this.imgDiscount, this.labCard, this.labZe, this.imgTips, this.imgXin])
      part.visible = isCheaper;
    this.labZe.text = `${tenths}`;
    this.labCard.text = discountCard() === eCard.WEEK ? '星光卡' : '星耀卡';
    this.imgXin.source = 'wish_json.wb_tab_4';
  }

  // ---- what it does

  private wish(): void {
    if (!this.order) return;
    // An order without a free number falls back on its index.
    const { index, type, free = index } = this.order;
    const isFree = this.freeCount > 0;
    // With 7 tokens the button for ten goes to the shop, while the one for a single wish goes on.
    if (!isFree && this.tokens < this.count) return this.sellTokens();
    if (isFree || UseItemWishView.bUseAuto) {
      App.getCtrl('LotteryCtrl').CLotteryDo(LotteryType.WISH, isFree ? free : index);
    } else App.ViewMgr.open(App.ViewConf.UseItemWishView, [type, index]);
  }

  private get goods(): ShopGoodsConf | null {
    return App.getModel('StoreModel').getGoodConf(eStoreType.QI_YUAN, this.tokenId, SINGLE);
  }

  private sellTokens(): void {
    const { goods } = this;
    // The store has not been listed yet.
    if (!goods) return App.TipsCtrl.popTip(App._T.find('PopTips3'));
    // This count is the price of one token; this.count below is the number of wishes. With 7
    // tokens in hand, ten wishes ask the panel for 10 - 7 = 3.
    const { id, count } = priceOf(goods);
    openAndFill<QuickBuyPanel>(App.ViewConf.QuickBuyPanel, null, panel => {
      panel.setGoodsInfo(eStoreType.QI_YUAN, this.tokenId, eItemType.ITEM, this.count - this.tokens);
      panel.setSinglePrice(RoleAttrConst.getVirtualTypeKey(id), count);
      panel.setRedDiamondCanExchange(new CallFunc(this.offerExchange, this));
    });
  }

  /** Red diamonds make up for the others that are missing. */
  private offerExchange(missing: number, tokens: number): void {
    App.ViewMgr.close('QuickBuyPanel');
    // One for one: 50 missing diamonds are offered for 50 red ones.
    const money = (id: eVirtualType) => ({ type: eItemType.VIRTUAL_MONEY, id, count: missing });
    const offer = {
      content: '紫钻不足',
      item1: money(eVirtualType.redDiamond),
      item2: money(eVirtualType.diamond),
      btnLabels: ['兑 换', '取 消'],
      cbOk: new CallFunc(() => this.exchange(missing, tokens), this),
    };
    App.ViewMgr.open(App.ViewConf.DiamondTipsView, [offer]);
  }

  private exchange(missing: number, tokens: number): void {
    const diamonds = ShopGoodsConfHelp.getFastShopGoodsConf(eVirtualType.diamond)!;
    // Ten go as one pack, other numbers as singles: 10 is one of PACK, 3 are three of SINGLE.
    const pack = tokens === PACK_SIZE ? { id: PACK, count: 1 } : { id: SINGLE, count: tokens };
    // The diamonds stand first in the batch, as they are to pay for the tokens after them; only
    // the tokens leave their award unhidden.
    App.getCtrl('StoreCtrl').CBatchBuyGoods([
      { type: diamonds.type, id: diamonds.id, count: missing, hideAward: true },
      { type: eStoreType.QI_YUAN, ...pack, hideAward: false },
    ]);
  }
}
