import { LevelUpView } from '#common/widgets/LevelUpView';
import { type eHandbook, IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import { RES_DIR_ILLUSTRATED_SUIT_ICON } from '#core/res/directories';
import { formatLang } from '#core/texts/StringUtils';
import type { Group, Parts } from '#engine';
import type {
  SIllustrationLevelInfo_AttrItem as AttrItem,
  SIllustrationLevelInfo_QualityItem as QualityItem,
} from '#proto/gen/closet';
import type { HandbookLevel } from '../IllustratedModel.ts';
import { formerBuffOf, picturesOf, titleOf } from './handbookTexts.ts';

export interface IllustratedLevelUpTipsView extends Parts<'IllustratedLevelUpTipsViewSkin'> {}

/** A handbook has risen: two issues that the player has collected into it, and what it does for her clothes now. */
export class IllustratedLevelUpTipsView extends LevelUpView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'IllustratedLevelUpTipsViewSkin';
  }

  override open(type: eHandbook, old: HandbookLevel | undefined, now: QualityItem | AttrItem): void {
    super.open();
    const book = IllustratedConfHelp.getTypeSuitItem(type, 'quality' in now ? now.quality : now.attrType)!;
    const percentAt = (level: number) => IllustratedConfHelp.getLevelConf(book, level)?.buff ?? 0;
    const before = old?.level ?? 0;
    this.labDes.text = `${titleOf(book)}升级了！`;
    this.labOldLevel.text = formatLang(App._T.find('Illustrate1'), before);
    this.labLevel.text = `${now.level}级`;
    this.labOldBuff.text = formerBuffOf(book, percentAt(before));
    this.labBuff.text = `+${percentAt(now.level)}%`;
    this.imgSign.source = picturesOf(book).sign;
    const handbook = App.getModel('IllustratedModel');
    const suits = IllustratedConfHelp.getSuitTypeList(book).filter(
      ({ id }) => !handbook.checkCanCollectReward(id, type),
    );
    const [last, other = last] = suits;
    if (last) this.imgFront.source = `${RES_DIR_ILLUSTRATED_SUIT_ICON}${last.icon}.png`;
    if (other) this.imgBehind.source = `${RES_DIR_ILLUSTRATED_SUIT_ICON}${other.icon}.png`;
  }
}
