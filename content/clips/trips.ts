/*
 * Makes a one-second lap for each of three themes. Its frames are functions that draw when called,
 * not finished drawings.
 */
import { type Attribute, attribute } from '../art/kit/attributes.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, range } from '../art/kit/svg.ts';
import type { Clip, Clips } from '../types.ts';

const FRAMES = 24;
const TONES: Record<Attribute, string> = { charm: C.blush[300], grace: C.lilac[300], lively: C.gold[300] };

/** Once round the face of a station clock: its sign, and a tail of sparkles. */
const round = (theme: Attribute): Clip => ({
  frameRate: 24,
  frames: Array.from({ length: FRAMES }, (_, frame) => () => {
    // A point on the circle, so many frames behind the sign. The quarter turn taken off starts the
    // lap at the top: frame 0 gives (80, 24), frame 6 gives (136, 80).
    const at = (back: number): [number, number] => {
      const angle = ((frame - back) / FRAMES) * Math.PI * 2 - Math.PI / 2;
      return [80 + Math.cos(angle) * 56, 80 + Math.sin(angle) * 56];
    };
    return drawing(
      160,
      160,
      range(7, i => sparkle(...at(1.2 + i * 0.9), 8 - i, i % 2 ? C.white : TONES[theme], { opacity: 1 - i / 8 })) +
        circle(...at(0), 12, C.white) +
        attribute(...at(0), theme, 20),
    );
  }),
});

export default {
  eff_charm_n: round('charm'),
  eff_grace_n: round('grace'),
  eff_lively_n: round('lively'),
} satisfies Clips;
