import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { ItemData } from '#config/ItemData';
import { eItemType, eVirtualType } from '#config/itemTypes';
import { eShopGoodsLimitType, type ShopGoodsConf } from '#config/rows/shop';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { formatLang, StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { openDiamonds } from '#core/utils/diamonds';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { describeItem } from '../describeItem.ts';
import { StoreEvents } from '../events/StoreEvents.ts';
import { InputNumCom } from '../widgets/numbers/InputNumCom.ts';
import { balanceOf, priceOf, shortOf } from './money.ts';

export interface QuickBuyPanelEx extends Parts<'QuickBuyPanelExSkin'> {}

/** Sells some of one thing on the spot. Whoever opens it says what: `setGoodsInfo` or `setGoodsInfo1`. */
export class QuickBuyPanelEx extends BaseUxView {
  protected goodsConf: ShopGoodsConf | null = null;
  /** What the goods hold. */
  protected itemData = new ItemData();
  /** Purchases: each brings a whole pack. */
  protected buyCount = 1;
  private most = 1;

  constructor(layer: Group) {
    super(layer);
    this.initSkin();
  }

  protected initSkin(): void {
    this.skinName = 'QuickBuyPanelExSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBuy, this.clickBuy);
    this.addTouchEvent(this.btnCancel, this.closeSelf);
    this.addEvent(InputNumCom.NUMBER_CHANGE_EVENT, this.inputNumCon, this.updatePrice);
  }

  protected override addModelEvents(): void {
    App.getModel('StoreModel').addEventListen(StoreEvents.UPDATE_STORE_PRICE, this.updateItemPrice, this);
  }

  /** The item as the quick-buy store sells it; `most` purchases at once. */
  setGoodsInfo(itemId: number, count = 1, most?: number): void {
    const row = ShopGoodsConfHelp.getFastShopGoodsConf(itemId);
    if (!row) return;
    const isItem = row.goods[0]!.type === eItemType.ITEM;
    // The player counts items, not packs.
    const unit = isItem ? packOf(row) : 1;
    this.setGoods(row, Math.min(count, row.limitCount), unit, most ?? row.limitCount);
    if (!isItem) this.slotItem.setCount(this.buyCount * packOf(row));
  }

  /** Goods of any store; the slot may show another text than their number. */
  setGoodsInfo1(row: ShopGoodsConf, count = 1, text?: string): void {
    this.setGoods(row, count, 1, row.limitCount);
    if (text !== undefined) this.slotItem.setCount(packOf(row), true, text);
  }

  private setGoods(row: ShopGoodsConf, count: number, unit: number, most: number): void {
    this.goodsConf = row;
    this.buyCount = count;
    this.most = most;
    this.itemData = new ItemData(row.goods[0]);
    this.slotItem.data = row.goods[0]!;
    this.labItemName.text = this.itemName;
    this.labDes.text = describeItem(this.itemData);
    this.setTile();
    // In this order: a number above the maximum would be refused.
    this.inputNumCon.add_num = unit;
    this.inputNumCon.maxNum = most * unit;
    this.inputNumCon.num = count * unit;
    if (App.getModel('StoreModel').bCache(row.type)) this.updateItemPrice(row.type);
    else App.getCtrl('StoreCtrl').CGetGoodsList(row.type);
  }

  protected get itemName(): string {
    return this.itemData.itemConfig?.name ?? '';
  }

  protected setTile(): void {
    this.title = `${this.itemName}${App._T.find('TITLE33')}`;
  }

  /** The store's list has come. */
  protected updateItemPrice(store: number): void {
    const row = this.goodsConf;
    if (store !== row?.type || !App.getModel('StoreModel').getGoodConf(store, this.itemData.id, row.id)) return;
    const price = priceOf(row);
    this.imgMoney.source = ItemConfHelp.getItemIcon(new ItemData(price).itemConfig, price.type);
    // Goods with several prices are sold one at a time.
    const isSingle = 'type' in row.price;
    this.grpInput.visible = this.grpInput.includeInLayout = isSingle;
    this.labCount.visible = this.labCount.includeInLayout = !isSingle || row.buyLimitCount !== undefined;
    this.grpLabContent.visible = true;
    this.inputNumCon.maxNum = Math.min(this.most, Math.max(1, this.purchasesLeft(row))) * this.inputNumCon.add_num;
    this.updatePrice();
    if (!row.buyLimitCount) return;
    const left = this.leftText(row, row.buyLimitCount);
    this.labCount.textFlow = StringUtils.parseHtmlText(isSingle ? left : `${this.costText(row)}<br>${left}`);
  }

  private costText(row: ShopGoodsConf): string {
    const { count, ...price } = priceOf(row);
    const cost = `<font color=${ColorUtil.COMMON_STROKE_RED}>${count * this.buyCount}</font>`;
    const money = new ItemData(price).itemConfig?.name ?? '';
    return `是否花费${cost}${money}购买${this.itemName}x${this.buyCount * packOf(row)}？`;
  }

  private leftText(row: ShopGoodsConf, [period, limit]: [period: number, count: number]): string {
    const words = App._T.find(period === eShopGoodsLimitType.Week ? 'ShopTips13' : 'ShopTips12');
    return formatLang(words, this.purchasesLeft(row), limit);
  }

  private purchasesLeft({ type, id, buyLimitCount }: ShopGoodsConf): number {
    if (!buyLimitCount) return Number.POSITIVE_INFINITY;
    return buyLimitCount[1] - (App.getModel('StoreModel').getGoodsData(type, id)?.buyCount ?? 0);
  }

  /** The player has changed the number. */
  protected updatePrice(): void {
    const row = this.goodsConf;
    if (!row) return;
    this.buyCount = Math.floor(this.inputNumCon.num / this.inputNumCon.add_num);
    this.labUseMoney.text = String(priceOf(row).count * this.buyCount);
  }

  protected clickBuy(): void {
    const row = this.goodsConf;
    // The price shows when the store has been listed: nobody pays what she hasn't seen.
    if (!row || !App.getModel('StoreModel').bCache(row.type)) return App.TipsCtrl.popTip(App._T.find('PopTips3'));
    if (this.purchasesLeft(row) <= 0) return App.TipsCtrl.popTip('次数不足');
    if (this.buyCount < 1) return App.TipsCtrl.popTip(App._T.find('PopTips1'));
    const price = priceOf(row);
    const cost = price.count * this.buyCount;
    if (cost <= balanceOf(price)) {
      App.getCtrl('StoreCtrl').CBuyGoods(row.type, row.id, this.buyCount);
      this.closeSelf();
    } else if (price.type === eItemType.VIRTUAL_MONEY && price.id === eVirtualType.diamond) {
      openDiamonds(cost, new CallFunc(this.closeSelf, this));
    } else {
      this.moneyUnEnough(new ItemData(price).itemConfig?.name ?? '');
    }
  }

  protected moneyUnEnough(currency: string): void {
    App.TipsCtrl.popTip(shortOf(currency));
  }
}

/** So many items are in one purchase. */
function packOf({ goods }: ShopGoodsConf): number {
  return goods[0]!.count;
}

registerClasses({ QuickBuyPanelEx });
