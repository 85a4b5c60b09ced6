import { drawing } from '../../art/kit/svg.ts';
import { HEIGHT, WIDTH } from '../../art/story/air.ts';
import { PLACES } from '../../art/story/index.ts';
import type { Sprites } from '../../types.ts';

/** The pictures that the player remembers, by their numbers. */
const MEMORIES = [PLACES.电车, PLACES.海边夜, PLACES.雪夜];

export default Object.fromEntries(
  MEMORIES.map(([, draw], i) => [`encounter_${i + 1}`, () => drawing(WIDTH, HEIGHT, draw(), { scale: 0.5 })]),
) satisfies Sprites;
