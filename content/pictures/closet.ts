/*
 * Fills one map, as the module loads, with functions that draw the icons of garments and then of
 * suits. A suit's pictures are put together from the garments that name it.
 */
import { GARMENTS, SUITS } from '../art/heroine/closet/index.ts';
import { garmentIcon, ICON, SHOW, suitDrawing, suitIcon } from '../art/heroine/icon.ts';
import { WEARING } from '../art/heroine/wearing.ts';
import type { Pictures } from '../types.ts';

const pictures: Pictures = {};
for (const garment of GARMENTS) {
  const { id, wearing } = garment;
  // Prepared once per garment; the size is chosen only when a picture is drawn.
  const draw = garmentIcon(garment);
  pictures[`icon/closetIcon/${id}.png`] = () => draw(ICON);
  pictures[`icon/showIcon/${id}.png`] = () => draw(SHOW);
  // Tiles show hair and make-up by pictures of their own folder.
  if (wearing === 'hair' || wearing === 'makeup')
    pictures[`icon/specificDressUpIcon/${WEARING[wearing]}/${id}.png`] = () => draw(ICON);
}
for (const { id } of SUITS) {
  // A suit that no garment names still gets both paths, with an empty list of pieces.
  const pieces = GARMENTS.filter(garment => garment.suit === id);
  pictures[`icon/suitIcon/${id}.png`] = () => suitIcon(pieces);
  pictures[`icon/drawSuit/${id}.png`] = () => suitDrawing(pieces);
}
export default pictures;
