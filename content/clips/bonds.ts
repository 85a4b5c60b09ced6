import { scatter } from '../art/heroine/line.ts';
import { heart, sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, group, range } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

const clip = (frames: number, frameRate: number, draw: (t: number) => Drawing) => ({
  frameRate,
  frames: Array.from({ length: frames }, (_, i) => () => draw((i + 1) / frames)),
});

/** A soft ring, and small hearts that leave it. */
const touched = (t: number) => {
  const out = 1 - (1 - t) ** 2.4;
  return drawing(
    200,
    200,
    circle(100, 100, 14 + out * 52, 'none', { stroke: C.white, 'stroke-width': 9 * (1 - t) + 0.5, opacity: 0.85 }) +
      circle(100, 100, 10 + out * 40, C.blush[300], { opacity: 0.5 * (1 - t) }) +
      range(7, i => {
        const angle = (i / 7) * Math.PI * 2 + 0.4;
        const reach = 20 + out * (52 + 16 * scatter(i));
        const [x, y] = [100 + Math.cos(angle) * reach, 100 + Math.sin(angle) * reach];
        return group(heart(x, y, 0.6 + 0.7 * Math.sin(Math.PI * t), i % 2 ? C.blush[400] : C.gold[300]), {
          opacity: t < 0.5 ? 1 : 2 - 2 * t,
        });
      }),
  );
};

/** Sparkles that stream to the left, as from something that moves to the right. */
const stream = (t: number) =>
  drawing(
    120,
    60,
    range(9, i => {
      const way = (t + scatter(i)) % 1;
      const [x, y] = [100 - 84 * way, 30 + (scatter(i + 20) - 0.5) * 40 * (0.4 + way)];
      return sparkle(x, y, (3 + 6 * scatter(i + 40)) * Math.sin(Math.PI * Math.min(1, way + 0.2)), i % 2 ? C.gold[300] : C.white, { opacity: 1 - way }); // biome-ignore format: one mark
    }),
  );

export default {
  /** Where somebody is touched. */
  eff_npc_touch: clip(14, 30, touched),
  /** At the end of a bar that fills. */
  eff_bond_stream: clip(16, 24, stream),
} satisfies Clips;
