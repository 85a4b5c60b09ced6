import type { StarCom } from '#common/widgets/StarCom';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { getClotheAttrBigIcon } from '#core/res/iconPaths';
import type { DisplayObject, Image, Label } from '#engine';

/** The parts of garment.tsx, as far as a skin has them. */
interface Parts {
  labName: Label;
  grpSuitName: DisplayObject;
  labSuitName: Label;
  starCom?: StarCom;
  imgStars?: Image;
  imgGround?: Image;
  imgShine?: DisplayObject;
  imgAttr?: Image;
}

/** The finest have a gleam on their ground. */
const FINEST = 5;

/** Shows what every window of the closet tells of a piece. */
export function showGarment(parts: Parts, { name, suitId, quality, mainAttr }: ClosetConf): void {
  const { labName, grpSuitName, labSuitName, starCom, imgStars, imgGround, imgShine, imgAttr } = parts;
  const suit = ClosetConfHelp.getSuitConf(suitId);
  labName.text = name;
  grpSuitName.visible = grpSuitName.includeInLayout = Boolean(suit);
  labSuitName.text = suit?.name ?? '';
  starCom?.show(quality);
  if (imgStars) imgStars.source = `kit_json.rarity_${quality}`;
  if (imgGround) imgGround.source = `kit_json.slot_${quality - 1}`;
  if (imgShine) imgShine.visible = quality >= FINEST;
  if (imgAttr) imgAttr.source = getClotheAttrBigIcon(mainAttr);
}
