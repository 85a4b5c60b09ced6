import { attributeMedal } from '../../art/kit/attributes.ts';
import { C, drawing, text } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** How the clothes of a tab are sorted, in words. */
const order = (words: string) => drawing(104, 32, text(0, 16, words, 'label', C.plum[700], { size: 24 }));

export default {
  btn_tjpx: order('推荐排序'),
  btn_gpz: order('高品质'),
  btn_dpz: order('低品质'),
  btn_zjhd: order('最近获得'),

  /** What a piece is best at: charm, grace, liveliness. */
  dressUpView_attr_type_1: drawing(36, 36, attributeMedal(18, 18, 'charm', 36)),
  dressUpView_attr_type_2: drawing(36, 36, attributeMedal(18, 18, 'grace', 36)),
  dressUpView_attr_type_3: drawing(36, 36, attributeMedal(18, 18, 'lively', 36)),
} satisfies Sprites;
