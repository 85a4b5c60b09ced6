import { at, drawing } from '../../art/kit/svg.ts';
import { noto } from '../../art/noto.ts';
import type { Sprites } from '../../types.ts';

const SIZE = 72;
const sign = (name: string) => () => drawing(SIZE, SIZE, at(0, 0, noto(name), SIZE / 128));

/** What the player's profile leads to. */
export default {
  bag: sign('handbag'),
  frame: sign('framed-picture'),
  setting: sign('gear'),
  fit: sign('mobile-phone'),
  code: sign('wrapped-gift'),
  feedback: sign('love-letter'),
  questionnaire: sign('memo'),
} satisfies Sprites;
