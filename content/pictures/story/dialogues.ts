import { at, drawing } from '../../art/kit/svg.ts';
import { thoughtBar } from '../../art/places/story/storyBoxes.ts';
import type { Pictures } from '../../types.ts';

/** Above and below what she thinks. */
export default {
  'ui/dialogue/image-qpk-01.png': () => drawing(64, 130, thoughtBar(64, 130)),
  'ui/dialogue/image-qpk-02.png': () => drawing(64, 130, at(0, 130, thoughtBar(64, 130), [1, -1])),
} satisfies Pictures;
