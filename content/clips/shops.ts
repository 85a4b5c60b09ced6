import { emblem } from '../art/kit/emblems.ts';
import { drawing, group } from '../art/kit/svg.ts';
import { hotMark } from '../art/places/shops/showcase.ts';
import type { Clips, Drawing } from '../types.ts';

const FRAMES = 30;
const SIZE = 56;
const MIDDLE = SIZE / 2;

/** A sign that swings a little, and rests. */
function swing(sign: string, i: number): Drawing {
  const t = i / FRAMES;
  const angle = t < 0.5 ? 12 * Math.sin(t * 8 * Math.PI) * (1 - 2 * t) : 0;
  return drawing(SIZE, SIZE, group(sign, { transform: `rotate(${angle.toFixed(1)} ${MIDDLE} ${MIDDLE})` }));
}
const clip = (sign: string) => ({ frameRate: 12, frames: Array.from({ length: FRAMES }, (_, i) => swing(sign, i)) });

/** What there is to do in a shop of the map. */
export default {
  /** Its promoted products. */
  business_state1: clip(hotMark(MIDDLE, MIDDLE)),
  /** One of its products. */
  business_state2: clip(emblem(MIDDLE, MIDDLE, 'bag', 48)),
  /** The shop itself. */
  business_state3: clip(emblem(MIDDLE, MIDDLE, 'brush', 46)),
} satisfies Clips;
