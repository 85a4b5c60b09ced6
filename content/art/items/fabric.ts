/*
 * Draws cloth icons and a dye bottle as SVG strings. `roll` and `shred` take a Cloth, fill an
 * outline with its tones and lay the pattern over it in the ink; a pattern knows nothing of the
 * outline and is cut to it by `clip`. Parts are joined with +, and what comes later lies on top,
 * so the order of the terms is the order of the layers.
 */
import { sparkle } from '../kit/marks.ts';
import { C, circle, clip, each, group, lin, line, mix, oval, path, range, rect } from '../kit/svg.ts';

/** Patterns are drawn over the whole ground, 128 x 128. */
type Pattern = (tone: string) => string;

/**
 * Odd rows move half a step, so the marks stand staggered. Twelve marks from -8 on must get past
 * 128: step 15 ends at 11 * 15 - 8 = 157, but a step under about 12.4 would leave the right and
 * lower edges bare.
 */
const grid = (step: number, draw: (x: number, y: number, i: number) => string) =>
  range(12, j => range(12, i => draw(i * step + (j % 2 ? step / 2 : 0) - 8, j * step - 8, i + j)));

const PATTERNS = {
  plain: () => '',
  linen: tone => range(30, i => line(`M0 ${i * 5}H128M${i * 5} 0V128`, tone, 0.7, { opacity: 0.5 })),
  stripes: tone => range(10, i => rect(i * 14 - 4, 0, 6, 128, 0, tone)),
  checks: tone =>
    range(
      7,
      i =>
        rect(i * 20 - 4, 0, 9, 128, 0, tone, { opacity: 0.55 }) +
        rect(0, i * 20 - 4, 128, 9, 0, tone, { opacity: 0.55 }),
    ),
  // The lines lean 130 to the left on their way down, so at the top they go on far past the right
  // edge: the last runs from x 270 to x 140.
  denim: tone => range(46, i => line(`M${i * 6 - 130} 128L${i * 6} 0`, tone, 1.6, { opacity: 0.55 })),
  dots: tone => grid(15, (x, y) => circle(x, y, 3.4, tone)),
  // The third value is i + j, so the leaf points another way on the next diagonal: 8 * 47 = 376
  // turns it by 16 degrees.
  roses: tone =>
    grid(26, (x, y, i) =>
      group(
        oval(x + 7, y + 4, 5, 2.4, C.mint[400]) +
          circle(x, y, 6.4, tone) +
          circle(x - 0.6, y - 0.6, 3.8, mix(tone, '#FFFFFF', 0.35)) +
          circle(x - 1, y - 1, 1.6, mix(tone, '#FFFFFF', 0.7)),
        { transform: `rotate(${(i * 47) % 360} ${x} ${y})` },
      ),
    ),
  lace: tone =>
    grid(18, (x, y) => circle(x, y, 7, 'none', { stroke: tone, 'stroke-width': 1.4 }) + circle(x, y, 2.2, tone)),
  stars: tone => grid(24, (x, y, i) => sparkle(x, y, i % 3 ? 4 : 7.5, tone)),
} satisfies Record<string, Pattern>;

export interface Cloth {
  /** Light to dark: along the roll, or from the left to the right on shimmering cloth. */
  tones: string[];
  pattern?: keyof typeof PATTERNS;
  ink?: string;
}

