/*
 * Draws a short burst that plays out in 14 frames, just under half a second, with two rings and
 * six sparkles sharing one easing and one fade. By the last frame t is 1 and the fade is 0, so
 * nothing stays on the screen.
 */
import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, range } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

const FRAMES = 14;

/** A ring that widens and fades, and six sparkles that fly out of it. */
function touchFrame(i: number): Drawing {
  const t = (i + 1) / FRAMES;
  const out = 1 - (1 - t) ** 2.4;
  // Full until t is 0.35; dividing by 0.65 lets the fall start from exactly 1, without a jump.
  const fade = t < 0.35 ? 1 : (1 - t) / 0.65;
  const tones = [C.blush[400], C.gold[300], C.white];
  return drawing(
    160,
    160,
    circle(80, 80, 10 + out * 42, 'none', { stroke: C.white, 'stroke-width': 7 * (1 - t) + 0.5, opacity: fade * 0.8 }) +
      circle(80, 80, 8 + out * 34, 'none', {
        stroke: C.blush[400],
        'stroke-width': 4 * (1 - t) + 0.3,
        opacity: fade * 0.7,
      }) +
      range(6, k => {
        const angle = (k * Math.PI) / 3 + 0.3;
        const reach = 12 + out * (k % 2 ? 50 : 60);
        // The 0.15 gives sparkles a visible size in the first frame, and the cap stops the sine at
        // 0 instead of letting it go negative.
        const size = (k % 2 ? 7 : 10) * Math.sin(Math.PI * Math.min(1, t * 0.9 + 0.15));
        return sparkle(80 + Math.cos(angle) * reach, 80 + Math.sin(angle) * reach, size, tones[k % 3], {
          opacity: fade,
        });
      }),
  );
}

export default {
  /** Where the player touches the screen. */
  eff_click: { frameRate: 30, frames: Array.from({ length: FRAMES }, (_, i) => touchFrame(i)) },
} satisfies Clips;
