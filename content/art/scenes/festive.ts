/*
 * Decorates a shop front with flags, roses and a gilded sign frame. Coordinates start at the
 * front's left edge on the ground, with y negative upwards, so -h is the top and -g the top of the
 * ground floor. Flags and roses share one sag function.
 */
import { sparkle } from '../kit/marks.ts';
import { at, C, circle, line, path, range, rect } from '../kit/svg.ts';
import type { Light } from './light.ts';

const ROSES = [C.blush[500], '#FFE9EA', C.blush[300]];
const FLAGS = [C.blush[400], C.gold[300], C.mint[300], C.lilac[300]];

/** What a famous shop wears over its front: w wide, h high, with a ground floor of g. */
export function festive(w: number, h: number, g: number, L: Light): string {
  // Three swags, each 13 deep. The wire's control points lie 26 down, and a quadratic curve
  // reaches half of that, so the flags follow it: u = 1/6 gives 13 * sin(π/2) = 13.
  const hang = (u: number) => 13 * Math.sin(((u * 3) % 1) * Math.PI);
  const flags = range(12, i => {
    const u = (i + 0.5) / 12;
    return at(4 + u * (w - 8), 10 - h + hang(u), path('M-8 0H8L0 15Z', L.t(FLAGS[i % 4]!)));
  });
  const roses = range(25, i => {
    const u = i / 24;
    // Even steps only carry a blossom, which keeps the index (i / 2) % 3 whole.
    const [x, y] = [8 + u * (w - 16), 4 - g + 0.8 * hang(u)];
    return (
      circle(x, y, 7, L.t(i % 2 ? '#8FCFAF' : '#A6DDBF')) + (i % 2 ? '' : circle(x, y - 1, 5, L.t(ROSES[(i / 2) % 3]!)))
    );
  });
  return (
    line(
      `M4 ${10 - h}${['', '', ''].map(() => `q${(w - 8) / 6} 26 ${(w - 8) / 3} 0`).join('')}`,
      L.t(C.gold[500]),
      1.6,
    ) +
    flags +
    roses +
    rect(17.5, 15.5 - g, w - 35, 37, 9, 'none', { stroke: L.t(C.gold[400]), 'stroke-width': 3 }) +
    sparkle(34, 33 - g, 9, L.t(C.gold[400])) +
    sparkle(w - 34, 33 - g, 9, L.t(C.gold[400]))
  );
}
