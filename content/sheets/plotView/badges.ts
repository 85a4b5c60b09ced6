import { C, drawing, lin, rect } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** What a section is, in the colour of its stop: a story, an outfit, or something for the shops. */
const badge = (light: string, dark: string) =>
  drawing(72, 36, rect(0, 0, 72, 36, 18, lin([light, dark])), { scale9: [0, 20, 0, 20] });

export default {
  gs_bg_bt: badge(C.lilac[500], C.lilac[700]),
  gs_bg_bt_01: badge(C.blush[400], C.blush[600]),
  gs_bg_bt_02: badge(C.gold[500], C.gold[700]),
} satisfies Sprites;
