import { eClosetSlotName } from '#config/outfits/closetTypes';
import { GARMENTS, SUITS } from '../../art/heroine/closet/index.ts';
import { garmentIcon, suitIcon } from '../../art/heroine/icon.ts';
import { C, drawing, glow, lin, mix, rect, text } from '../../art/kit/svg.ts';
import type { Drawing, Pictures } from '../../types.ts';

/** What stands for each tab of the closet: one of its garments, by the tab's number. */
const SIGNS: Record<number, number> = {
  1: 10020,
  2: 20020,
  3: 30004,
  4: 40007,
  5: 50006,
  6: 60003,
  7: 70022,
  8: 89004,
  99: 990028,
  /** All accessories, and their places. */
  778: 110010,
  9: 90009,
  15: 150003,
  10: 100018,
  14: 149001,
  11: 110029,
  16: 169001,
  12: 120009,
  21: 219001,
  13: 130007,
  17: 170028,
  18: 189002,
  19: 190028,
  777: 200021,
};
const SUIT = 10020;
const SIZE = 96;
const FOLDER = 'ui/clothes/dressType';
/** The sheet's colour below the row of tabs. */
const SHEET = mix(C.cream[50], C.cream[200], 0.32);

function sign(garmentId: number): Drawing {
  const garment = GARMENTS.find(({ id }) => id === garmentId);
  if (!garment) throw new Error(`No garment ${garmentId}`);
  return garmentIcon(garment)(SIZE);
}
function suitSign(): Drawing {
  return suitIcon(
    GARMENTS.filter(({ suit }) => suit === SUITS.find(({ id }) => id === SUIT)!.id),
    SIZE,
  );
}

/** Twice as fine as it is shown. */
const fine = (picture: Drawing): Drawing => ({ ...picture, scale: 2 });

/** The shape in pale lilac: nothing of this kind is owned yet. */
function shadowOf({ svg, width, height }: Drawing): Drawing {
  const filter =
    '<filter id="off"><feColorMatrix type="matrix" values=".16 .16 .16 0 .4 .15 .15 .15 0 .36 .16 .16 .16 0 .41 0 0 0 .8 0"/></filter>';
  return drawing(width, height, `${filter}<g filter="url(#off)">${svg}</g>`);
}

function word(name: string): Drawing {
  const width = name.length * 24 + 4;
  return drawing(
    width,
    32,
    text(width / 2, 16, name, 'body', C.plum[700], { anchor: 'middle', size: 22, weight: 500 }),
  );
}

const tabs: [number, name: string, draw: () => Drawing][] = [
  [0, '套装', suitSign],
  ...Object.entries(SIGNS).map(([tab, garment]): [number, string, () => Drawing] => [
    Number(tab),
    eClosetSlotName[Number(tab) as keyof typeof eClosetSlotName],
    () => sign(garment),
  ]),
];

export default {
  ...Object.fromEntries(
    tabs.flatMap(([tab, name, draw]) => [
      [`${FOLDER}/dress_type_${tab}.png`, () => fine(draw())],
      [`${FOLDER}/dress_type_${tab}_g.png`, () => fine(shadowOf(draw()))],
      [`${FOLDER}/dress_type_name_${tab}.png`, () => fine(word(name))],
    ]),
  ),
  /** Beneath the row of tabs: clothes that are scrolled there fade into the sheet. */
  [`${FOLDER}/mask_zb.png`]: drawing(720, 16, rect(0, 0, 720, 16, 0, lin([SHEET, [SHEET, 1, 0]]))),
  /** Goes up behind her when she has something new on. */
  [`${FOLDER}/light.png`]: drawing(256, 256, glow(128, 128, 128, '#FFE9A8', 1)),
} satisfies Pictures;
