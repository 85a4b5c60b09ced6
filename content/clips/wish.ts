import { scatter } from '../art/heroine/line.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, range } from '../art/kit/svg.ts';
import type { Clips } from '../types.ts';

const FRAMES = 26;
const [WIDTH, HEIGHT] = [330, 110];
const PIECES = 16;

/** Foam that rises along a button, here and there with a sparkle. Each bubble comes round to where it began. */
const fizz = (frame: number) =>
  drawing(
    WIDTH,
    HEIGHT,
    range(PIECES, i => {
      const t = (frame / FRAMES + scatter(i)) % 1;
      // The middle belongs to the button's words.
      const aside = 14 + 66 * scatter(i + 40) + 5 * Math.sin(t * 6.28 + i);
      const x = i % 2 ? aside : WIDTH - aside;
      const y = HEIGHT - 14 - t * (HEIGHT - 30);
      const opacity = Math.round(100 * Math.sin(t * Math.PI)) / 100;
      const r = 3 + 4 * scatter(i + 20);
      return i % 3
        ? circle(x, y, r, C.white, { opacity: opacity * 0.35, stroke: C.white, 'stroke-width': 1.6 })
        : sparkle(x, y, r + 3, C.gold[200], { opacity });
    }),
  );

export default {
  /** On the buttons of the wishing pool. */
  eff_wish: { frameRate: 16, frames: Array.from({ length: FRAMES }, (_, i) => fizz(i)) },
} satisfies Clips;
