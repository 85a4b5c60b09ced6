/*
 * Draws shop awnings as SVG strings, in three shapes that take the same width, pair of colours and
 * light, so a caller can swap one for another. Each starts at x 0 and fits its repeats to the
 * width it is given. Colours pass through the light's t function, apart from the sheen on the
 * striped one and the lamps when lit.
 */
import { at, C, circle, glow, lin, line, mix, path, range, rect } from '../kit/svg.ts';
import type { Light } from './light.ts';

const white = C.white;

export const AWNING = {
  /** slanted, striped, scalloped hem */
  scallop: (w: number, [a, b]: [string, string], L: Light) => {
    // Rounded to whole stripes, then s takes up the remainder: w 200 gives 9 stripes of about
    // 22.2.
    const n = Math.round(w / 22);
    const s = w / n;
    // Stripes are narrower at the top, where 20 units are lost to the slant. Only even ones are
    // drawn, over a base of the other colour, and the scallops alternate in the same step.
    return (
      path(`M10 0H${w - 10}L${w} 44H0Z`, L.t(a)) +
      range(n, i =>
        i % 2
          ? ''
          : path(`M${10 + (i * (w - 20)) / n} 0H${10 + ((i + 1) * (w - 20)) / n}L${(i + 1) * s} 44H${i * s}Z`, L.t(b)),
      ) +
      range(n, i =>
        path(
          `M${i * s} 44H${(i + 1) * s}V50A${s / 2} ${s / 2} 0 0 1 ${i * s} 50Z`,
          L.t(mix(i % 2 ? a : b, C.plum[700], 0.06)),
        ),
      ) +
      path(
        `M10 0H${w - 10}L${w} 44H0Z`,
        lin([
          [white, 0, 0.3],
          [white, 0.6, 0],
        ]),
      )
    );
  },
  /** three shell-shaped hoods */
  shell: (w: number, [a, b]: [string, string], L: Light) =>
    rect(2, -2, w - 4, 50, 4, L.t(mix(a, C.plum[700], 0.3))) +
    range(3, i => {
      const s = w / 3;
      return at(
        i * s + s / 2,
        50,
        path(`M${-s / 2 + 2} 0Q${-s / 2 + 2} -52 0 -52Q${s / 2 - 2} -52 ${s / 2 - 2} 0Z`, lin([L.t(b), L.t(a)])) +
          line(`M0-51V0M0-51Q${-s / 4}-44 ${-s / 4} 0M0-51Q${s / 4}-44 ${s / 4} 0`, L.t(white), 2, { opacity: 0.6 }) +
          rect(-s / 2 + 1, -3, s - 2, 8, 4, L.t(white)),
      );
    }),
  /** flat canopy with small lamps */
  canopy: (w: number, [a, b]: [string, string], L: Light) =>
    path(`M0 20H${w}V36Q${w} 42 ${w - 6} 42H6Q0 42 0 36Z`, lin([L.t(b), L.t(a)])) +
    rect(0, 18, w, 4, 2, L.t(C.gold[300])) +
    range(
      Math.round(w / 26),
      i =>
        circle(15 + i * 26, 44, 4.4, L.lit ? '#FFEBB8' : L.t('#FFF7E4')) +
        (L.lit ? glow(15 + i * 26, 44, 18, '#FFDB96', 0.7) : ''),
    ),
};
