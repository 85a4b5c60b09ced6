import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { themeValue } from '#config/outfits/OutfitScore';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';
import { nameOf } from '../showCard.ts';
import type { WorkingSlot } from './GuardHeartCarryTipsView.ts';

/** From so many letters on, the clothes that a skill raises are written smaller. */
const LONG = 6;

export interface GuardHeartCarryPosList extends Parts<'GuardHeartCarryPosListSkin'> {}

/** The card that the outfit carries, and what it does for it. From here it can be raised. */
export class GuardHeartCarryPosList extends BaseItemRender<WorkingSlot> {
  constructor() {
    super();
    this.skinName = 'GuardHeartCarryPosListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnUp, this.raise);
  }

  protected override dataChanged(): void {
    const { cardId, theme = 0 } = this._data ?? {};
    this.visible = cardId !== undefined;
    if (cardId === undefined) return;
    const cards = App.getModel('GuardHeartModel');
    const level = Math.min(cards.getCardData(cardId)!.level, GuardHeartConfHelp.getGuardHeartMaxLevel(cardId));
    const { skills } = GuardHeartConfHelp.getGuardHeartConf(cardId)!;
    const { partName } = GuardHeartConfHelp.getGuardHeartSkillConf(skills[0]!)!;
    const isLong = partName.length >= LONG;
    this.labName.text = nameOf(cardId);
    this.imgAttr.source = `dressUpView_json.dressUpView_attr_type_${theme}`;
    this.labWorth.text = `+${themeValue(GuardHeartConfHelp.getGuardHeartLevelConf(cardId, level)!, theme)}`;
    this.labSkill.text = formatLang('{0}属性额外加成', partName);
    this.labSkill.size = isLong ? 22 : 26;
    this.labBuff.text = `${cards.getCardBuff(cardId)}%`;
    this.labBuff.size = isLong ? 26 : 30;
  }

  private raise(): void {
    App.ViewMgr.open(App.ViewConf.GuardHeartInfoView, [GuardHeartConfHelp.getGuardHeartConf(this._data!.cardId!)]);
  }
}
