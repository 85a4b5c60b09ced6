import { eClosetSlotName } from '#config/outfits/closetTypes';
import { C, drawing, rect, text } from '../../art/kit/svg.ts';
import type { Drawing, Pictures } from '../../types.ts';

/** Twice as fine as it is shown, on phones. */
const FINE = 2;

/** On a garment's picture: where the piece is worn. */
function slotTag(name: string): Drawing {
  const width = name.length * 20 + 24;
  const ground = rect(0, 0, width, 32, 16, C.plum[900], { opacity: 0.66 });
  const word = text(width / 2, 16, name, 'caption', C.white, { anchor: 'middle', weight: 500 });
  return drawing(width, 32, ground + word, { scale: FINE });
}

/** The pseudo slots of tabs and poses are none that a piece is worn in. */
const slots = Object.entries(eClosetSlotName).filter(([slot]) => Number(slot) < 100);

export default {
  ...Object.fromEntries(slots.map(([slot, name]) => [`icon/closeTypeIcon/tag_wb_${slot}.png`, () => slotTag(name)])),
} satisfies Pictures;
