import { buyForMoney } from '#common/buy/payment';
import { SuitFigure } from '#common/dressUp/SuitFigure';
import { table } from '#config/ConfigUtil';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

/** What is sold: the whole course, and the same with a start. */
const CHARGES = [11, 19] as const;

export interface PassCheckBuyTipsView extends Parts<'PassCheckBuyTipsViewSkin'> {}

/** The whole course for real money, in two offers. She wears what waits at its end. */
export class PassCheckBuyTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PassCheckBuyTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    const { btnBuy1, btnBuy2, labExp1, labExp2, imgLihe1, imgLihe2 } = this;
    const offers = [
      { button: btnBuy1, gain: labExp1, box: imgLihe1 },
      { button: btnBuy2, gain: labExp2, box: imgLihe2 },
    ];
    for (const [i, { button, gain, box }] of offers.entries()) {
      const { money = 0 } = table('ChargeConf')[CHARGES[i]!] ?? {};
      button.label = `￥${money}元购买`;
      gain.text = formatLang('可得{0}充值经验', money * table('ChargeMiscConf').moneyToVipExp);
      this.addTouchEvent(button, () => this.buy(CHARGES[i]!));
      this.addTouchEvent(box, () => App.ViewMgr.open(App.ViewConf.PassCheckBuyRewardsTipsView, [i + 1]));
      this.setActionScale(button);
    }
    this.addTouchEvent(this.btnBack, this.closeSelf);
    new SuitFigure(this.grpPosition).show(PassCheckConfHelp.getSuitIds()[1]);
  }

  /** The season may have ended while she made up her mind. */
  private buy(chargeId: number): void {
    if (PassCheckConfHelp.isSeasonOver()) App.TipsCtrl.popTip('不在活动时间内');
    else buyForMoney(chargeId);
    this.closeSelf();
  }
}
