import { buyForMoney } from '#common/buy/payment';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { UxUtils } from '#core/stage/UxUtils';
import type { Parts } from '#engine';

/** What the window shows on a page. */
export interface CommodityPage {
  businessId: number;
  /** The shop's place in the strip. */
  index: number;
  /** The first page after the opening: its shelves fill one by one. */
  isDelay: boolean;
}

export interface CommodityShopPanel extends Parts<'CommodityShopPanelSkin'> {}

/** The pedlar's shelves for one shop, and the bundle below them. */
export class CommodityShopPanel extends BaseItemRender<CommodityPage> {
  constructor() {
    super();
    this.skinName = 'CommodityShopPanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBuy, this.buy);
  }

  private get bundle() {
    return CommodityShopConfHelp.getChargeList(this._data?.businessId ?? 0);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { businessId, isDelay } = this._data;
    const goods = CommodityShopConfHelp.getCityShopList(businessId);
    if (isDelay) UxUtils.delaySetList(this.listGoods, goods);
    else UxUtils.setList(this.listGoods, goods);
    this.showBundle(businessId);
  }

  private showBundle(businessId: number): void {
    const { awards = [], money = 0, name = '' } = this.bundle ?? {};
    const isHave = awards.some(({ id }) => CommodityShopConfHelp.getIsHave(businessId, id));
    // Beside adverts nothing is sold for money.
    this.grpDown.visible = this.grpDown.includeInLayout = !AppVars.isAd && awards.length > 0;
    this.labName.text = name;
    UxUtils.setList(
      this.listBundle,
      awards.map(award => ({ ...award, isHave })),
    );
    this.btnBuy.label = isHave ? '已领取' : `￥${money}元`;
    this.btnBuy.visible = !isHave;
    this.imgYyy.visible = isHave;
    this.labTips.text = `购买可获得\n${money * WeifareConfHelp.getChargeMiscConf().moneyToVipExp}充值经验`;
  }

  /** It can be bought again when the page is drawn anew: the payment says nothing when it fails. */
  private buy(): void {
    this.btnBuy.visible = !buyForMoney(this.bundle!.id, true);
  }
}
