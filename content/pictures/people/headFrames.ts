import { HEAD_FRAMES } from '../../art/items/headFrames.ts';
import { drawing } from '../../art/kit/svg.ts';
import type { Drawing, Pictures } from '../../types.ts';

export default Object.fromEntries(
  Object.entries(HEAD_FRAMES).map(([name, draw]) => [
    `ui/roleHeadFrame/${name}.png`,
    (): Drawing => drawing(260, 260, draw()),
  ]),
) satisfies Pictures;
