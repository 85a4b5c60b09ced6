/*
 * Maps the paths of the level-up pictures to functions that draw them on demand: a ribbon and a
 * storm for each kind of occasion, and the parts of one heart that all kinds share.
 */
import { at, drawing } from '../../art/kit/svg.ts';
import { type Blooming, petalStorm, RIBBONS } from '../../art/places/bonds/bloomWreath.ts';
import { heartBack, heartMask, heartRim, hinge, onward } from '../../art/places/bonds/openLocket.ts';
import { verdict } from '../../art/places/story/theatre.ts';
import type { Pictures } from '../../types.ts';

/**
 * The type rejects a misspelt kind but doesn't notice one left out, which would simply have no
 * pictures.
 */
const KINDS: Blooming[] = ['bond', 'handbook', 'card'];
/**
 * The rim's frame is 226 + 2 x 20 = 266, so it extends 20 beyond the heart's on every side.
 */
export default {
  ...Object.fromEntries(
    KINDS.flatMap(kind => [
      [`ui/places/levelup/ribbon_${kind}.png`, () => drawing(620, 130, verdict(620, RIBBONS[kind]), { scale: 1.5 })],
      [`ui/places/levelup/storm_${kind}.png`, () => drawing(960, 1560, petalStorm(kind))],
    ]),
  ),
  'ui/places/levelup/heart.png': () => drawing(226, 226, heartMask(), { scale: 2 }),
  'ui/places/levelup/back.png': () => drawing(226, 226, heartBack(), { scale: 2 }),
  'ui/places/levelup/rim.png': () => drawing(266, 266, at(20, 20, heartRim()), { scale: 2 }),
  'ui/places/levelup/hinge.png': () => drawing(60, 210, hinge(), { scale: 2 }),
  'ui/places/levelup/onward.png': () => drawing(96, 50, onward(), { scale: 2 }),
} satisfies Pictures;
