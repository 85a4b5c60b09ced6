/*
 * Lets the player choose a target level and buys the experience needed to reach it. The one piece
 * of state is the number of levels beyond the next; price, gains and labels are derived from it
 * and from the current course. The slider, the two buttons and changes of the pass info all go
 * through aim, which clamps the number and redraws.
 */
import { balanceOf, currencyItem, shortOf } from '#common/buy/money';
import { PassCheckEvents } from '#common/events/PassCheckEvents';
import { fillSlider } from '#common/widgets/bars/fillSlider';
import { table } from '#config/ConfigUtil';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { eItemType, eVirtualType } from '#config/itemTypes';
import { expFor } from '#config/rules/season';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { openDiamonds } from '#core/utils/diamonds';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';

export interface PassCheckFastUpgradeTipsView extends Parts<'PassCheckFastUpgradeTipsViewSkin'> {}

/** Buys experience: the player says up to which level. */
export class PassCheckFastUpgradeTipsView extends BaseUxView {
  /** So many levels besides the next one. */
  private more = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PassCheckFastUpgradeTipsViewSkin';
  }

  private get course() {
    return App.getModel('PassCheckModel').getPassInfo()!;
  }
  /** Up to the top. */
  private get levelsLeft(): number {
    // The length of the level list stands for the top level: with 30 rows and level 7, 23 are
    // left.
    return PassCheckConfHelp.getPassLevelList().length - this.course.level;
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '快速升级';
    this.sliderDrag.step = 1;
    this.addEvent(Ev.CHANGE, this.sliderDrag, () => this.aim(this.sliderDrag.value));
    this.addTouchEvent(this.btnAdd, () => this.aim(this.more + 1));
    this.addTouchEvent(this.btnReduce, () => this.aim(this.more - 1));
    this.addTouchEvent(this.btnUpgrade, this.buy);
    for (const slot of [this.slotItem, this.slotItem1]) this.addTouchEvent(slot, () => slot.popupItemTips());
    this.imgIcon.source = currencyItem(this.currency).iconPath;
  }

  override open(): void {
    super.open();
    // What she reads is what she pays, also when she has learnt something meanwhile.
    App.getModel('PassCheckModel').addEventListen(PassCheckEvents.PASS_INFO_CHANGE, this.reckon, this);
    this.reckon();
  }

  /**
   * The slider counts levels beyond the next one, hence one less than are left: at 29 of 30 its
   * maximum is 0 and the target is 30. At the top there is nothing to sell, so the view closes.
   */
  private reckon(): void {
    if (this.levelsLeft <= 0) return this.closeSelf();
    this.sliderDrag.maximum = this.levelsLeft - 1;
    this.aim(this.more);
  }

  private get currency(): eVirtualType {
    return PassCheckConfHelp.getPassMiscConf().ExpDiamondType;
  }

  /**
   * Currency is spent in whole units, so the price is rounded up: 250 experience at 100 a unit
   * costs 3.
   */
  private get units(): number {
    return Math.ceil(expFor(table, this.more + 1, this.course) / PassCheckConfHelp.getPassMiscConf().DiamondToExp);
  }

  /**
   * The clamped number must be stored before units is read, since units is computed from it. The
   * slots show what the whole units bring, so in a case of 250 needed at 100 a unit they say 300.
   */
  private aim(more: number): void {
    this.more = Math.max(0, Math.min(more, this.levelsLeft - 1));
    this.sliderDrag.value = this.more;
    fillSlider(this.sliderDrag);
    const { units } = this;
    const { DiamondToExp, DiamondToCoin } = PassCheckConfHelp.getPassMiscConf();
    this.labUpLevel.text = `${this.course.level}`;
    this.labMaxLevel.text = `${this.course.level + this.more + 1}`;
    this.slotItem.data = { type: eItemType.PASS_EXP, id: 0, count: units * DiamondToExp };
    this.slotItem1.data = { type: eItemType.PASS_COIN, id: 0, count: units * DiamondToCoin };
    this.labCount.text = `x${units}`;
  }

  /**
   * A season that is over or a request that was sent closes the view; a lack of money leaves that
   * to tellShort.
   */
  private buy(): void {
    const { units, currency } = this;
    if (PassCheckConfHelp.isSeasonOver()) {
      App.TipsCtrl.popTip('不在活动时间内');
    } else if (balanceOf({ type: eItemType.VIRTUAL_MONEY, id: currency }) < units) {
      return this.tellShort(units);
    } else {
      App.getCtrl('PassCheckCtrl').CPassBuyExp(units);
    }
    this.closeSelf();
  }

  /**
   * For diamonds, closing is handed over as a callback. For red diamonds this view stays open
   * under the hint or the other window.
   */
  private tellShort(units: number): void {
    if (this.currency === eVirtualType.diamond) return openDiamonds(units, new CallFunc(this.closeSelf, this));
    if (this.currency !== eVirtualType.redDiamond) return;
    if (AppVars.isAd) App.TipsCtrl.popTip(shortOf(currencyItem(this.currency).itemConfig?.name ?? ''));
    else App.ViewMgr.open(App.ViewConf.DiamondNotEnoughView, [null, 'redDiamond']);
  }
}
