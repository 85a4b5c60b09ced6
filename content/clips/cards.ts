/*
 * Draws a clip in which four fixed stars twinkle in turn, each a quarter of the loop behind the
 * one before.
 */
import { sparkle } from '../art/kit/marks.ts';
import { C, drawing, rect } from '../art/kit/svg.ts';
import type { Clips } from '../types.ts';

const [WIDTH, HEIGHT, FRAMES] = [300, 120, 32];
const STARS = [
  [40, 36, 11],
  [110, 82, 8],
  [176, 30, 13],
  [262, 70, 10],
] as const;

/** One after the other they light up and go out. */
const twinkle = (frame: number) =>
  STARS.map(([x, y, r], i) => {
    // The added 1 keeps the remainder from being negative: star 1 at frame 0 gets 0.75, not -0.25.
    const phase = (frame / FRAMES - i / STARS.length + 1) % 1;
    // The negative half of the sine is cut off, so a star is dark for half the loop.
    const light = Math.max(0, Math.sin(phase * 2 * Math.PI));
    return light > 0.05 ? sparkle(x, y, r * (0.5 + light), C.white, { opacity: light }) : '';
  }).join('');

export default {
  /** On a privilege card. */
  card_stars: {
    frameRate: 12,
    frames: Array.from({ length: FRAMES }, (_, frame) =>
      drawing(WIDTH, HEIGHT, rect(0, 0, 1, 1, 0, C.white, { opacity: 0 }) + twinkle(frame)),
    ),
  },
} satisfies Clips;
