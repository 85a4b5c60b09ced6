import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { eCard } from '#config/rules/privilegeCards';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';

const PICTURES = 'assets/ui/places/clutch/';
const LOOKS = {
  [eCard.WEEK]: { name: '星光卡', picture: 'light' },
  [eCard.MONTH]: { name: '星耀卡', picture: 'bright' },
};

export interface CardPocket extends Parts<'WeekCardSkin'> {}

/** A privilege card in its pocket of the clutch: in front its gifts, on its back its privileges. */
export class CardPocket extends BaseUxComponent {
  card = eCard.WEEK;

  get look() {
    return LOOKS[this.card];
  }
  get conf() {
    return WeifareConfHelp.getPrivilegeCardConf(this.card)!;
  }
  private get product() {
    return WeifareConfHelp.getChargeConf(this.conf.chargeId)!;
  }

  /** What never changes. */
  showOffer(): void {
    const { awards, bonuses } = this.conf;
    const { money, diamond = 0 } = this.product;
    const privileges = bonuses.map(bonus => ({ ...bonus, type: this.card }));
    UxUtils.setList(this.listAward, awards);
    UxUtils.setList(this.listBonus, privileges);
    this.labShow.text = this.labCount.text = `${bonuses.length}项特权`;
    this.labName.text = this.labBack.text = this.look.name;
    this.labDiamond.text = `${diamond}`;
    this.labExp.text = `购买可得${money * WeifareConfHelp.getChargeMiscConf().moneyToVipExp}充值经验`;
  }

  /** The days that are left of it, and whether it can give today's gift. */
  showDays(days: number, isClaimable: boolean): void {
    const { name, picture } = this.look;
    const isRunning = days > 0;
    const tint = ColorUtil.getConditionColor1(isRunning);
    this.imgCard.source = `${PICTURES}${picture}${isRunning ? '_on' : ''}.png`;
    this.labDays.textFlow = StringUtils.parseHtmlText(`${name}天数剩余：<font color=${tint}>${days}</font>天`);
    this.btnBuy.label = `￥${this.product.money}元${isRunning ? '续费' : '购买'}`;
    this.grpOffer.visible = !isClaimable;
    this.btnGet.visible = this.imgRed.visible = isClaimable;
  }
}
