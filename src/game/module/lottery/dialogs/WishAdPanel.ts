/*
 * Offers a wish for watching an advert and tells how many remain. Opening works out the day's
 * total and the rest from the wish settings, an optional bonus and the used count in WishModel;
 * the rest then picks the skin state, the title and one of two ways to fill the labels.
 */
import { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import type { AdType } from '#config/AdType';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { WishConfHelp } from '#config/helpers/WishConfHelp';
import type { eBonus } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import type { Label, Parts } from '#engine';

type Own = Pick<Parts<'WishAdSkin'>, 'labTips' | 'labCount'>;
export interface WishAdPanel extends Own {}

/** A wish for an advert, as long as some are left today. */
export class WishAdPanel extends AdCouponBaseView {
  /** Today's, and what is left of them. */
  protected adFreeCount = 0;
  protected leftCount = 0;

  protected override initSkin(): void {
    this.skinName = 'WishAdSkin';
  }

  override open(adType: AdType, bonus?: eBonus): void {
    // The advert itself has no parameters.
    super.open(adType);
    const { freeADWishCount } = WishConfHelp.getWishCommConf();
    // Without a bonus the plain daily number stands. With 2 a day, a buff of 1 and 1 used, the
    // total is 3 and the line reads 2/3.
    this.adFreeCount = freeADWishCount + (bonus ? WeifareConfHelp.getMonthCardBuff(bonus) : 0);
    this.leftCount = this.adFreeCount - (App.getModel('WishModel').getInfo().adFreeUsed ?? 0);
    const hasLeft = this.leftCount !== 0;
    this.currentState = hasLeft ? 'readAd' : 'notCount';
    this.setTitle(hasLeft ? App._T.find('TITLE21') : '');
    if (hasLeft) this.showLeft();
    else this.showNone(freeADWishCount);
  }

  private showLeft(): void {
    const { leftCount, adFreeCount } = this;
    const tone = leftCount > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    this.setItemCount(`今日剩余：<font color=${tone}>${leftCount}</font>/${adFreeCount}`);
    show(this.labTips, '');
    show(this.labCount, '');
  }

  private showNone(daily: number): void {
    this.offerNothing();
    show(this.labTips, this.isVoucher ? '您的观影券祈愿次数不足' : '您的免费祈愿次数不足');
    // Names the daily number alone; the bonus is not counted in it.
    show(this.labCount, `（每天自动恢复<font color=${ColorUtil.COMMON_BUY_GREEN}>${daily}</font>次)`);
    this.setItemCount('');
  }
}

/** Marked-up text; without any the label takes no room. */
function show(label: Label, markup: string): void {
  // Both flags go together: a label that is only invisible would still keep its gap in the layout.
  label.visible = label.includeInLayout = markup !== '';
  label.textFlow = StringUtils.parseHtmlText(markup);
}
