import { giftClosed, giftOpen } from '../../art/kit/gifts.ts';
import { drawing } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** What lies in the heart of a blossom: closed, and opened. */
export default {
  ui_fzlihe_nor: drawing(100, 100, giftClosed()),
  ui_fzlihe_open: drawing(100, 100, giftOpen()),
} satisfies Sprites;
