import { at, drawing } from '../../art/kit/svg.ts';
import { midnight, shipSide, starDress, telescope } from '../../art/places/days/starDeck.ts';
import { enamelPlate, goldenStar, starTail } from '../../art/places/days/starPlates.ts';
import type { Pictures } from '../../types.ts';

const plate = (state: 'open' | 'ready' | 'done') => () =>
  drawing(700, 158, at(14, 14, enamelPlate(state)), { scale: 1.5 });
export default {
  'ui/places/stars/midnight.jpg': () => drawing(720, 700, midnight(720, 700)),
  'ui/places/stars/dress.png': () => drawing(440, 450, at(40, 40, starDress()), { scale: 1.5 }),
  'ui/places/stars/telescope.png': () => drawing(260, 340, telescope(), { scale: 2 }),
  'ui/places/stars/side.png': () => drawing(720, 1100, shipSide(720, 1100)),
  'ui/commom/panel_dixiao.png': plate('open'),
  'ui/places/stars/plate_ready.png': plate('ready'),
  'ui/places/stars/plate_done.png': plate('done'),
  'ui/places/stars/tail.png': () => drawing(500, 144, starTail(), { scale: 2 }),
  'ui/places/stars/star.png': () => drawing(150, 150, goldenStar(), { scale: 2 }),
} satisfies Pictures;
