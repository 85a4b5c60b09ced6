/*
 * Draws the roofs of the houses, one function for each shape, as SVG markup. All of them share one
 * frame: the top of the wall is y = 0, the house runs from x = 0 to `w`, and the roof rises into
 * negative y. `shop` picks the function by the house's `top` and moves the result up onto the
 * wall. `ROOF_HEIGHT` is keyed by the same names, and the city map reserves room for each picture
 * from it, so a shape and its height have to change together.
 */
import { sparkle } from '../kit/marks.ts';
import { at, C, circle, clip, glow, lin, line, mix, oval, path, range, rect } from '../kit/svg.ts';
import { pot } from './green.ts';
import type { House } from './houses.ts';
import type { Light } from './light.ts';
import { pane } from './panes.ts';

const white = C.white;

/**
 * The highest point of each shape has to stay within its entry in `ROOF_HEIGHT`. The ball on
 * `curl`, for instance, ends at 128 + 7 = 135, and the entry is 137.
 */
export const ROOF = {
  // The sides lean in by 22 over a height of 92, about 4 for every 17. That is why each seam, 17
  // above the last, is inset by 4 more at both ends.
  mansard: (w: number, s: House, L: Light) =>
    path(`M0 0L22-92H${w - 22}L${w} 0Z`, lin([L.t(mix(s.roof, white, 0.2)), L.t(s.roof)])) +
    range(5, i => line(`M${4 + i * 4} ${-16 - i * 17}H${w - 4 - i * 4}`, L.t(white), 1.6, { opacity: 0.25 })) +
    rect(16, -98, w - 32, 9, 4, L.t(s.trim)) +
    [0.27, 0.73]
      .map(
        k =>
          path(`M${w * k - 31} 0V-46Q${w * k}-84 ${w * k + 31}-46V0Z`, L.t(s.trim)) +
          pane(w * k, -10, L, { w: 34, h: 50, trim: s.trim }),
      )
      .join('') +
    range(
      9,
      i =>
        line(`M${30 + (i * (w - 60)) / 8} -98V-108`, L.t(C.gold[500]), 2.4) +
        circle(30 + (i * (w - 60)) / 8, -110, 3, L.t(C.gold[400])),
    ),
  // The parasol and the pots come before the balustrade, which therefore hides their feet.
  terrace: (w: number, s: House, L: Light) =>
    at(
      w * 0.62,
      -34,
      rect(-2, -70, 4, 74, 2, L.t(C.gold[500])) +
        path(
          'M-62-62Q-40-104 0-104Q40-104 62-62Q46-70 31-62Q16-70 0-62Q-16-70-31-62Q-46-70-62-62Z',
          lin([L.t(s.accent), L.t(mix(s.accent, white, 0.4))]),
        ) +
        path('M-31-62Q-22-98 0-104Q22-98 31-62Q16-70 0-62Q-16-70-31-62Z', L.t(white), { opacity: 0.7 }),
    ) +
    pot(36, -34, L) +
    pot(w - 24, -34, L, { s: 0.8 }) +
    rect(0, -40, w, 8, 3, L.t(s.trim)) +
    range(Math.floor(w / 15), i => rect(6 + i * 15, -33, 7, 28, 3, L.t(s.trim))) +
    rect(-3, -8, w + 6, 10, 3, L.t(s.trim)) +
    line(`M4-72Q${w * 0.25}-44 ${w * 0.5}-72Q${w * 0.75}-44 ${w - 4}-72`, L.t(C.plum[400]), 1.6) +
    range(9, i => {
      // `u` runs from 0 to 1 across nine bulbs, while the string above is two equal swags.
      const u = i / 8;
      // Doubling `u` and keeping the fraction restarts the curve at the middle post-to-post point.
      // The bulbs at i = 0, 4 and 8 sit at -72, and those at i = 2 and 6 at -58, which is also
      // where the string sags lowest, since a quadratic curve goes half way to its control point
      // at -44.
      const y = -72 + Math.sin(((u * 2) % 1) * Math.PI) * 14;
      return (
        circle(6 + u * (w - 12), y + 4, 4.2, L.lit ? '#FFE7AE' : '#FFE9BE') +
        (L.lit ? glow(6 + u * (w - 12), y + 5, 20, '#FFD98F', 0.7) : '')
      );
    }) +
    rect(2, -76, 4, 76, 2, L.t(s.trim)) +
    rect(w - 6, -76, 4, 76, 2, L.t(s.trim)),
  greenhouse: (w: number, s: House, L: Light) => {
    // This outline serves twice, as the glass and as the clip that keeps plants and reflection
    // inside it. The upright bars at 0.27 and 0.73 of the width end at -73, where they meet the
    // slope.
    const d = `M10 0V-34L${w / 2}-112L${w - 10}-34V0Z`;
    return (
      path(d, lin(L.lit ? ['#FFE6B0', '#E9C49A'] : ['#D8F0EE', '#F2FBF6'])) +
      clip(
        `<path d="${d}"/>`,
        range(6, i =>
          oval(24 + (i * (w - 48)) / 5, -6, 26, 30 + (i % 3) * 15, L.t(i % 2 ? '#A6DDBF' : '#86CDAB'), {
            opacity: 0.9,
          }),
        ) +
          range(12, i => circle(18 + (i * (w - 36)) / 11, -18 - (i % 4) * 9, 5, L.t(i % 2 ? '#F08FA2' : '#FFF0E8'))) +
          path(`M10-34L${w / 2}-112L${w / 2 + 40}-90L40 0H10Z`, white, { opacity: 0.22 }),
      ) +
      line(
        `M10 0V-34L${w / 2}-112L${w - 10}-34V0M${w / 2}-112V0M${w * 0.27} 0V-73M${w * 0.73} 0V-73M10-34H${w - 10}`,
        L.t(s.trim),
        5,
      ) +
      rect(-2, -6, w + 4, 10, 3, L.t(s.trim)) +
      circle(w / 2, -116, 6, L.t(C.gold[400]))
    );
  },
  curl: (w: number, s: House, L: Light) => {
    // The outline dips to y = 2 to overlap the wall and leave no seam. It needs w of at least 208,
    // or else the shoulders, which start 62 from each side, would run back past the foot of the
    // centre piece at w / 2 - 42.
    const d = `M0 2V-14Q30-14 36-42Q40-62 62-62Q${w / 2 - 42}-62 ${w / 2 - 36}-92Q${w / 2 - 24}-120 ${w / 2}-120Q${w / 2 + 24}-120 ${w / 2 + 36}-92Q${w / 2 + 42}-62 ${w - 62}-62Q${w - 40}-62 ${w - 36}-42Q${w - 30}-14 ${w}-14V2Z`;
    // The trim follows the same outline with the closing part and the short left side cut off, so
    // that no line runs along the base. Both replacements match the literal ends `M0 2V` and
    // `V2Z`. If `d` is written differently, they quietly do nothing.
    return (
      path(d, lin([L.t(mix(s.wall, white, 0.4)), L.t(s.wall)])) +
      line(d.replace(/V2Z$/, '').replace('M0 2V', 'M0 '), L.t(s.trim), 9) +
      pane(w / 2, -32, L, { kind: 'round', w: 40, h: 54, trim: s.trim }) +
      circle(w / 2, -128, 7, L.t(C.gold[400]))
    );
  },
  dome: (w: number, s: House, L: Light) => {
    // Everything but the parapet and the corner finials is measured from this middle line, so the
    // dome keeps its size on a wider house.
    const m = w / 2;
    return (
      rect(0, -22, w, 24, 3, L.t(s.trim)) +
      rect(m - 66, -46, 132, 28, 4, L.t(s.wall)) +
      range(5, i => rect(m - 54 + i * 24, -42, 12, 20, 6, L.lit ? '#FFE2A4' : L.t(C.sky[200]))) +
      path(
        `M${m - 70}-46Q${m - 68}-122 ${m}-130Q${m + 68}-122 ${m + 70}-46Z`,
        lin([L.t(mix(s.roof, white, 0.35)), L.t(s.roof)], 'd'),
      ) +
      line(
        `M${m}-129V-46M${m}-129Q${m - 38}-110 ${m - 36}-46M${m}-129Q${m + 38}-110 ${m + 36}-46`,
        L.t(C.gold[300]),
        2.6,
      ) +
      rect(m - 76, -50, 152, 8, 4, L.t(C.gold[400])) +
      line(`M${m}-130V-154`, L.t(C.gold[500]), 3) +
      sparkle(m, -160, 13, L.t(C.gold[400])) +
      [16, w - 16]
        .map(k => path(`M${k - 9}-22Q${k - 12}-44 ${k}-52Q${k + 12}-44 ${k + 9}-22Z`, L.t(C.gold[300])))
        .join('')
    );
  },
  /** Sugar icing runs over the edge, with a cherry on top. */
  icing: (w: number, s: House, L: Light) => {
    // Lengths of the drips from right to left, as the edge is traced backwards.
    const drips = [34, 20, 40, 26, 44, 22, 36, 18, 30];
    // The icing overhangs by 6 on each side, hence w + 12. With w = 264 a drip is 276 / 9 = 30.67
    // wide.
    const step = (w + 12) / drips.length;
    // Each drip goes down, turns through a half circle and comes back up to the height it began
    // at. Together they cover exactly the overhanging width and end at x = -6, where the path
    // closes. The count can change freely, because `step` follows the list.
    const run = drips.map(d => `v${d}a${step / 2} ${step / 2} 0 0 1 ${-step} 0v${-d}`).join('');
    return (
      path(
        `M6 2V-20Q${w * 0.12}-74 ${w / 2}-92Q${w * 0.88}-74 ${w - 6}-20V2Z`,
        lin([L.t(mix(s.roof, white, 0.45)), L.t(s.roof)]),
      ) +
      path(
        `M${w + 6}-16Q${w * 0.9}-78 ${w / 2}-98Q${w * 0.1}-78 -6-16H${w + 6}${run}Z`,
        lin([L.t('#FFE3E4'), L.t('#F9C3CB')]),
      ) +
      range(16, i =>
        rect(0, 0, 11, 4, 2, L.t([C.blush[500], C.mint[400], C.gold[400], C.lilac[300]][i % 4]!), {
          transform: `translate(${26 + ((i * 53) % (w - 58))} ${-24 - ((i * 17) % 34)}) rotate(${i * 47})`,
        }),
      ) +
      line(`M${w / 2 + 2}-112Q${w / 2 + 6}-132 ${w / 2 + 20}-138`, L.t('#7CC5A4'), 3.4) +
      circle(w / 2, -106, 15, lin([L.t(C.blush[500]), L.t(C.blush[700])])) +
      circle(w / 2 - 5, -111, 4, white, { opacity: 0.7 })
    );
  },
  /** Steep tiles with a chimney and a window under the ridge. */
  gable: (w: number, s: House, L: Light) => {
    const m = w / 2;
    const d = `M-6 2L${m}-126L${w + 6} 2Z`;
    // The chimney is painted before the tiles, which hide its foot. Odd rows of tiles shift by
    // 8.5, half their spacing of 17, and the clip trims the rings to the slopes.
    return (
      rect(w - 74, -112, 28, 74, 2, lin([L.t(mix(s.roof, white, 0.25)), L.t(s.roof)], 'h')) +
      rect(w - 79, -118, 38, 9, 3, L.t(s.trim)) +
      path(d, lin([L.t(mix(s.roof, white, 0.25)), L.t(s.roof)])) +
      clip(
        `<path d="${d}"/>`,
        range(7, row =>
          range(18, i =>
            circle(-12 + i * 17 + (row % 2) * 8.5, -122 + row * 18, 11, 'none', {
              stroke: L.t(white),
              'stroke-width': 1.6,
              'stroke-opacity': 0.22,
            }),
          ),
        ),
      ) +
      path(`M${m - 58} 2L${m}-72L${m + 58} 2Z`, L.t(s.wall)) +
      pane(m, 2, L, { kind: 'round', w: 34, h: 50, trim: s.trim }) +
      line(`M-8 4L${m}-128L${w + 8} 4`, L.t(s.trim), 8) +
      circle(m, -134, 6, L.t(C.gold[400]))
    );
  },
};

/** How high each of them reaches. */
export const ROOF_HEIGHT: Record<keyof typeof ROOF, number> = {
  mansard: 114,
  terrace: 148,
  greenhouse: 124,
  curl: 137,
  dome: 176,
  icing: 142,
  gable: 140,
};
