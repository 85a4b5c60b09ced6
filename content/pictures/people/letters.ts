import { at, drawing } from '../../art/kit/svg.ts';
import {
  board,
  cornice,
  counter,
  envelope,
  envelopePocket,
  giftRibbon,
  letterSlot,
  openEnvelope,
  postmark,
  rack,
  stamp,
  WAX,
} from '../../art/places/people/postOffice.ts';
import type { Pictures } from '../../types.ts';

const waxes = Object.keys(WAX) as (keyof typeof WAX)[];
export default {
  'ui/places/letters/rack.jpg': () => drawing(720, 1280, rack(720, 1280)),
  'ui/places/letters/board.png': () => drawing(720, 36, board(720)),
  'ui/places/letters/cornice.png': () => drawing(720, 144, cornice(720)),
  'ui/places/letters/slot.png': () => drawing(258, 84, at(4, 8, letterSlot()), { scale: 2 }),
  'ui/places/letters/counter.png': () => drawing(720, 146, at(0, 16, counter(720, 130))),
  ...Object.fromEntries(
    waxes.map(wax => [
      `ui/places/letters/sealed_${wax}.png`,
      () => drawing(672, 122, at(8, 6, envelope('sealed', wax)), { scale: 1.5 }),
    ]),
  ),
  'ui/places/letters/read.png': () => drawing(672, 122, at(8, 6, envelope('read')), { scale: 1.5 }),
  'ui/places/letters/ribbon.png': () => drawing(72, 104, giftRibbon(), { scale: 2 }),
  // As high as the letter is long, and as the gifts need.
  'ui/places/letters/open.png': () =>
    drawing(696, 400, at(12, 14, openEnvelope(672, 374)), { scale9: [134, 60, 40, 60] }),
  'ui/places/letters/pocket.png': () =>
    drawing(696, 246, at(12, 8, envelopePocket(672)), { scale9: [120, 60, 40, 60] }),
  'ui/places/letters/stamp.png': () => drawing(100, 118, at(3, 3, stamp(10020)), { scale: 2 }),
  'ui/places/letters/postmark.png': () => drawing(176, 100, at(4, 6, postmark()), { scale: 2 }),
} satisfies Pictures;
