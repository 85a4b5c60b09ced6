/*
 * Burns one slot in 900 milliseconds: flames play over it for 500, then a mask as large as the
 * slot slides down for 400 and uncovers the gift from the top.
 */
import { MovieClip } from '#avatar/MovieClip';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { RES_DIR_MC } from '#core/res/directories';
import { type Group, Shape, Tween } from '#engine';

/** The flames are drawn small. */
const SIZE = 1.7;
const [CATCHES, GOES] = [500, 400];

/** A gift catches fire, and vanishes from the top down. */
export function burn(slot: SlotItem): void {
  const { width, height } = slot;
  const flames = new MovieClip();
  Object.assign(flames, { horizontalCenter: 0, verticalCenter: 0, scaleX: SIZE, scaleY: SIZE });
  slot.addChild(flames);
  flames.playFile(`${RES_DIR_MC}giftEff/eff_gift_burn`, 1, null, true);

  const gift = slot.part<Group>('container')!;
  const rest = new Shape().rect(0, 0, width, height);
  // The mask moves inside the slot, so the layout must not count it.
  rest.includeInLayout = false;
  slot.addChild(rest);
  gift.mask = rest;
  Tween.get(rest)
    .wait(CATCHES)
    .to({ y: height }, GOES)
    .call(() => (gift.visible = false));
}
