import { at, drawing } from '../../art/kit/svg.ts';
import { type Cloth, clothStrip } from '../../art/places/story/clothStrip.ts';
import type { Sprites } from '../../types.ts';

/** What the player may answer: one button an answer. */
export default Object.fromEntries(
  (['rose', 'mint', 'butter'] as Cloth[]).map(cloth => [
    `choice_${cloth}`,
    drawing(664, 116, at(12, 2, clothStrip(cloth))),
  ]),
) satisfies Sprites;
