import { attributeValue } from '#common/buy/money';
import { ShopEvents } from '#common/events/ShopEvents';
import { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { isResting, letRest } from '#core/stage/resting';
import { formatLang } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { openDiamonds } from '#core/utils/diamonds';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface ShopClothesBuyGroupCntView extends Parts<'ShopClothesBuyGroupCntSkin'> {}

/** One more purchase today from a limited group, for diamonds. Each costs more than the one before. */
export class ShopClothesBuyGroupCntView extends BaseUxView {
  private groupId = 1;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ShopClothesBuyGroupCntSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE35');
    this.addTouchEvent(this.btnOk, this.clickOk);
    this.addTouchEvent(this.btnCancel, this.closeSelf);
  }

  override open(groupId = 1): void {
    this.groupId = groupId;
    super.open();
  }

  protected override addModelEvents(): void {
    App.getModel('ShopModel').addEventListen(ShopEvents.SHOP_SPBUFF_CHANGE, this.setSpBuy, this, true);
  }

  private get added(): number {
    return App.getModel('ShopModel').getGroupBuyCnt(this.groupId)?.addCnt ?? 0;
  }

  private setSpBuy(): void {
    const most = ShopConfHelp.getShopGroupCntMaxBuy();
    const left = most - this.added;
    const color = left > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    const rich = (key: string, ...values: (string | number)[]) =>
      App.TextFlowMaker.generateTextFlow(formatLang(App._T.find(key), ...values));
    this.labLeft.textFlow = rich('ShopTips11', color, left, most);
    const price = ShopConfHelp.getShopGroupCntConf(this.added + 1) ?? ShopConfHelp.getShopGroupCntConf(most);
    this.labPrice.textFlow = rich('ShopClothesTip6', price?.costs[0]?.count ?? 0);
  }

  private clickOk(): void {
    if (isResting(this.btnOk)) return;
    if (this.added >= ShopConfHelp.getShopGroupCntMaxBuy()) return App.TipsCtrl.popTip(App._T.find('ShopClothesTip8'));
    const cost = ShopConfHelp.getShopGroupCntConf(this.added + 1)?.costs[0]?.count;
    if (cost === undefined) return this.closeSelf();
    if (cost > attributeValue(AttrEnum.diamond)) return openDiamonds(cost, new CallFunc(this.closeSelf, this));
    App.getCtrl('ShopCtrl').CShopAddGroupSurplusCnt(this.groupId, 1);
    letRest(this.btnOk);
  }
}
