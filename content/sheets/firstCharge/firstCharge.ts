import { C, drawing, text } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const word = (value: string) =>
  drawing(
    200,
    44,
    text(100, 22, value, 'heading', C.white, { anchor: 'middle', size: 32, weight: 700, family: 'text' }),
  );

/** What the button of the first charge does: claim the outfit, or lead to the jeweller's. */
export default {
  wb_btn_linqu: word('领取'),
  wb_btn_qwcz: word('去充值'),
} satisfies Sprites;
