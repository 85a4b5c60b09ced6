import { scatter } from '../art/heroine/line.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, range } from '../art/kit/svg.ts';
import type { Clips } from '../types.ts';

const FRAMES = 18;
const PIECES = 14;

/** Foam that rises along a button, here and there with a sparkle. Each bubble comes round to where it began. */
const fizz = (w: number, h: number, size: number) => (_: unknown, frame: number) =>
  drawing(
    w,
    h,
    range(PIECES, i => {
      const t = (frame / FRAMES + scatter(i)) % 1;
      // The middle belongs to the button's words.
      const aside = w * (0.04 + 0.2 * scatter(i + 40) + 0.015 * Math.sin(t * 6.28 + i));
      const x = i % 2 ? aside : w - aside;
      const y = h * (0.86 - t * 0.72);
      const opacity = Math.round(100 * Math.sin(t * Math.PI)) / 100;
      const r = size * (1 + 1.2 * scatter(i + 20));
      return i % 3
        ? circle(x, y, r, C.white, { opacity: opacity * 0.35, stroke: C.white, 'stroke-width': size / 2 })
        : sparkle(x, y, r + size, C.gold[200], { opacity });
    }),
  );
const clip = (w: number, h: number, size: number) => ({
  frameRate: 12,
  frames: Array.from({ length: FRAMES }, fizz(w, h, size)),
});

/** On the buttons of the wishing pool, which show it twice as large. */
export default {
  eff_wish: clip(166, 40, 1.7),
  eff_wish_ten: clip(330, 48, 2),
} satisfies Clips;
