import { GARMENTS, SUITS } from '../../art/heroine/closet/index.ts';
import { garmentIcon, ICON, SHOW, suitDrawing, suitIcon } from '../../art/heroine/icon.ts';
import { WEARING } from '../../art/heroine/wearing.ts';
import type { Drawing, Pictures } from '../../types.ts';

/** Twice as fine as it is shown: many phones have two pixels a unit. */
const fine = (picture: Drawing): Drawing => ({ ...picture, scale: 2 });

const pictures: Pictures = {};
for (const garment of GARMENTS) {
  const { id, wearing } = garment;
  const draw = garmentIcon(garment);
  pictures[`icon/closetIcon/${id}.png`] = () => fine(draw(ICON));
  pictures[`icon/showIcon/${id}.png`] = () => fine(draw(SHOW));
  // Tiles show hair and make-up by pictures of their own folder.
  if (wearing === 'hair' || wearing === 'makeup')
    pictures[`icon/specificDressUpIcon/${WEARING[wearing]}/${id}.png`] = () => fine(draw(ICON));
}
for (const { id } of SUITS) {
  const pieces = GARMENTS.filter(garment => garment.suit === id);
  pictures[`icon/suitIcon/${id}.png`] = () => fine(suitIcon(pieces));
  pictures[`icon/drawSuit/${id}.png`] = () => suitDrawing(pieces);
}
export default pictures;
