/*
 * Draws the place where advice is given after a defeat in the rain: the wet street, the heroine,
 * the bows and a coat and stud for each way to go on. The last two come from the rows of CLOTH.
 */
import { at, C, drawing } from '../../art/kit/svg.ts';
import { pocket, raincoat, slice, stud, undaunted, wetStreet } from '../../art/places/story/afterRain.ts';
import type { Pictures } from '../../types.ts';

/**
 * The order is the numbering: the first row makes way_1.png and stud_1.png. That row also colours
 * the pocket, so moving it changes three pictures.
 */
const CLOTH = [
  [C.blush[200], C.blush[300], C.blush[600]],
  ['#FFEDB8', '#FBD987', '#C98E3E'],
  [C.sky[100], '#9CCBEA', C.sky[700]],
  [C.lilac[100], C.lilac[300], C.lilac[700]],
] as const;

export default {
  'ui/places/advice/street.jpg': () => drawing(720, 1900, wetStreet(720, 1900, 980)),
  'ui/places/advice/her.png': () => drawing(720, 1000, undaunted(), { scale: 1.1 }),
  'ui/places/advice/bow_on.png': () => drawing(80, 80, slice(true), { scale: 2 }),
  'ui/places/advice/bow_off.png': () => drawing(80, 80, slice(false), { scale: 2 }),
  'ui/commom/bg_qw_child.png': () => drawing(624, 94, pocket(624, 88, CLOTH[0]), { scale: 1.5 }),
  ...Object.fromEntries(
    CLOTH.flatMap((cloth, i) => [
      [
        `ui/places/advice/way_${i + 1}.png`,
        () => drawing(688, 98, at(8, 6, raincoat(cloth)), { scale9: [40, 250, 40, 40] }),
      ],
      [`ui/places/advice/stud_${i + 1}.png`, () => drawing(72, 76, stud(cloth), { scale: 2 })],
    ]),
  ),
} satisfies Pictures;
