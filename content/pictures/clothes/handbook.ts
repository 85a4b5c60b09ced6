import { SUITS } from '../../art/heroine/closet/index.ts';
import type { Attribute } from '../../art/kit/attributes.ts';
import { C, drawing } from '../../art/kit/svg.ts';
import {
  barcode,
  bigCover,
  COVER,
  cover,
  masthead,
  rackBack,
  rackLabel,
  rackLip,
} from '../../art/places/clothes/covers.ts';
import { type Binding, volume, volumeSign } from '../../art/places/clothes/levelBooks.ts';
import { head } from '../../art/places/windowHead.ts';
import type { Pictures } from '../../types.ts';

/** Every suit has its issue of the town's magazine, and a proof of it while pieces are missing. */
const issues: Pictures = {};
for (const { id } of SUITS) {
  issues[`icon/illustratedSuit/${id}.png`] = () => drawing(COVER.w, COVER.h, cover(id), { scale: 2 });
  issues[`ui/book/proof_${id}.png`] = () => drawing(COVER.w, COVER.h, cover(id, { complete: false }), { scale: 1.5 });
  issues[`ui/book/big_${id}.jpg`] = () => drawing(960, 1560, bigCover(id, 960, 1560));
  issues[`ui/book/title_${id}.png`] = () => drawing(720, 340, masthead(id));
}

/** The volumes into which issues are bound, and what is stamped on them. */
const VOLUMES: Record<string, Binding> = { zsbj: 'stars', zsmeili: 'charm', hsyy: 'grace', lshp: 'lively' };
const SIGNS: Record<string, Attribute | number> = { '3x': 3, '4x': 4, '5x': 5, ml: 'charm', yy: 'grace', hp: 'lively' };

export default {
  ...issues,
  ...Object.fromEntries(
    Object.entries(VOLUMES).map(([name, kind]) => [
      `ui/book/bg_${name}.png`,
      () => drawing(672, 190, volume(kind), { scale: 1.5 }),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(SIGNS).map(([name, about]) => [
      `icon/tjIcon/js_${name}tj.png`,
      () => drawing(128, 128, volumeSign(about), { scale: 2 }),
    ]),
  ),
  'ui/book/awning.png': () => drawing(960, 130, head([C.white, C.lilac[300]], C.lilac[500], 960)),
  'ui/book/barcode.png': () => drawing(130, 64, barcode(130, 64), { scale: 2 }),
  // As wide as an issue takes, so that racks are as long as the screen is wide.
  'ui/book/back.jpg': () => drawing(240, 384, rackBack(240, 384)),
  'ui/book/lip.png': () => drawing(240, 96, rackLip(240)),
  'ui/book/ui_wpk_violet1.png': () => drawing(208, 66, rackLabel(208, 66, 0), { scale: 2 }),
  'ui/book/ui_wpk_violet2.png': () => drawing(208, 66, rackLabel(208, 66, 1), { scale: 2 }),
  'ui/book/ui_wpk_violet3.png': () => drawing(208, 66, rackLabel(208, 66, 2), { scale: 2 }),
} satisfies Pictures;
