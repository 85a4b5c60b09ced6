import { size } from '#engine/skin/tokens';
import { page } from '../art/kit/frames.ts';
import { drawing } from '../art/kit/svg.ts';
import type { Pictures } from '../types.ts';

const { w, maxH } = size.stage;

export default {
  /** Behind the bars that the player fits to her screen. */
  'ui/commom/ui_panel_tj.png': () => drawing(w, maxH, page(w, maxH)),
} satisfies Pictures;
