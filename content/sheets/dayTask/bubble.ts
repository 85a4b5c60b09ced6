import { C, drawing, path } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** What the airship says when it brings something: its tip is at the lower right. */
export default {
  dayTask_10: drawing(
    96,
    92,
    path('M48 4C74 4 92 20 92 42C92 56 84 67 72 74L80 88L56 79Q52 80 48 80C22 80 4 64 4 42C4 20 22 4 48 4Z', C.white, {
      stroke: C.gold[400],
      'stroke-width': 3,
    }),
  ),
} satisfies Sprites;
