/*
 * Makes a looping clip for each entry of ATTRIBUTES, named after it, with seven sparks over a glow
 * in the theme's tone. Since t stops one step short of 1, the last frame leads into the first
 * without a repeat.
 */
import { ATTRIBUTES } from '../art/heroine/wearing.ts';
import type { Attribute } from '../art/kit/attributes.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, drawing, glow, range } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

const FRAMES = 16;
const TONE = { charm: '#FFB3C4', grace: '#CDB4F5', lively: '#FFDF8A' } as const satisfies Record<Attribute, string>;

/** Sparks rise round the sign of a theme, at both sides. */
function sparks(theme: Attribute, t: number): Drawing {
  const rising = range(7, k => {
    // Steps of 3/7 give seven evenly spaced phases out of order: k of 0, 1, 2 and 3 starts at 0,
    // 3/7, 6/7 and 2/7.
    const phase = (t + (k * 3) / 7) % 1;
    const angle = Math.PI * (0.2 + 0.62 * phase + 0.03 * k);
    const [x, y] = [80 + (k % 2 ? 1 : -1) * Math.sin(angle) * (58 + k), 80 + Math.cos(angle) * 60];
    return sparkle(x, y, 11 * Math.sin(Math.PI * phase), k % 3 ? C.white : TONE[theme]);
  });
  return drawing(160, 160, glow(80, 80, 74 + 4 * Math.sin(2 * Math.PI * t), TONE[theme], 0.4) + rising);
}

/** For whoever shows what a contest asks for. */
export default Object.fromEntries(
  ATTRIBUTES.map(theme => [
    `eff_${theme}_attr`,
    { frameRate: 12, frames: Array.from({ length: FRAMES }, (_, i) => sparks(theme, i / FRAMES)) },
  ]),
) satisfies Clips;
