import { type Entrance, entrance } from '../../art/kit/entrances.ts';
import { drawing } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const SIZE = 64;
/** Twice as fine as a tile shows it. */
const sign = (name: Entrance) => () => drawing(SIZE, SIZE, entrance(name, SIZE), { scale: 2 });

/** What the player's profile leads to. */
export default {
  bag: sign('bag'),
  frame: sign('portrait'),
  setting: sign('gear'),
  fit: sign('phone'),
  code: sign('giftCard'),
  feedback: sign('feedback'),
  questionnaire: sign('task'),
} satisfies Sprites;
