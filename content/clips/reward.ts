/*
 * Draws a burst of 34 pieces, about a third of them sparkles and the rest petals, that ends on an
 * empty picture instead of looping. Each piece takes its direction, reach, size and turn from its
 * index alone, so only t moves it between frames.
 */
import { scatter } from '../art/heroine/line.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, drawing, path, pick, range } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

const FRAMES = 22;
const [WIDTH, HEIGHT] = [560, 320];
const TONES = [C.blush[300], C.blush[500], C.gold[300], C.white, C.gold[200]];

/** Petals and sparkles that burst out from behind a heading, and sink. */
function burst(frame: number): Drawing {
  const t = (frame + 1) / FRAMES;
  // Fast at first, then slowing: halfway through the clip a piece has already covered 0.875 of its
  // reach.
  const out = 1 - (1 - t) ** 3;
  const fade = t < 0.5 ? 1 : (1 - t) / 0.5;
  const piece = (i: number) => {
    const angle = Math.PI * (1.05 + 0.9 * scatter(i));
    const reach = 90 + 170 * scatter(i + 50);
    const x = WIDTH / 2 + Math.cos(angle) * reach * out;
    // SVG's y grows downward, so the sine of an angle between 1.05 and 1.95 half turns throws a
    // piece up, while the squared term pulls it down ever faster.
    const y = 190 + Math.sin(angle) * reach * 0.62 * out + 90 * t * t;
    const size = (7 + 6 * scatter(i + 90)) * Math.min(1, t * 6);
    const fill = pick(TONES, i);
    if (i % 3 === 0) return sparkle(x, y, size, fill, { opacity: fade });
    const turn = Math.round(360 * (scatter(i + 7) + t * (scatter(i + 11) - 0.5)));
    // Drawn around the origin, so that the rotation below turns the petal about its own middle
    // before it is moved into place.
    const petal = path(`M0 ${-size}Q${size} ${-size / 3} 0 ${size}Q${-size} ${-size / 3} 0 ${-size}Z`, fill, {
      opacity: fade,
    });
    return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn})">${petal}</g>`;
  };
  return drawing(WIDTH, HEIGHT, range(34, piece));
}

export default {
  /** Where awards are shown. */
  eff_reward: { frameRate: 24, frames: Array.from({ length: FRAMES }, (_, i) => burst(i)) },
} satisfies Clips;
