import { C, drawing, lin, path, rect } from '../art/kit/svg.ts';
import type { Clips } from '../types.ts';

const [FRAMES, PAUSE] = [14, 22];
const [WIDTH, HEIGHT] = [440, 64];

/** A band of light that passes over a wide button, and then rests for a while. */
const band = (frame: number) => {
  const x = -80 + ((WIDTH + 100) * frame) / (FRAMES - 1);
  const light = lin(
    [
      [C.white, 0, 0],
      [C.white, 0.5, 0.55],
      [C.white, 1, 0],
    ],
    'h',
  );
  const shape = frame < FRAMES ? path(`M${x} 0H${x + 56}L${x + 24} ${HEIGHT}H${x - 32}Z`, light) : '';
  return drawing(WIDTH, HEIGHT, rect(0, 0, 1, 1, 0, C.white, { opacity: 0 }) + shape);
};

export default {
  eff_shine: { frameRate: 20, frames: Array.from({ length: FRAMES + PAUSE }, (_, i) => band(i)) },
} satisfies Clips;
