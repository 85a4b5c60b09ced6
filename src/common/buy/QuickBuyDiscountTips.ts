import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ShopGoodsConfHelp } from '#config/helpers/ShopGoodsConfHelp';
import { ItemData } from '#config/ItemData';
import { eStoreType, type ShopGoodsConf } from '#config/rows/shop';
import { discounted } from '#config/rules/tokenPacks';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import type { SDiscountInfo } from '#proto/gen/store';
import { StoreEvents } from '../events/StoreEvents.ts';
import { priceOf } from './money.ts';
import { discountTenths, weeklyPacks } from './tokenDiscount.ts';

/** Ten tokens in one. */
const PACK = 2;

export interface QuickBuyDiscountTips extends Parts<'QuickBuyDiscountTipsSkin'> {}

/** Asks whether to buy ten wish tokens for less, as the privilege cards allow some times a week. */
export class QuickBuyDiscountTips extends BaseUxView {
  private packsLeft = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'QuickBuyDiscountTipsSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBuy, this.clickBuy);
    this.addTouchEvent(this.btnCancel, this.closeSelf);
  }

  protected override addModelEvents(): void {
    App.getModel('StoreModel').addEventListen(StoreEvents.UPDATE_STORE_DISCOUNT_INFO, this.updataDiscount, this);
  }

  override open(token: ItemData): void {
    super.open();
    this.title = '购买祈愿劵';
    const pack = this.pack;
    const price = pack && priceOf(pack);
    this.imgItem.source = ItemConfHelp.getItemIcon(token.itemConfig, token.type);
    this.imgMoney.source = price ? ItemConfHelp.getItemIcon(new ItemData(price).itemConfig, price.type) : '';
    App.getCtrl('StoreCtrl').CDiscountInfo();
  }

  private get pack(): ShopGoodsConf | undefined {
    return ShopGoodsConfHelp.getShopGoodsConf(eStoreType.QI_YUAN, PACK);
  }

  private updataDiscount({ weekCardUseCnt, monthCardUseCnt }: SDiscountInfo): void {
    const { pack } = this;
    if (!pack) return;
    const tenths = discountTenths();
    const all = weeklyPacks();
    // A card that has run out took its packs with it.
    this.packsLeft = Math.max(0, all - weekCardUseCnt - monthCardUseCnt);
    this.labBuy.text = String(discounted(priceOf(pack).count, tenths));
    this.labTips0.text = `是否使用星耀卡，${tenths}折购买${pack.goods[0]!.count}张祈愿劵`;
    this.labTips.text = `（本周特权剩余使用次数：${this.packsLeft}/${all}）`;
  }

  private clickBuy(): void {
    if (this.packsLeft <= 0) return App.TipsCtrl.popTip('本周特权购买次数不足');
    App.getCtrl('StoreCtrl').CBuyGoods(eStoreType.QI_YUAN, PACK, 1);
    this.closeSelf();
  }
}

registerClasses({ QuickBuyDiscountTips });
