import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, range } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

const FRAMES = 24;

/** A gold ring that swells and fades, and sparkles that come and go around it. */
function glow(i: number): Drawing {
  const t = i / FRAMES;
  const ring = circle(48, 48, 33 + 9 * t, 'none', { stroke: C.gold[400], 'stroke-width': 3 * (1 - t), opacity: 1 - t });
  const sparkles = range(3, k => {
    const phase = (t + k / 3) % 1;
    const angle = k * 2.1 + 0.6;
    const size = 9 * Math.sin(Math.PI * phase);
    return sparkle(48 + Math.cos(angle) * 34, 48 + Math.sin(angle) * 34, size, k % 2 ? C.blush[400] : C.gold[400]);
  });
  return drawing(96, 96, ring + sparkles);
}

export default {
  /** Around the sign of a goal that the player can do something about. */
  eff_goal: { frameRate: 16, frames: Array.from({ length: FRAMES }, (_, i) => glow(i)) },
} satisfies Clips;
