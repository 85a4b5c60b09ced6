import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, group, path, rect } from '../art/kit/svg.ts';
import { PATCH } from '../art/places/welfare/quilt.ts';
import type { Clips } from '../types.ts';

const [ROUND, OPEN] = [24, 16];
const frames = <T>(count: number, draw: (part: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => draw(i / count));

/** Light runs along the seam of a patch, from where the needle is. */
const SEAM = { w: PATCH.w - 12, h: PATCH.h - 12, r: 8 };
const LENGTH = 2 * (SEAM.w + SEAM.h) - (8 - 2 * Math.PI) * SEAM.r;
const light = (part: number, length: number, width: number, opacity: number) =>
  rect(22, 22, SEAM.w, SEAM.h, SEAM.r, 'none', {
    stroke: C.white,
    'stroke-width': width,
    'stroke-linecap': 'round',
    'stroke-dasharray': `${length} ${LENGTH - length}`,
    'stroke-dashoffset': -part * LENGTH + length,
    opacity,
  });

/** Where sparkles light up around an open window, and how large. */
const STARS = [
  [34, 70, 13],
  [236, 96, 11],
  [80, 26, 9],
  [206, 40, 14],
  [30, 190, 10],
  [240, 206, 12],
] as const;

export default {
  /** On the patch of the calendar that can be sewn on now. */
  today_patch: {
    frameRate: 12,
    frames: frames(ROUND, part =>
      drawing(188, 166, light(part, 90, 3, 0.5) + light(part, 50, 4, 0.7) + light(part, 14, 6, 1)),
    ),
  },
  /** Round a window with a gift in it. */
  open_gift: {
    frameRate: 10,
    frames: frames(OPEN, part => {
      const glow = 0.5 - Math.cos(part * 2 * Math.PI) / 2;
      const arch = path('M34 236V120A100 100 0 0 1 234 120V236', 'none', {
        stroke: '#FFD45E',
        'stroke-width': 5,
        opacity: 0.3 + 0.6 * glow,
      });
      const stars = STARS.map(([x, y, r], i) => {
        const shine = Math.max(0, Math.sin((part - i / STARS.length) * 2 * Math.PI));
        return shine > 0.05
          ? group(
              circle(x, y, r * 0.5, '#FFE38A', { opacity: shine * 0.5 }) +
                sparkle(x, y, r * (0.4 + shine), C.white, { opacity: shine }),
            )
          : '';
      });
      return drawing(268, 280, arch + stars.join(''));
    }),
  },
} satisfies Clips;
