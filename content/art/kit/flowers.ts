/*
 * Draws flowers as SVG markup from a pair of colours. Each is drawn round (0, 0) for a radius of
 * about 10, then moved to (x, y) and scaled by r / 10, so stroke widths grow with it.
 */
import { at, C, circle, group, lin, mix, oval, path, random, range } from './svg.ts';

/** Flowers seen from the front, round (x, y). */

export type Bloom = [light: string, deep: string];
/**
 * The light colour comes first, as the flowers unpack the pair by position; satisfies checks the
 * pairs but keeps the names exact.
 */
export const BLOOM = {
  pink: ['#FFC9D3', '#E8718A'],
  red: ['#F58CA0', '#C4435F'],
  cream: ['#FFF9EE', '#F3D9BE'],
  lilac: ['#DCCBF6', '#9C7FD0'],
  blue: ['#CBE4FA', '#7FA8E0'],
  sun: ['#FFE27A', '#F2A93C'],
  peach: ['#FFD9BC', '#F39A78'],
  white: [C.white, '#E9DDF0'],
} satisfies Record<string, Bloom>;

export const rose = (x: number, y: number, r: number, [light, deep]: Bloom) =>
  at(
    x,
    y,
    circle(0, 0, 10, lin([light, deep])) +
      path('M-10 0A10 10 0 0 0 10 0Q4 7 -3 4Q-8 3-10 0Z', deep, { opacity: 0.75 }) +
      path('M-8-5Q-2-12 7-7Q10-1 5 4Q-2 8-6 3Q-8-1-3-4Q3-5 4 0Q2 3-1 1', 'none', {
        stroke: mix(light, C.white, 0.55),
        'stroke-width': 1.5,
        'stroke-linecap': 'round',
      }),
    r / 10,
  );
export const tulip = (x: number, y: number, r: number, [light, deep]: Bloom) =>
  at(
    x,
    y,
    path('M-9-9Q-11 8 0 10Q11 8 9-9Q5-6 4-3Q2-10 0-13Q-2-10-4-3Q-5-6-9-9Z', lin([light, deep])) +
      path('M0-13Q5-4 3 10H-3Q-5-4 0-13Z', mix(light, C.white, 0.4), { opacity: 0.7 }),
    r / 10,
  );
/**
 * Ten petals, 36 degrees apart, close the circle. Odd ones are light, even ones lean towards the
 * deep colour.
 */
export const daisy = (x: number, y: number, r: number, [light, deep]: Bloom) =>
  at(
    x,
    y,
    range(10, i =>
      group(oval(0, -7, 2.6, 4.6, i % 2 ? light : mix(light, deep, 0.3)), { transform: `rotate(${i * 36})` }),
    ) + circle(0, 0, 3.6, lin(['#FFE08A', '#EFB13B'])),
    r / 10,
  );
export const hydrangea = (x: number, y: number, r: number, [light, deep]: Bloom) => {
  // Seeded by the place alone, so size and colours don't alter the scatter.
  const next = random(Math.round(x * 7 + y));
  return at(
    x,
    y,
    circle(0, 0, 11, deep) +
      range(26, () => {
        const a = next() * 6.28;
        // The root spreads the florets evenly over the area: 0.25 gives 4.7, half the reach.
        const d = Math.sqrt(next()) * 9.4;
        const tone = mix(light, deep, next() * 0.5 + d * 0.02);
        return circle(Math.cos(a) * d, Math.sin(a) * d * 0.95, 2.9, tone);
      }) +
      range(9, () => circle((next() - 0.6) * 12, (next() - 0.75) * 12, 1.1, C.white, { opacity: 0.9 })),
    r / 10,
  );
};
