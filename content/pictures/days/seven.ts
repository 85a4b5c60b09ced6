import { at, drawing } from '../../art/kit/svg.ts';
import { BOX, BOXES, boxLight, hatBox, satinBow } from '../../art/places/days/hatBoxes.ts';
import { salon, salonCornice } from '../../art/places/days/hatSalon.ts';
import { lakeMirror } from '../../art/places/days/lakeMirror.ts';
import type { Pictures } from '../../types.ts';

const round = (day: number, draw: (day: number) => string, scale: number) => () =>
  drawing(BOXES[day]! + 2 * BOX.bleed, BOX.high + 2 * BOX.bleed, at(BOX.bleed, BOX.bleed, draw(day)), { scale });
const days = (name: string, draw: (day: number) => string, scale: number) =>
  Object.fromEntries(BOXES.map((_, day) => [`ui/places/seven/${name}_${day + 1}.png`, round(day, draw, scale)]));
export default {
  'ui/places/seven/salon.jpg': () => drawing(720, 1560, salon(720, 1560)),
  'ui/places/seven/cornice.png': () => drawing(720, 134, salonCornice(720)),
  'ui/places/seven/mirror.png': () => drawing(292, 960, lakeMirror(10017), { scale: 2 }),
  ...days('box', hatBox, 2),
  ...days('light', boxLight, 1),
  'ui/places/seven/bow.png': () => drawing(200, 120, satinBow('#FFC2CC', '#E47F93', '#A8455F'), { scale: 2 }),
} satisfies Pictures;
