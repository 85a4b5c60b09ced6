import { eSpShopType } from '#common/buy/eSpShopType';
import { balanceOf } from '#common/buy/money';
import { ShopEvents } from '#common/events/ShopEvents';
import { InputNumCom } from '#common/widgets/numbers/InputNumCom';
import { AdType } from '#config/AdType';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import type { ShopGarment } from '#config/helpers/ShopConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType, eVirtualType } from '#config/itemTypes';
import { App } from '#core/App';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import { countOwned, EARRINGS, leftOf, offerMore, surplusOf, surplusText } from './purchases.ts';

/** A number that the server refuses anyway. */
const NO_LIMIT = 99_999;

export interface ShopClothesBuyTipsView extends Parts<'ShopClothesBuyTipsViewSkin'> {}

/** Sells some pieces of a garment. */
export class ShopClothesBuyTipsView extends BaseUxView {
  private garment!: ShopGarment;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ShopClothesBuyTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE33');
    this.addTouchEvent(this.btnBuy, this.clickOk);
    this.addTouchEvent(this.btnCancel, this.closeSelf);
    this.addTouchEvent(this.btnRule, () => App.showRuleTipsById(EARRINGS));
    this.addEvent(InputNumCom.NUMBER_CHANGE_EVENT, this.inputNumCon, this.setItemNumber);
    this.addEvent(Ev.FOCUS_OUT, this.inputNumCon.editNum, this.atLeastOne);
    this.addTouchEvent(this.inputNumCon.btnReduce, this.atLeastOne);
    this.inputNumCon.refuse = () => App.TipsCtrl.popTip('已是当前可购买的最大数量');
  }

  override open(garment: ShopGarment, count = 0): void {
    this.garment = garment;
    super.open();
    const { closetConf, clothesShopConf } = garment;
    const most = leftOf(clothesShopConf);
    this.slotItem.data = { type: eItemType.CLOTHES, id: closetConf.id, count: 1 };
    this.labItemName.text = closetConf.name;
    this.labDes.text = closetConf.des;
    this.grpGroup.visible = this.grpGroup.includeInLayout = Boolean(clothesShopConf.isSp);
    this.inputNumCon.maxNum = most > 0 ? most : NO_LIMIT;
    const reachable = clothesShopConf.totalBuyLimit ? most : this.inputNumCon.maxNum;
    this.inputNumCon.num = Math.max(1, Math.min(reachable, count));
    this.setItemNumber();
  }

  protected override addModelEvents(): void {
    const { type, id } = this.price;
    if (type === eItemType.VIRTUAL_MONEY) {
      const change = RoleAttrConst.getAttrEvent(RoleAttrConst.getVirtualTypeKey(id));
      App.getModel('RoleModel').addEventListen(change, this.setItemNumber, this);
    }
    App.getModel('ShopModel').addEventListen(ShopEvents.SHOP_SPBUFF_CHANGE, this.showGroup, this, true);
  }

  private get price() {
    return this.garment.clothesShopConf.cost[0]!;
  }

  /** As many as the field says; one when it has been left empty. */
  private get count(): number {
    return Math.max(1, this.inputNumCon.num);
  }

  private atLeastOne(): void {
    this.inputNumCon.num = this.count;
  }

  private setItemNumber(): void {
    const { price } = this;
    const { clothesShopConf, closetConf } = this.garment;
    const cost = price.count * this.count;
    const currency = ItemDataFactory.getItemDataBySerData(price);
    this.grpLabContent.visible = true;
    this.imgMoney.source = ItemConfHelp.getItemIcon(currency.itemConfig, price.type);
    this.labUseMoney.text = String(cost);
    const colour = cost <= balanceOf(price) ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    if (!clothesShopConf.isAD) this.labUseMoney.textColor = colour;
    this.labHas.text = `（当前已拥有：${countOwned(closetConf)}）`;
  }

  private showGroup(): void {
    const { isSp } = this.garment.clothesShopConf;
    if (isSp) this.labGroup.textFlow = surplusText(isSp);
  }

  private clickOk(): void {
    const { price, count } = this;
    const { id, isSp } = this.garment.clothesShopConf;
    if (isSp && surplusOf(isSp) < 1) return offerMore(isSp);
    if (price.count * count > balanceOf(price)) return this.tellShort();
    App.getCtrl('ShopCtrl').CShopClothesBuy(id, count);
    this.closeSelf();
  }

  private tellShort(): void {
    const { price } = this;
    App.TipsCtrl.popTip(`${ItemDataFactory.getItemDataBySerData(price).itemConfig?.name}不足！`);
    if (price.type === eItemType.VIRTUAL_MONEY && price.id === eVirtualType.starCoin) {
      App.ViewMgr.open(App.ViewConf.XbGainTipView, [AdType.SPECIAL_SHOP, eSpShopType.adExchangeStarCoin]);
    }
  }
}
