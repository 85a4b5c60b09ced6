import { sparkle } from '../art/kit/marks.ts';
import { C, drawing, glow, range, ring } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

const FRAMES = 14;
const SIZE = 200;
const MIDDLE = SIZE / 2;

/** Light behind a gift that appears, a frame that widens, and sparkles at its corners. */
function frame(i: number): Drawing {
  const t = (i + 1) / FRAMES;
  const out = 1 - (1 - t) ** 3;
  const fade = 1 - t;
  const side = 96 + 76 * out;
  const corner = MIDDLE - side / 2;
  return drawing(
    SIZE,
    SIZE,
    glow(MIDDLE, MIDDLE, 96, C.gold[200], 0.9 * fade) +
      ring(corner, corner, side, side, 26, C.white, 5 * fade + 0.5, { opacity: fade }) +
      range(4, k => {
        const [x, y] = [k % 2 ? 1 : -1, k < 2 ? -1 : 1];
        const reach = 44 + 44 * out;
        const size = 15 * Math.sin(Math.PI * Math.min(1, t + 0.1));
        return sparkle(MIDDLE + x * reach, MIDDLE + y * reach, size, k % 3 ? C.gold[300] : C.white);
      }),
  );
}

export default {
  /** Over an item slot that fills. */
  eff_slot: { frameRate: 24, frames: Array.from({ length: FRAMES }, (_, i) => frame(i)) },
} satisfies Clips;
