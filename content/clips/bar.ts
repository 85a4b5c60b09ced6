/*
 * Draws a glow that pulses once in a clip of 0.8 seconds, while five evenly spaced sparks drift
 * left from it.
 */
import { sparkle } from '../art/kit/marks.ts';
import { C, drawing, glow, range } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

const FRAMES = 16;

/** Light at the end of a bar that fills, with sparks that stay behind. */
function spark(i: number): Drawing {
  // Stops at 15/16: a frame at 1 would equal the first, so the clip can repeat without a stutter.
  const t = i / FRAMES;
  const sparks = range(5, k => {
    const phase = (t + k / 5) % 1;
    const [x, y] = [62 - 44 * phase, 40 + Math.sin(k * 2.4) * 26 * phase];
    return sparkle(x, y, 8 * Math.sin(Math.PI * phase), k % 2 ? C.white : C.gold[300]);
  });
  return drawing(80, 80, glow(62, 40, 17 + 3 * Math.sin(Math.PI * 2 * t), '#FFF3C8', 0.95) + sparks);
}

export default {
  eff_bar: { frameRate: 20, frames: Array.from({ length: FRAMES }, (_, i) => spark(i)) },
} satisfies Clips;
