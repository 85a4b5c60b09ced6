import { emblem } from '../../art/kit/emblems.ts';
import { heart } from '../../art/kit/marks.ts';
import { C, drawing, group, lin, text } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** Her favourite's sign and word, and those that ask whether he is. */
const word = (tone: string) => drawing(76, 28, text(38, 13, '偏爱', 'caption', tone, { anchor: 'middle' }));
export default {
  icon_xh: drawing(46, 46, emblem(23, 23, 'heartCoin', 46)),
  icon_wxh: drawing(46, 46, group(emblem(23, 23, 'heartCoin', 46), { opacity: 0.45 })),
  icon_xh_wb: word(C.gold[200]),
  icon_wxh_wb: word(C.white),
  /** It rises where he has been touched. */
  effects_aixin: drawing(60, 60, heart(30, 31, 2.8, lin([C.blush[300], C.blush[600]]))),
} satisfies Sprites;
