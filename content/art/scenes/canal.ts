/*
 * Draws a canal running away from the viewer, a boat, and the parapet in front, all as strings of
 * SVG markup. Later strings paint over earlier ones, so the order of each sum decides what hides
 * what. The view and the parapet are built around x = 0 with y falling upwards, and the caller
 * moves them into place, while the boat takes its own position. Colours pass through the light's
 * `t`, except where something shines or has a separate night colour.
 */
import { at, C, circle, glow, lin, line, mix, oval, path, range, rect } from '../kit/svg.ts';
import { flowers } from './green.ts';
import type { Light } from './light.ts';

/** Where the street crosses the canal, between two houses. Both pictures have their middle and the pavement's edge at 0. */

const white = C.white;
/**
 * The water's corners at -100 and 100 are written out in canal(), which does not read this width,
 * so the two have to change together.
 */
export const CANAL = { width: 200, height: 240 } as const;

/**
 * On both sides the order runs from the outside in, and heights fall the same way, 196, 158, 132
 * on the left. Neighbours overlap by 3 or 4 units, and the farther house, painted later, covers
 * the joint.
 */
const HOUSES = [
  { tone: '#F6C9C4', roof: '#B7849B', x: -100, w: 38, h: 196 },
  { tone: '#F9EBD7', roof: '#C08E76', x: -66, w: 28, h: 158 },
  { tone: '#CFE6DA', roof: '#84C7AE', x: -41, w: 20, h: 132 },
  { tone: '#DCE8F6', roof: '#8EA6CC', x: 62, w: 40, h: 204 },
  { tone: '#FBE0DF', roof: '#B7849B', x: 38, w: 28, h: 164 },
  { tone: '#F6E9D3', roof: '#7E6A9B', x: 21, w: 20, h: 136 },
];
/** The water's far end. */
const FAR = -142;

/** Narrow houses along the water, the next bridge, a boat. */
export function canal(L: Light): string {
  const t = L.t;
  const house = ({ tone, roof, x, w, h }: (typeof HOUSES)[number]) => {
    // Distance of the house's middle from the canal's axis, standing in for closeness. The house
    // at -100, 38 wide, gets 0.81, so its foot lies at -142 + 61.56 = -80.44 and little haze is
    // mixed in. The one at 21 gets 0.31, a foot at -118.44 and more haze.
    const near = Math.abs(x + w / 2) / 100;
    const foot = FAR + near * 76;
    const wall = mix(t(tone), L.haze, 0.42 - near * 0.36);
    const top = -h - 20;
    return (
      rect(x, top, w, foot - top, 1, wall) +
      path(
        `M${x - 2} ${top + 1}L${x + w / 2} ${top - w * 0.7}L${x + w + 2} ${top + 1}Z`,
        mix(t(roof), L.haze, 0.4 - near * 0.3),
      ) +
      range(Math.floor((foot - top) / 26), row =>
        range(2, i => {
          // A fixed pattern instead of chance, so the same windows are lit on each drawing. With w
          // = 38 the first row sums to 38 and 39: the left pane is lit, the right one, divisible
          // by 3, stays dark.
          const lit = L.lit && (row + i + w) % 3 > 0;
          return rect(x + w * (0.2 + i * 0.36), top + 10 + row * 24, w * 0.24, 12, 2, lit ? '#FFE3A6' : t('#F2FAFC'), {
            opacity: 0.85,
          });
        }),
      )
    );
  };
  // The water follows the houses because it has to cover their inner bottom corners, which reach
  // below the slanting bank.
  return (
    HOUSES.map(house).join('') +
    path(`M-100-4V-62L-16 ${FAR}H16L100-62V-4Z`, lin(L.lit ? ['#6B5C9C', '#3F3F7C'] : ['#CFEAF0', '#8CC7DA'])) +
    // what the water shows of the houses
    range(7, i => {
      // Dividing by 6 makes seven ripples include both ends: y runs from -132 to -36 while the
      // reach grows from 12 to 78 and the strokes thicken towards the viewer.
      const u = i / 6;
      const y = FAR + 10 + u * 96;
      const reach = 12 + u * 66;
      return line(
        `M${-reach} ${y}h${reach * 0.7}M${reach * 0.3} ${y + 5}h${reach * 0.6}`,
        L.lit ? '#FFD796' : white,
        1.6 + u * 2,
        { opacity: L.lit ? 0.4 : 0.55 },
      );
    }) +
    // the next bridge
    path(
      `M-30 ${FAR + 8}V${FAR - 6}Q0 ${FAR - 24} 30 ${FAR - 6}V${FAR + 8}H20Q0 ${FAR - 14}-20 ${FAR + 8}Z`,
      t('#F7E6DD'),
    ) +
    line(`M-30 ${FAR - 9}Q0 ${FAR - 28} 30 ${FAR - 9}`, t(white), 3)
  );
}

