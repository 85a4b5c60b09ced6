import { C, drawing, line, oval } from '../art/kit/svg.ts';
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

/** The water about the ships, by day (1) and by night (2). */
export default { shipWaterWave_1: wave(DAY), shipWaterWave_2: wave(NIGHT) } satisfies Clips;
