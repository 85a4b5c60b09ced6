import { at, C, drawing } from '../../art/kit/svg.ts';
import {
  binder,
  bookmark,
  page,
  paperClip,
  photo,
  rings,
  type Sight,
  shimmer,
  stamp,
  stickers,
  tape,
} from '../../art/places/days/journal.ts';
import type { Pictures } from '../../types.ts';

const SIGHTS: Sight[] = ['shop', 'stage', 'home'];

export default {
  'ui/places/goals/binder.png': () => drawing(700, 990, at(14, 6, binder(672, 950))),
  'ui/places/goals/page.png': () => drawing(620, 930, page(582, 906)),
  'ui/places/goals/rings.png': () => drawing(84, 40, rings(), { scale: 2 }),
  'ui/places/goals/clip.png': () => drawing(44, 80, paperClip(), { scale: 2 }),
  'ui/places/goals/tape.png': () => drawing(216, 50, tape(212, 44, [C.blush[400], C.blush[500]]), { scale: 2 }),
  'ui/places/goals/stamp.png': () => drawing(150, 150, stamp(), { scale: 2 }),
  'ui/places/goals/stickers.png': () => drawing(176, 130, stickers(), { scale: 2 }),
  'ui/places/goals/shimmer.png': () => drawing(380, 132, shimmer(380, 132), { scale: 1.5 }),
  'ui/places/goals/bookmark.png': () => drawing(312, 108, bookmark(), { scale: 2 }),
  ...Object.fromEntries(
    SIGHTS.map(sight => [`ui/places/goals/${sight}.png`, () => drawing(304, 336, photo(sight), { scale: 1.5 })]),
  ),
} satisfies Pictures;
