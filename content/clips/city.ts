import { sparkle } from '../art/kit/marks.ts';
import { C, drawing, glow, line, oval } from '../art/kit/svg.ts';
import { DAY, type Light, NIGHT } from '../art/scenes/light.ts';
import type { Clips } from '../types.ts';

const FRAMES = 12;

/** Rings around a boat's hull, which grow and fade. */
function wave(light: Light) {
  const tone = light.lit ? '#FFD796' : C.white;
  return {
    frameRate: 8,
    frames: Array.from({ length: FRAMES }, (_, i) => () => {
      const ring = (way: number) =>
        oval(36, 10, 24 + way * 11, 3 + way * 5, 'none', {
          stroke: tone,
          'stroke-width': 1.6,
          opacity: (1 - way) * 0.7,
        });
      const at = i / FRAMES;
      return drawing(72, 20, ring(at) + ring((at + 0.5) % 1) + line('M26 15h20', tone, 1.6, { opacity: 0.4 }));
    }),
  };
}

/** A star that flares up. The one that rests is the sixth picture. */
const FLARE = [0.2, 0.35, 0.5, 0.65, 0.8, 0.9, 1.1, 1.4, 1.7, 1.4, 1.1, 0.9];
const star = {
  frameRate: 12,
  frames: FLARE.map(
    size => () => drawing(40, 40, glow(20, 20, 10 * size, '#FFE9C9', 0.6) + sparkle(20, 20, 10 * size, '#FFF6DF')),
  ),
};

/** The water about the ships, by day (1) and by night (2). */
export default { star, shipWaterWave_1: wave(DAY), shipWaterWave_2: wave(NIGHT) } satisfies Clips;
