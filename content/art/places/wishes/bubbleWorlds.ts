import { sparkle } from '../../kit/marks.ts';
import { C, circle, glow, lin, line, oval, path, random, range, rect } from '../../kit/svg.ts';

/**
 * What one sees through the great bubble behind each guest of the week: where she comes from, 300 x 300, as soft as things
 * are behind water.
 */

const sky = (...tones: string[]) => rect(0, 0, 300, 300, 0, lin(tones));
const lights = (seed: number, count: number, tone: string, high = 300, size = 9) => {
  const next = random(seed);
  return range(count, () => glow(next() * 300, next() * high, 3 + next() * size, tone, 0.9));
};
const stars = (seed: number, count: number, tone: string) => {
  const next = random(seed);
  return range(count, () => sparkle(next() * 300, next() * 190, 2 + next() * 5, tone, { opacity: 0.8 }));
};
const hill = (y: number, tone: string) => path(`M0 ${y + 14}Q80 ${y - 22} 160 ${y}T300 ${y - 6}V300H0Z`, tone);
const moon = (x: number, y: number, r: number, tone: string) => glow(x, y, r * 2.4, tone, 0.9) + circle(x, y, r, tone);

/** A castle of towers, its foot at y. */
const castle = (y: number, tone: string) =>
  range(5, i => {
    const [x, w, h] = [78 + i * 30, 24, [60, 92, 120, 84, 54][i]!];
    return rect(x, y - h, w, h, 0, tone) + path(`M${x - 4} ${y - h}L${x + 12} ${y - h - 34}L${x + 28} ${y - h}Z`, tone);
  });

export const BUBBLE_WORLDS = {
  /** The rose princess: her castle, and what climbs up to it. */
  roses: () =>
    sky('#F7C9DC', '#FFE3E0', '#FFF3DC') +
    castle(206, '#EBB7D2') +
    hill(204, '#C6DDBE') +
    range(34, i => circle((i * 53) % 300, 214 + ((i * 37) % 80), 7 + (i % 4) * 2, i % 3 ? '#F08FA8' : '#FFD0D8')) +
    lights(3, 16, C.white, 200),
  /** The mermaid: light from above, weed from below. */
  deep: () =>
    sky('#A9EFE6', '#4FBECB', '#1F7FA6') +
    range(4, i =>
      path(`M${40 + i * 64} 0L${10 + i * 70} 300H${66 + i * 70}L${62 + i * 64} 0Z`, C.white, { opacity: 0.16 }),
    ) +
    range(11, i =>
      line(`M${14 + i * 28} 300Q${(i % 2 ? 34 : -6) + i * 28} 250 ${14 + i * 28} ${220 - (i % 3) * 24}`, '#2F9A8E', 9, {
        opacity: 0.7,
      }),
    ) +
    lights(5, 26, '#E9FFFB'),
  /** The witch: she is late, and so is the moon. */
  midnight: () =>
    sky('#3C2F74', '#7654A8', '#D493C0') +
    moon(212, 84, 40, '#FFE9B8') +
    stars(2, 22, '#FFF3CF') +
    range(7, i =>
      path(
        `M${i * 46 - 20} 300V${236 - (i % 3) * 20}L${i * 46 + 8} ${196 - (i % 3) * 24}L${i * 46 + 36} ${236 - (i % 3) * 20}V300Z`,
        '#3A2A63',
      ),
    ) +
    lights(4, 9, '#FFC873', 300, 5),
  /** The late dinner: a hall full of candles. */
  lights: () =>
    sky('#2D3168', '#6B4E8E', '#D98F86') +
    range(3, i =>
      oval(150, 50 + i * 26, 104 - i * 30, 11, 'none', { stroke: '#FFD88A', 'stroke-width': 3, opacity: 0.8 }),
    ) +
    range(13, i => glow(52 + i * 16, 44 + ((i * 29) % 60), 13, '#FFE5A6', 0.95)) +
    rect(0, 246, 300, 54, 0, '#8E4E6C') +
    lights(8, 26, '#FFD98F'),
  /** The fairy: a clearing by moonlight. */
  moon: () =>
    sky('#8FA2DC', '#C9C6F0', '#EFE3F4') +
    moon(96, 92, 46, '#FFFBE8') +
    range(6, i => circle(i * 62 - 6, 232, 44, '#9DBBC4')) +
    hill(238, '#B9D6C2') +
    lights(6, 24, '#FFF6C2'),
  /** The tea party: bunting over the lawn. */
  tea: () =>
    sky('#BEE3E6', '#F6EBDD', '#FFE7E2') +
    range(5, i => circle(i * 76, 196, 48, i % 2 ? '#B4D3A8' : '#C7DFB4')) +
    hill(220, '#D8E8BE') +
    line('M0 52Q150 128 300 40', '#C58F8F', 3) +
    range(11, i => {
      const [x, y] = [14 + i * 26, 54 + 36 * Math.sin(((i + 0.5) / 11) * Math.PI) - i];
      return path(`M${x} ${y}h18l-9 22Z`, [C.blush[300], C.gold[300], C.mint[300]][i % 3]!);
    }) +
    lights(9, 10, C.white, 200),
} satisfies Record<string, () => string>;
