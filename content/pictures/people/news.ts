/*
 * Pairs each picture path with a function, so nothing is drawn until that entry is called. The
 * functions put markup from the art helpers on a canvas of fixed width and height.
 */
import { at, drawing } from '../../art/kit/svg.ts';
import { beside, pasted, pillar, print, square } from '../../art/places/people/posterPillar.ts';
import type { Pictures } from '../../types.ts';

/**
 * Shifted art leaves an uneven border: the poster, 480 by 676 at (10, 8) on 500 by 696, has 10
 * free at both sides, 8 above and 12 below. Change art and canvas together.
 */
export default {
  'ui/places/news/square.jpg': () => drawing(720, 1280, square(720, 1280)),
  'ui/places/news/pillar.png': () => drawing(640, 1190, pillar(1180)),
  'ui/places/news/poster.png': () => drawing(500, 696, at(10, 8, pasted(480, 676))),
  'ui/places/news/print.png': () => drawing(440, 280, print([10022, 10018, 10020], ['#FBD0CE', '#EE9AA6'])),
  'ui/places/news/beside.png': () => drawing(560, 680, beside(670)),
  'ui/places/news/note.png': () => drawing(172, 132, at(8, 6, pasted(156, 114, '#FFFBF2', 20)), { scale: 1.5 }),
  'ui/places/news/note_on.png': () => drawing(172, 132, at(8, 6, pasted(156, 114, '#FFDFA0', 20)), { scale: 1.5 }),
} satisfies Pictures;
