import { AccelerateCommConfHelp } from '#config/helpers/AccelerateCommConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Label, Parts } from '#engine';
import { AccelerateCommModle } from './AccelerateCommModle.ts';

export interface AccelerateCommPanel extends Parts<'AccelerateCommPanelSkin'> {}

/** The income of some hours at once, a few times a day. */
export class AccelerateCommPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'AccelerateCommPanelSkin';
  }

  /** The server knows of no such thing yet. */
  override initData(): void {
    this.addTouchEvent(this.btnSpeedUp, () => App.TipsCtrl.popTip('该功能尚未开放'));
  }

  open(): void {
    const { rewardHour } = AccelerateCommConfHelp.getAccelerateCommConf();
    this.labHours.text = formatLang(App._T.find('AccelerateCoomTips0'), rewardHour);
    const follow = (speed: AttrEnum, label: Label) => {
      const show = () => {
        const income = Number(App.getModel('RoleModel').attrValue(speed) ?? 0);
        label.text = `${overLengthChangeEx(income * rewardHour)}`;
      };
      App.getModel('RoleModel').addEventListen(RoleAttrConst.getAttrEvent(speed), show, this, true);
    };
    follow(AttrEnum.goldCoinSpeed, this.labGold);
    follow(AttrEnum.starCoinSpeed, this.labStar);
    const model = App.getModel('AccelerateCommModle');
    model.addEventListen(AccelerateCommModle.ACCELERATE_INFO_CHANGE, this.showLeft, this, true);
  }

  private showLeft(): void {
    const { accelerateCount } = AccelerateCommConfHelp.getAccelerateCommConf();
    const left = accelerateCount - (App.getModel('AccelerateCommModle').getAccelerateCommInfo() ?? 0);
    this.labLeft.text = formatLang(App._T.find('AccelerateCoomTips1'), left);
    this.btnSpeedUp.enabled = left > 0;
  }
}
