import { WeifareEvents } from '#common/events/WeifareEvents';
import { eCharge } from '#config/chargeTypes';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { BaseUxView } from '#core/windows/BaseUxView';
import type { Parts, TileLayout } from '#engine';
import { vipProgress } from '../levels/progress.ts';

const SHELVES = 4;
/** What stands on a shelf needs so much. */
const SHELF = 196;
const WIDTH = 720;
const PURSES = [
  { attrEnum: AttrEnum.redDiamond, bRunNum: true },
  { attrEnum: AttrEnum.diamond, bRunNum: true },
  { attrEnum: AttrEnum.starCoin },
];

export interface RechargePanel extends Parts<'RechargePanelSkin'> {}

/** The jeweller's in the department store: red diamonds for money, and how far she is as one who pays. */
export class RechargePanel extends BaseUxComponent {
  private isFilled = false;

  constructor() {
    super();
    this.skinName = 'RechargePanelSkin';
  }

  get parentView(): BaseUxView | undefined {
    return App.ViewMgr.getView('ExchangeSysView');
  }

  open(): void {
    this.parentView?.setMoneyTopBar(PURSES);
    this.isFilled = false;
    this.addTouchEvent(this.btnVip, this.onTouchEvent);
    const welfare = App.getModel('WeifareModel');
    welfare.addEventListen(WeifareEvents.ACTOR_RECHARGE_STATE_CHANGE, this.updateList, this, true);
    welfare.addEventListen(WeifareEvents.ACTOR_VIP_INFO_CHANGE, this.updataVipInfo, this, true);
    this.isFilled = true;
  }

  /** The shelves are filled while she looks; later they only change. */
  private updateList(): void {
    const products = WeifareConfHelp.getChargeList(eCharge.DIAMONDS);
    if (this.isFilled) UxUtils.setList(this.list, products);
    else UxUtils.delaySetList(this.list, products);
  }

  private updataVipInfo(): void {
    const { level, exp, need, share, left, isTop } = vipProgress();
    const { moneyToVipExp } = WeifareConfHelp.getChargeMiscConf();
    this.pearls.show(share, this.isFilled);
    this.labExp.text = `${exp}/${need}`;
    this.labLevel.text = `${level}`;
    const rate = `充值 <font color=#1bae2d>1</font> 元=<font color=#1bae2d>${moneyToVipExp}</font>充值经验`;
    this.labTips.textFlow = StringUtils.parseHtmlText(rate);
    this.grpNext.visible = !isTop;
    this.labTop.visible = isTop;
    this.labLeft.text = `${left}`;
    this.labNext.text = `尊享${level + 1}`;
    this.imgRed.visible = WeifareConfHelp.getPrivilegeAllRed();
  }

  private onTouchEvent(): void {
    App.ViewMgr.open(App.ViewConf.PrivilegeTipsView);
  }

  /** Taller screens have higher shelves, wider ones longer ones. */
  protected override arrange(width: number, height: number): void {
    super.arrange(width, height);
    const rowHeight = Math.max(SHELF, Math.floor(this.scroller.height / SHELVES));
    const paddingLeft = Math.max(0, Math.round((width - WIDTH) / 2));
    const layout = this.list.layout as TileLayout;
    if (layout.rowHeight !== rowHeight || layout.paddingLeft !== paddingLeft) {
      Object.assign(layout, { rowHeight, paddingLeft });
    }
  }
}
