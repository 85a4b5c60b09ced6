/*
 * Builds one looping clip of three seconds, 24 frames at 8 a second, in which a lamp's glow
 * breathes behind sixteen drifting specks.
 */
import { scatter } from '../art/heroine/line.ts';
import { circle, drawing, glow, range } from '../art/kit/svg.ts';
import type { Clips } from '../types.ts';

const FRAMES = 24;
const [WIDTH, HEIGHT] = [280, 175];

/** Dust that drifts through the lamplight of the little shop, over and over. */
const dust = (frame: number) =>
  drawing(
    WIDTH,
    HEIGHT,
    glow(WIDTH / 2, 30, 120, '#FFE9A8', 0.28 + 0.06 * Math.sin((frame / FRAMES) * 2 * Math.PI)) +
      range(16, i => {
        // Each speck starts at its own point of the fall. When t wraps from 1 to 0 it jumps from y
        // 136 back to 16, unseen because its opacity is 0 there.
        const t = (frame / FRAMES + scatter(i + 3)) % 1;
        const x = 24 + scatter(i) * (WIDTH - 48) + 8 * Math.sin((t + scatter(i + 20)) * 2 * Math.PI);
        return circle(x, 16 + t * 120, 1.2 + scatter(i + 40), '#FFF6D8', { opacity: 0.75 * Math.sin(Math.PI * t) });
      }),
  );

export default {
  eff_income: { frameRate: 8, frames: Array.from({ length: FRAMES }, (_, i) => dust(i)) },
} satisfies Clips;