/** A roll of cloth with its end hanging down. */
export function roll({ tones, pattern = 'plain', ink = '#FFFFFF' }: Cloth): string {
  // Needs at least one tone, since the last one is the base of the shading.
  const dark = mix(tones.at(-1)!, C.plum[700], 0.32);
  const hanging = 'M26 46H96V104Q84 112 73 104T50 104T26 104Z';
  const rolled = 'M22 22H100Q112 22 112 38T100 54H22Z';
  // Both parts take the pattern from the same coordinates, so it runs on from the roll to the
  // hanging end.
  const draw = (shape: string) =>
    path(shape, lin(tones, tones.length > 2 ? 'd' : 'v')) + clip(path(shape, '#000'), PATTERNS[pattern](ink));
  return (
    oval(64, 113, 42, 5, C.plum[700], { opacity: 0.14 }) +
    draw(hanging) +
    path('M26 54H96V64Q60 58 26 64Z', dark, { opacity: 0.28 }) +
    line('M44 66V102M70 64V103', dark, 2, { opacity: 0.16 }) +
    draw(rolled) +
    path('M22 44H108Q105 54 100 54H22Z', dark, { opacity: 0.22 }) +
    path('M26 27H102', 'none', { stroke: '#FFFFFF', 'stroke-width': 4, 'stroke-linecap': 'round', opacity: 0.5 }) +
    oval(22, 38, 9, 16, mix(tones[0]!, '#FFFFFF', 0.3)) +
    oval(22, 38, 9, 16, 'none', { stroke: dark, 'stroke-width': 1.6, opacity: 0.5 }) +
    each([11, 6.5], r => oval(22, 38, r * 0.55, r, 'none', { stroke: dark, 'stroke-width': 1.5, opacity: 0.45 })) +
    oval(22, 38, 2, 3.4, '#B98A5E')
  );
}

/** A torn piece with loose threads. */
export function shred({ tones, pattern = 'plain', ink = '#FFFFFF' }: Cloth): string {
  // The loose threads start at four of these corners and lie under the cloth; the shaded fold uses
  // corners too. Move a corner and they must follow.
  const shape = 'M24 34L44 26L58 33L80 22L104 36L98 58L107 78L92 100L70 94L52 106L30 96L35 72L20 56Z';
  const dark = mix(tones.at(-1)!, C.plum[700], 0.35);
  return (
    oval(64, 112, 36, 4.5, C.plum[700], { opacity: 0.13 }) +
    line('M98 58Q112 60 116 52M92 100Q104 108 112 102M24 34Q16 26 20 18M52 106Q50 116 42 116', dark, 1.8, {
      opacity: 0.7,
    }) +
    path(shape, lin(tones, 'd')) +
    clip(path(shape, '#000'), PATTERNS[pattern](ink)) +
    path(shape, 'none', { stroke: '#FFFFFF', 'stroke-width': 2.4, 'stroke-dasharray': '6 5', opacity: 0.75 }) +
    path('M58 33L62 60L52 106L70 94L78 62L80 22Z', dark, { opacity: 0.12 })
  );
}

/** A little bottle of dye. */
export function dye(light: string, deep: string): string {
  // Serves as glass, clip and outline. The dye is drawn from x 20 to 108, wider than the glass at
  // 28 to 100, and gets its sides from the clip.
  const glass = 'M50 38H78V50Q100 58 100 82Q100 110 64 110T28 82Q28 58 50 50Z';
  return (
    oval(64, 112, 34, 5, C.plum[700], { opacity: 0.15 }) +
    path(glass, '#FFFFFF', { opacity: 0.75 }) +
    clip(
      path(glass, '#000'),
      path('M20 74Q42 66 64 74T108 74V116H20Z', lin([light, deep])) +
        path('M20 74Q42 66 64 74T108 74V80Q86 84 64 79T20 80Z', '#FFFFFF', { opacity: 0.35 }),
    ) +
    path(glass, 'none', { stroke: mix(deep, C.plum[700], 0.3), 'stroke-width': 2.4, opacity: 0.55 }) +
    path('M36 84Q36 66 50 60', 'none', {
      stroke: '#FFFFFF',
      'stroke-width': 5,
      'stroke-linecap': 'round',
      opacity: 0.85,
    }) +
    rect(46, 32, 36, 9, 4, C.gold[300]) +
    rect(51, 16, 26, 18, 6, lin(['#D9A97F', '#A9744F'])) +
    line('M56 20V30', '#FFFFFF', 2, { opacity: 0.4 }) +
    circle(72, 92, 3, '#FFFFFF', { opacity: 0.5 }) +
    circle(80, 84, 1.8, '#FFFFFF', { opacity: 0.5 })
  );
}
