import { balanceOf, shortOf } from '#common/buy/money';
import { fillSlider } from '#common/widgets/bars/fillSlider';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import type { GuardHeartConf } from '#config/rows/guardHeart';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import { GuardHeartModel } from '../GuardHeartModel.ts';
import type { Portion } from './GuardHeartFastUpgradeItem.ts';

export interface GuardHeartFastUpgradeTipsView extends Parts<'GuardHeartFastUpgradeTipsViewSkin'> {}

/** Raises a card by several levels at once: the player says how many, and sees what it takes. */
export class GuardHeartFastUpgradeTipsView extends BaseUxView {
  private card!: GuardHeartConf;
  private level = 0;
  /** The levels to gain. */
  private target = 0;
  private most = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuardHeartFastUpgradeTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE18');
    this.slider.step = 1;
    this.addEvent(Ev.CHANGE, this.slider, () => this.aim(this.slider.value));
    this.addTouchEvent(this.btnLess, () => this.aim(this.target - 1));
    this.addTouchEvent(this.btnMore, () => this.aim(this.target + 1));
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this.btnOk, this.raise);
  }

  protected override addModelEvents(): void {
    App.getModel('GuardHeartModel').addEventListen(GuardHeartModel.GUARDHEART_LIST_CHANGE, this.begin, this);
  }

  override open(card: GuardHeartConf): void {
    super.open();
    this.card = card;
    this.begin();
  }

  private begin(): void {
    const { id } = this.card;
    this.level = App.getModel('GuardHeartModel').getCardData(id)!.level;
    this.most = GuardHeartConfHelp.getAllUpLevel(id) - this.level;
    if (this.most <= 0) return this.closeSelf();
    this.slider.maximum = this.most;
    this.aim(0);
  }

  private aim(target: number): void {
    this.target = Math.max(0, Math.min(target, this.most));
    this.slider.value = this.target;
    fillSlider(this.slider);
    const { level, most } = this;
    this.labTarget.textFlow = App.TextFlowMaker.generateTextFlow(
      `请选择目标等级：|C=0x1bae2d&T=${level + this.target}|/${level + most}`,
    );
    const { portions, price } = this;
    UxUtils.setList(this.list, portions);
    this.grpPrice.visible = Boolean(price);
    if (price) {
      this.imgPrice.source = ItemDataFactory.getItemDataBySerData(price).iconPath;
      this.labPrice.text = `${price.count}`;
    }
    this.btnOk.skinName = this.target ? 'ComBtn2Skin' : 'ComBtnDisabledSkin';
  }

  private get portions(): Portion[] {
    const used = GuardHeartConfHelp.getItemCountList(GuardHeartConfHelp.getAllExp(this.card.id, this.target));
    return used.map(({ id, count }) => ({ item: GuardHeartConfHelp.getGuardHeartItemConf(id)!, count }));
  }

  /** In the currency of the first item; all of them ask for the same. */
  private get price() {
    const { portions } = this;
    const [currency] = portions[0]?.item.extra ?? [];
    const count = portions.reduce((sum, portion) => sum + (portion.item.extra?.[0]?.count ?? 0) * portion.count, 0);
    return currency && { ...currency, count };
  }

  private raise(): void {
    if (!this.target) return App.TipsCtrl.popTip('请选择目标等级');
    const { price } = this;
    if (price && balanceOf(price) < price.count) {
      return App.TipsCtrl.popTip(shortOf(ItemDataFactory.getItemDataBySerData(price).itemConfig?.name ?? ''));
    }
    const used = this.portions.filter(({ count }) => count > 0).map(({ item, count }) => ({ id: item.id, count }));
    App.getCtrl('GuardHeartCtrl').CGuardHeartLevelUp(this.card.id, used);
    this.closeSelf();
  }
}
