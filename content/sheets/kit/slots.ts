import { quality, shadow, size } from '#engine/skin/tokens';
import { gems, lock, slot, slotChosen, slotEmpty, slotShine, tick } from '../../art/kit/slots.ts';
import { drawing } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const s = size.slot.m;
const scale9: [number, number, number, number] = [24, 24, 24, 24];

/** slot_0 to slot_6 by quality, and gems_1 to gems_6, which stand at its top left corner, 8 px in. */
const sprites: Sprites = {
  /** Over the two best grounds, under the item. */
  slot_shine: drawing(s, s, slotShine(0, 0, s)),
  slot_empty: drawing(s, s, slotEmpty(0, 0, s)),
  slot_on: drawing(60, 60, slotChosen(0, 0, 60), { bleed: 8, scale9 }),
  tick: drawing(34, 34, tick(17, 17)),
  lock: drawing(48, 48, lock(24, 24)),
};
quality.forEach((_, level) => {
  sprites[`slot_${level}`] = drawing(60, 60, slot(0, 0, 60, level), { bleed: shadow.rest.bleed, scale9 });
  if (level) sprites[`gems_${level}`] = drawing(2 + level * 12, 16, gems(7, 8, level));
});

export default sprites;
