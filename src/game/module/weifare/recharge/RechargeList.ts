import { buyForMoney } from '#common/buy/payment';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { ChargeConf } from '#config/rows/welfare';
import { App } from '#core/App';
import type { Parts } from '#engine';

const PICTURES = 'assets/ui/places/jeweller/';
const [LARGE, SMALL] = [20, 17];

export interface RechargeList extends Parts<'RechargeListSkin'> {}

/** Red diamonds in a vessel that tells how many there are. The last one has a shelf for itself. */
export class RechargeList extends BaseItemRender<ChargeConf> {
  constructor() {
    super();
    this.skinName = 'RechargeListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBuy, this.onTabClick);
  }

  protected override dataChanged(): void {
    const row = this._data;
    if (!row) return;
    const { id, money, diamond = 0, firstDiamond = 0 } = row;
    this.currentState = this.isAlone ? 'alone' : this.itemIndex % 2 ? 'right' : 'left';
    this.imgIcon.source = `${PICTURES}${String(id).padStart(2, '0')}.png`;
    this.labCount.text = `${diamond}`;
    this.btnBuy.label = `￥ ${money}元`;
    this.labExp.text = `购买可获得${money * WeifareConfHelp.getChargeMiscConf().moneyToVipExp}充值经验`;
    this.grpFirst.visible = App.getModel('WeifareModel').getIsNoRecharge(id);
    this.labFirst.text = `首次加赠${firstDiamond}`;
    this.labFirst.size = firstDiamond < 10_000 ? LARGE : SMALL;
  }

  private get isAlone(): boolean {
    return this.itemIndex % 2 === 0 && this._data === this.products.at(-1);
  }

  private get products(): ChargeConf[] {
    return WeifareConfHelp.getChargeList(this._data!.type);
  }

  private onTabClick(): void {
    if (this._data) buyForMoney(this._data.id);
  }
}
