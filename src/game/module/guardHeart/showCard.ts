import type { StarCom } from '#common/widgets/StarCom';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import type { Image, Label } from '#engine';

/** The parts of cardFace.tsx. */
interface Face {
  imgCard: Image;
  imgFrame: Image;
  imgAttr: Image;
  imgPlate: Image;
  labName: Label;
  labLevel?: Label;
  starCom: StarCom;
}

/** The pictures of a card's metal: the finest has the number 1. */
export function metalOf(quality: number): { frame: string; plate: string } {
  const number = 6 - quality;
  return {
    frame: `assets/ui/guardHeart/pic_kuang${number}.png`,
    plate: `assets/ui/guardHeart/image-mzd${number}.png`,
  };
}

export const nameOf = (cardId: number) => ClosetConfHelp.getSuitConf(cardId)?.name ?? '';

export function showStars(starCom: StarCom, cardId: number, skillLevel: number): void {
  const { quality } = GuardHeartConfHelp.getGuardHeartConf(cardId)!;
  starCom.show(GuardHeartConfHelp.getSkillStars(cardId, skillLevel), quality);
}

/** Without its level where that is told elsewhere. */
export function showCard(face: Face, card: { id: number; level?: number; skillLevel: number }, large = false): void {
  const { id, level = 0, skillLevel } = card;
  const row = GuardHeartConfHelp.getGuardHeartConf(id)!;
  const { frame, plate } = metalOf(row.quality);
  face.imgCard.source = large ? ItemConfHelp.getCardItemIcon(row) : ItemConfHelp.getSmallCardItemIcon(row);
  face.imgFrame.source = frame;
  face.imgPlate.source = plate;
  face.imgAttr.source = `dressUpView_json.dressUpView_attr_type_${row.mainAttr}`;
  face.labName.text = nameOf(id);
  if (face.labLevel) face.labLevel.text = `${Math.min(level, GuardHeartConfHelp.getGuardHeartMaxLevel(id))}级`;
  showStars(face.starCom, id, skillLevel);
}
