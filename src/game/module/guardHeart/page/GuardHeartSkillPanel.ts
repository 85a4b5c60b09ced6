import { balanceOf, shortOf } from '#common/buy/money';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { GuardHeartConf, GuardHeartSkillLevelConf } from '#config/rows/guardHeart';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Parts } from '#engine';
import type { Skill } from '#proto/gen/guardheart';
import { GuardHeartModel } from '../GuardHeartModel.ts';
import { showStars } from '../showCard.ts';

export interface GuardHeartSkillPanel extends Parts<'GuardHeartSkillPanelSkin'> {}

/** The card's skill, which raises some of her clothes, and what its next level takes. */
export class GuardHeartSkillPanel extends BaseUxView {
  private card!: GuardHeartConf;

  constructor() {
    super();
    this.skinName = 'GuardHeartSkillPanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.btnUp.name = 'btnSkillUp';
    this.addTouchEvent(this.btnUp, this.raise);
    this.addTouchEvent(this.grpItem, this.explainItem);
  }

  protected override addModelEvents(): void {
    App.getModel('GuardHeartModel').addEventListen(GuardHeartModel.GUARDHEART_LIST_CHANGE, this.show, this);
  }

  override open(card: GuardHeartConf): void {
    super.open();
    this.updateInit(card);
  }

  updateInit(card: GuardHeartConf): void {
    this.card = card;
    this.show();
  }

  private get skill(): Skill | undefined {
    return App.getModel('GuardHeartModel').getCardSkillData(this.card.id);
  }

  private levelConf(ahead = 0): GuardHeartSkillLevelConf | undefined {
    const { index, skillLevel } = this.skill!;
    return GuardHeartConfHelp.getGuardHeartSkillLevelConf(this.card.skills[index - 1]!, skillLevel + ahead);
  }

  private show(): void {
    const { skill, card } = this;
    if (!skill) return;
    const { partName } = GuardHeartConfHelp.getGuardHeartSkillConf(card.skills[skill.index - 1]!)!;
    const [now, next] = [this.levelConf()!, this.levelConf(1)];
    this.grpUp.visible = Boolean(next);
    this.grpMax.visible = !next;
    this.labPart.text = formatLang('{0}全属性', partName);
    const [buff, stars] = next ? [this.labBuff, this.starCom] : [this.labMaxBuff, this.starMax];
    buff.text = `${now.buffValue}%`;
    showStars(stars, card.id, skill.skillLevel);
    if (!next) return;
    this.labNextBuff.text = `${next.buffValue}%`;
    showStars(this.starNext, card.id, skill.skillLevel + 1);
    this.showCosts(now.costs);
  }

  private showCosts([thing, money]: Award[]): void {
    const item = ItemDataFactory.getItemDataBySerData(thing!);
    this.imgItem.source = item.iconPath;
    this.labItem.text = item.itemConfig?.name ?? '';
    this.labCount.text = `${ownedOf(thing!)}/${thing!.count}`;
    this.grpPrice.visible = Boolean(money);
    if (!money) return;
    this.imgPrice.source = ItemDataFactory.getItemDataBySerData(money).iconPath;
    this.labPrice.text = `${money.count}`;
  }

  private raise(): void {
    const { lockLevel, costs } = this.levelConf()!;
    const { level } = App.getModel('GuardHeartModel').getCardData(this.card.id)!;
    if (level < lockLevel) return App.TipsCtrl.popTip(formatLang(App._T.find('PopTips26'), lockLevel));
    const short = costs.find(cost => ownedOf(cost) < cost.count);
    if (short) return App.TipsCtrl.popTip(shortOf(ItemDataFactory.getItemDataBySerData(short).itemConfig?.name ?? ''));
    App.getCtrl('GuardHeartCtrl').CGuardHeartSkillLevelUp(this.card.id, this.skill!.index);
  }

  private explainItem(): void {
    App.SoundMgr.playUIClick();
    const { grpItem } = this;
    const item = ItemDataFactory.getItemDataBySerData(this.levelConf()!.costs[0]!);
    const middle = grpItem.localToStage(grpItem.width / 2, grpItem.height / 2);
    App.ViewMgr.open(App.ViewConf.VirtualTips, [item, middle, 1, grpItem.height / 2 - 10]);
  }
}

const ownedOf = (cost: Award) => (cost.type === eItemType.ITEM ? App.getModel('BagModel').getItemNum(cost.id) : balanceOf(cost)); // biome-ignore format: one rule
