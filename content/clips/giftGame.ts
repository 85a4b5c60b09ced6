import { scatter } from '../art/heroine/line.ts';
import { heart, sparkle, star } from '../art/kit/marks.ts';
import { at, C, circle, drawing, group, lin, oval, path, range, rect } from '../art/kit/svg.ts';
import type { Clips, Drawing } from '../types.ts';

/** `t` runs from just above 0 to 1. All of them are drawn small, and shown two to four times as large. */
const clip = (frames: number, frameRate: number, draw: (t: number) => Drawing) => ({
  frameRate,
  frames: Array.from({ length: frames }, (_, i) => () => draw((i + 1) / frames)),
});

const easeOut = (t: number) => 1 - (1 - t) ** 2.6;
/** Comes fast and goes slowly. */
const swell = (t: number) => Math.sin(Math.PI * t ** 0.6);
const TONES = ['#FFE06A', '#FF9FB0', '#9FF0DA', '#C9B4F4', '#FFB265'];

/** A round light. Gradients would weigh ten times as much. */
const light = (r: number, tone: string, opacity: number) =>
  circle(0, 0, r, tone, { opacity: (opacity * 0.35).toFixed(2) }) +
  circle(0, 0, r * 0.7, tone, { opacity: (opacity * 0.6).toFixed(2) });

/** Scraps that fly from the middle and fall. */
const scraps = (n: number, reach: number, t: number, size: number, seed = 0) =>
  range(n, i => {
    const angle = (i / n) * 6.283 + scatter(i + seed) * 0.7;
    const far = reach * easeOut(t) * (0.5 + 0.5 * scatter(i + seed + 30));
    const [x, y] = [Math.cos(angle) * far, Math.sin(angle) * far + reach * 0.6 * t * t];
    const scrap = i % 3 ? rect(-size, -size / 2, size * 2, size, 1, TONES[i % 5]!) : star(0, 0, size * 1.2, TONES[i % 5]!, C.white);
    return group(scrap, {
      transform: `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${Math.round(i * 70 + t * 320)})`,
      opacity: Math.min(1, (1 - t) * 2.4).toFixed(2),
    });
  }); // biome-ignore format: one mark

/** Ribbons of light wind upwards where a box will stand. */
const grow = (t: number) =>
  drawing(
    120,
    100,
    oval(60, 88, 46 * easeOut(t), 7, '#FFF3B8', { opacity: (0.8 * (1 - t)).toFixed(2) }) +
      range(3, i => {
        const up = 90 * easeOut(Math.min(1, t * 1.2));
        const wide = 40 * (1 - i * 0.22);
        const y = 88 - up * (0.35 + i * 0.3);
        return path(`M${60 - wide} ${y}Q60 ${y + 22} ${60 + wide} ${y}Q60 ${y + 12} ${60 - wide} ${y}Z`, TONES[i]!, {
          opacity: (0.9 * Math.sin(Math.PI * t)).toFixed(2),
        });
      }) +
      range(9, i => {
        const y = 92 - 84 * easeOut(t) * (0.4 + 0.6 * scatter(i));
        return sparkle(14 + i * 11.5, y, 2 + 6 * swell(t) * scatter(i + 9), i % 2 ? C.white : C.gold[300]);
      }),
  );

/** Paper and ribbon burst. */
const openBox = (t: number) =>
  drawing(96, 96, at(48, 52, light(14 + 26 * easeOut(t), '#FFF6CF', 1 - t) + scraps(14, 42, t, 2.6)));

/** The great box: rays first, then everything that a fair has in its drawers. */
const openBigBox = (t: number) =>
  drawing(
    120,
    120,
    at(
      60,
      60,
      group(
        range(10, i => {
          const long = 58 * easeOut(Math.min(1, t * 1.5));
          return group(path(`M-4 0L0-${long.toFixed(1)}L4 0Z`, i % 2 ? '#FFF6CF' : '#FFD66E'), {
            transform: `rotate(${i * 36 + Math.round(t * 40)})`,
          });
        }),
        { opacity: (0.85 * (1 - t) ** 0.7).toFixed(2) },
      ) +
        light(16 + 30 * swell(t), '#FFFBE0', 1 - t * t) +
        scraps(16, 54, t, 2.8, 11) +
        range(6, i =>
          heart(Math.cos(i * 1.05) * 50 * easeOut(t), Math.sin(i * 1.05) * 42 * easeOut(t), 0.7 * swell(t), '#FF8AA4'),
        ),
    ),
  );

