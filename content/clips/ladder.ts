/*
 * Makes one two-second loop for each of three attributes, alike but for the sign that rises. Each
 * frame works out every sign and twinkle afresh from the frame number, so nothing is carried from
 * one frame to the next.
 */
import { scatter } from '../art/heroine/line.ts';
import { type Attribute, attribute } from '../art/kit/attributes.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, group, range } from '../art/kit/svg.ts';
import type { Clip, Clips } from '../types.ts';

const FRAMES = 32;
const SIZE = 150;

/** Small signs that rise from a theme's medal, one after the other. */
function risingSigns(name: Attribute): Clip {
  const frame = (now: number) => {
    const one = (i: number) => {
      const t = (now / FRAMES + i / 5) % 1;
      // The sway doesn't close over a rise, as 6 is a little less than a full turn. The sideways
      // jump at the wrap goes unseen because the sign has faded out by then.
      const x = SIZE / 2 + (scatter(i + 3) - 0.5) * 92 + Math.sin((t + i) * 6) * 5;
      const y = 118 - t * 92;
      // Fades in over the first fifth of the rise, stays full until t is about 0.58, then fades
      // out to 0 at the top.
      const fade = Math.min(1, t * 5, (1 - t) * 2.4);
      return group(attribute(x, y, name, 20 + 8 * scatter(i + 8)), { opacity: fade });
    };
    const twinkle = (i: number) => {
      const t = (now / FRAMES + i / 3) % 1;
      const size = 9 * Math.sin(t * Math.PI);
      return sparkle(24 + scatter(i + 20) * 100, 26 + scatter(i + 31) * 90, size, C.white, { opacity: 0.9 });
    };
    return drawing(SIZE, SIZE, circle(0, 0, 1, C.white, { opacity: 0 }) + range(5, one) + range(3, twinkle));
  };
  return { frameRate: 16, frames: Array.from({ length: FRAMES }, (_, i) => frame(i)) };
}

export default {
  eff_charm_attr: risingSigns('charm'),
  eff_grace_attr: risingSigns('grace'),
  eff_lively_attr: risingSigns('lively'),
} satisfies Clips;