/** A boat full of flowers, its waterline at y. */
export const boat = (x: number, y: number, L: Light, tone: string): string =>
  at(
    x,
    y - 7,
    oval(0, 7, 34, 5, L.t(C.plum[700]), { opacity: 0.16 }) +
      flowers(-22, 0, 42, L, [C.blush[400], C.gold[300], white], 8) +
      path('M-32-4H32Q28 8 18 8H-18Q-28 8-32-4Z', lin([L.t(mix(tone, white, 0.3)), L.t(tone)])) +
      line('M-31-3H31', L.t(white), 2.6) +
      (L.lit ? glow(26, -10, 16, '#FFDF9E', 0.8) + circle(26, -10, 3.5, '#FFF3D2') : ''),
  );

/** The bridge's parapet, with a lamp on each end. */
export function balustrade(L: Light): string {
  const t = L.t;
  const stone = lin([t('#FFFBF6'), t('#EBD6CC')]);
  // The glow comes before post and globe, so it shines from behind them.
  const pier = (x: number) =>
    rect(x - 13, -62, 26, 64, 3, stone) +
    rect(x - 16, -68, 32, 9, 3, t(white)) +
    rect(x - 16, -4, 32, 8, 3, t('#E5CFC6')) +
    (L.lit ? glow(x, -92, 62, '#FFDF9E', 0.7) : '') +
    line(`M${x}-68V-82`, t(C.plum[500]), 4) +
    circle(x, -92, 13, L.lit ? '#FFF3D2' : t('#FFF8EA'), { stroke: t(C.gold[400]), 'stroke-width': 2 }) +
    path(`M${x - 9}-103H${x + 9}L${x}-113Z`, t(C.gold[500]));
  // Nine balusters stand 18 apart from -72 to 72, the fifth at 0. Each flower box is painted after
  // its leaves, which then seem to grow out of it, and the piers come last to hide the rail's ends
  // at -84 and 84.
  return (
    rect(-84, -10, 168, 10, 2, stone) +
    range(9, i =>
      path(
        `M${-72 + i * 18 - 5}-10Q${-72 + i * 18 - 2}-26 ${-72 + i * 18 - 4}-44H${-72 + i * 18 + 4}Q${-72 + i * 18 + 2}-26 ${-72 + i * 18 + 5}-10Z`,
        stone,
      ),
    ) +
    rect(-84, -52, 168, 10, 4, t(white)) +
    // flower boxes on the rail
    [-40, 40]
      .map(
        x =>
          range(7, i => circle(x - 24 + i * 8, -56 - (i % 2) * 4, 7, t(i % 2 ? '#8FCFAF' : '#A6DDBF'))) +
          range(6, i => circle(x - 20 + i * 8, -60 - (i % 3) * 3, 4.4, t(i % 2 ? '#F08FA2' : '#FFE6E8'))) +
          rect(x - 28, -54, 56, 13, 4, t('#E2B896')),
      )
      .join('') +
    pier(-86) +
    pier(86)
  );
}
