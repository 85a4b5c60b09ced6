/*
 * Draws the album of guests: its linen and pages, photos, notes, stickers, dividers and tapes. Two
 * small tables of colours and tapes are spread into entries, and the rest is written out. Apart
 * from the tapes, whose markup is made on import, everything is drawn when its entry is called.
 */
import { at, C, drawing } from '../../art/kit/svg.ts';
import {
  divider,
  freshSticker,
  leaf,
  linen,
  note,
  PHOTO,
  pencilLine,
  photoCard,
  photoPlace,
  photoShine,
  photoWanted,
  scribbles,
  sealed,
  stickers,
  washi,
  waxHeart,
} from '../../art/places/shops/guestAlbum.ts';
import type { Pictures } from '../../types.ts';

/**
 * The key becomes part of the file name, as in divider_items.png. The colour for history also
 * tints story.png, so the two change together.
 */
const DIVIDERS = { items: '#F2A9B5', guests: '#F5CE86', history: '#A9D9C4', topics: '#A9CDEB' };
/**
 * washi runs here, once, and the entries below only put the finished markup on a canvas. That
 * canvas is 130 by 42, so a tape of 36 leaves 6 below it.
 */
const TAPES = {
  butter: washi(130, 36, '#F6CF7A', 'stripes'),
  mint: washi(130, 36, '#8FD3BC', 'hearts'),
  lilac: washi(130, 36, '#C3AEE6', 'checks'),
};
/**
 * The shine and the three places share this one size, so the shine fits over any of them.
 */
const { picture } = PHOTO;
/**
 * The notes follow one sum: shifted by (6, 4), they are 12 narrower and 14 lower than their
 * canvas, as 652 by 138 on 664 by 152, which leaves 6 at each side and 10 below. Known and sealed
 * guests have equal canvases, so one can take the other's place without a jump. The photo card
 * does likewise with 12 at each side, 6 above and 24 below. The open divider has its own entry
 * after the coloured ones, so a key "open" in DIVIDERS would be lost.
 */
export default {
  'ui/places/guests/linen.jpg': () => drawing(720, 1280, linen(720, 1280)),
  'ui/places/guests/leaf.png': () => drawing(720, 1060, leaf(720, 1060)),
  'ui/places/guests/photo.png': () => drawing(PHOTO.w + 24, PHOTO.h + 30, at(12, 6, photoCard()), { scale: 1.5 }),
  'ui/places/guests/wanted.png': () => drawing(PHOTO.w, PHOTO.h, photoWanted()),
  'ui/places/guests/shine.png': () => drawing(picture.w, picture.h, photoShine(picture.w, picture.h)),
  'ui/places/guests/books.jpg': () =>
    drawing(picture.w, picture.h, photoPlace('books', picture.w, picture.h, '#B9CBF0', 'blossom')),
  'ui/places/guests/flower.jpg': () =>
    drawing(picture.w, picture.h, photoPlace('flower', picture.w, picture.h, '#CDE8C4', 'green')),
  'ui/places/guests/cafe.jpg': () =>
    drawing(picture.w, picture.h, photoPlace('cafe', picture.w, picture.h, '#F9C79B', 'green')),
  ...Object.fromEntries(
    Object.entries({ sky: '#A9CDEB', lilac: '#C9B8EC', butter: '#F5CE86' }).map(([name, tone]) => [
      `ui/places/guests/note_${name}.png`,
      () => drawing(664, 152, at(6, 4, note(652, 138, tone))),
    ]),
  ),
  'ui/places/guests/story.png': () => drawing(664, 122, at(6, 4, note(652, 108, DIVIDERS.history))),
  'ui/places/guests/topic.png': () => drawing(606, 94, at(6, 4, note(594, 80, '#F6E3CF'))),
  'ui/places/guests/kept.png': () => drawing(118, 40, washi(118, 36, '#F6CF7A', 'plain'), { scale: 1.5 }),
  'ui/places/guests/pencil.png': () => drawing(286, 10, pencilLine(286)),
  'ui/places/guests/known.png': () => drawing(664, 116, at(6, 4, note(652, 102, '#F2A9B5'))),
  'ui/places/guests/sealed.png': () => drawing(664, 116, at(6, 4, sealed(652, 102))),
  'ui/places/guests/scribbles.png': () =>
    drawing(
      660,
      60,
      scribbles([
        [1, 34, 34, -8],
        [4, 100, 36],
        [3, 168, 32, 20, 0.9],
        [0, 560, 32, 12, 0.9],
        [2, 620, 30, 0, 0.9],
      ]),
    ),
  'ui/places/guests/wax.png': () => drawing(68, 68, waxHeart(), { scale: 2 }),
  'ui/places/guests/fresh.png': () => drawing(88, 88, freshSticker(), { scale: 1.5 }),
  'ui/places/guests/stickers.png': () => drawing(220, 64, stickers(), { scale: 1.5 }),
  ...Object.fromEntries(
    Object.entries(DIVIDERS).flatMap(([name, tone]) => [
      [`ui/places/guests/divider_${name}.png`, () => drawing(172, 96, divider(tone), { scale: 1.5 })],
    ]),
  ),
  'ui/places/guests/divider_open.png': () => drawing(172, 96, divider(C.white, true), { scale: 1.5 }),
  ...Object.fromEntries(
    Object.entries(TAPES).map(([name, tape]) => [
      `ui/places/guests/tape_${name}.png`,
      () => drawing(130, 42, tape, { scale: 1.5 }),
    ]),
  ),
} satisfies Pictures;