const SMOKE = ['#8E7BB8', '#C9B4E4', '#F3E8FF'];
/** Round clouds about the middle, the first ones behind. */
const clouds = (n: number, reach: number, size: number, tones: readonly string[], opacity: number, seed = 0) =>
  group(
    range(n, i => {
      const angle = (i / n) * 6.283 + scatter(i + seed);
      const far = reach * (0.6 + 0.4 * scatter(i + seed + 20));
      return circle(Math.cos(angle) * far, Math.sin(angle) * far, size * (0.7 + 0.5 * scatter(i + seed + 40)), tones[i % tones.length]!); // biome-ignore format: one cloud
    }),
    { opacity: Math.max(0, opacity).toFixed(2) },
  );

/** It goes off: a flash that takes the whole picture. */
const flash = (t: number) =>
  drawing(
    160,
    160,
    at(
      80,
      80,
      light(20 + 56 * easeOut(t), '#FFFBE0', 1) +
        group(
          range(9, i =>
            group(path(`M-9 0L0-${(30 + 46 * t).toFixed(1)}L9 0Z`, i % 2 ? '#FFE06A' : '#FF9440'), {
              transform: `rotate(${i * 40 + 10})`,
            }),
          ),
        ) +
        circle(0, 0, 12 + 24 * t, C.white),
    ),
  );
/** Fire in soft balls. */
const fire = (t: number) =>
  drawing(
    160,
    160,
    at(
      80,
      80,
      clouds(11, 20 + 34 * easeOut(t), 22, ['#F0602E', '#FF9440', '#E0567A'], 1) +
        clouds(8, 10 + 22 * easeOut(t), 20, ['#FFD04A', '#FFE9A0'], 1 - t * 0.5, 5) +
        circle(0, 0, 26 * (1 - t), C.white) +
        scraps(14, 78, t * 0.7, 3.4, 3),
    ),
  );
/** What is left: lilac smoke, and the paper that had been gifts. */
const smoke = (t: number) =>
  drawing(
    160,
    160,
    at(
      80,
      80 - 12 * t,
      clouds(11, 50 + 12 * t, 22 * (1 - t * 0.6), SMOKE, 1 - t ** 1.6) +
        clouds(6, 24 + 14 * t, 20 * (1 - t * 0.7), ['#F3E8FF', '#FFB265'], 0.9 - t, 7) +
        scraps(14, 78, 0.7 + t * 0.3, 3.4, 3),
    ),
  );

/** Sparks at the end of the fuse, round and round. */
const spark = (t: number) =>
  drawing(
    60,
    60,
    at(
      30,
      30,
      light(22 + 4 * Math.sin(t * 12.57), '#FFD04A', 0.9) +
        range(8, i => {
          const long = 10 + 16 * scatter(i + Math.round(t * 40));
          return group(path(`M-2.4 0L0-${long.toFixed(1)}L2.4 0Z`, i % 2 ? '#FF7A3C' : '#FFF3A0'), {
            transform: `rotate(${i * 45 + Math.round(t * 8) * 17})`,
          });
        }) +
        circle(0, 0, 5, C.white),
    ),
  );

/** Flames that run down over a slot, from its upper edge. */
const burn = (t: number) => {
  const y = 14 + 62 * Math.max(0, (t - 0.5) * 2);
  const high = 26 * Math.min(1, t * 4) * Math.min(1, (1 - t) * 6 + 0.1);
  const tongues = (n: number, tone: string, k: number, seed: number) =>
    range(n, i => {
      const x = 16 + ((i + 0.5) * 64) / n;
      const tip = high * k * (0.6 + 0.6 * scatter(i + seed + Math.round(t * 18)));
      return path(`M${x - 9} ${y + 8}Q${x - 8} ${y - tip * 0.4} ${x + 2} ${y - tip}Q${x + 10} ${y - tip * 0.3} ${x + 9} ${y + 8}Q${x} ${y + 16} ${x - 9} ${y + 8}Z`, tone); // biome-ignore format: one flame
    });
  return drawing(
    96,
    96,
    tongues(7, lin(['#FF9440', '#E0453A']), 1.25, 0) +
      tongues(6, lin(['#FFE06A', '#FF9440']), 0.85, 9) +
      tongues(5, '#FFF8D0', 0.4, 17),
  );
};

export default {
  'giftEff/eff_gift_grow': clip(10, 24, grow),
  'giftEff/eff_gift_open_box': clip(10, 24, openBox),
  'giftEff/eff_gift_open_bigBox': clip(14, 20, openBigBox),
  'giftEff/eff_gift_blast1': clip(6, 24, flash),
  'giftEff/eff_gift_blast': clip(8, 24, fire),
  'giftEff/eff_gift_blast2': clip(12, 24, smoke),
  'giftEff/eff_gift_lgnite': clip(8, 16, spark),
  'giftEff/eff_gift_burn': clip(18, 20, burn),
} satisfies Clips;
