import { figure } from '../../art/cast/figure.ts';
import { at, drawing } from '../../art/kit/svg.ts';
import { hand, lightHole } from '../../art/places/days/guide.ts';
import type { Pictures } from '../../types.ts';

export default {
  'ui/places/guide/hole.png': () => drawing(220, 220, lightHole(220), { scale: 2 }),
  'ui/places/guide/hand.png': () => drawing(140, 180, hand(), { scale: 2 }),
  /** As far as she shows over her words. */
  'ui/places/guide/adviser.png': () => drawing(540, 420, at(0, 0, figure('shopGirl', { mood: 'happy' }), 0.75)),
} satisfies Pictures;
