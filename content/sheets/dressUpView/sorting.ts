import { type Attribute, attributeMedal } from '../../art/kit/attributes.ts';
import { C, drawing, text } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** All of them twice as fine as they are shown. */
const scale = 2;

/** How the clothes of a tab are sorted, in words. */
const order = (words: string) => drawing(104, 32, text(0, 16, words, 'label', C.plum[700], { size: 24 }), { scale });
const sign = (name: Attribute) => drawing(36, 36, attributeMedal(18, 18, name, 36), { scale });

export default {
  btn_tjpx: order('推荐排序'),
  btn_gpz: order('高品质'),
  btn_dpz: order('低品质'),
  btn_zjhd: order('最近获得'),

  /** What a piece is best at: charm, grace, liveliness. */
  dressUpView_attr_type_1: sign('charm'),
  dressUpView_attr_type_2: sign('grace'),
  dressUpView_attr_type_3: sign('lively'),
} satisfies Sprites;
