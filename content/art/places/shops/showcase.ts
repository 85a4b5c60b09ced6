import { glyph } from '../../kit/glyphs.ts';
import { at, C, circle, clip, fading, lin, line, mix, oval, path, range, rect } from '../../kit/svg.ts';
import { fade } from '../fade.ts';

/** Where goods stand: on shelves in the shop, and on pedestals in its show window. The shop's colour runs through both. */

/** A wall with its wallpaper, behind shelves. */
export const wall = (w: number, h: number, tone: string) =>
  rect(0, 0, w, h, 0, lin([mix(tone, C.white, 0.72), mix(tone, C.white, 0.5)])) +
  range(Math.ceil(w / 48), i => rect(i * 48, 0, 24, h, 0, C.white, { opacity: 0.3 }));

/** A shelf board; goods stand on its upper edge, y 0. It repeats in any width. */
export const shelf = (w: number) =>
  fade(0, 14, w, 16, C.plum[700], [0.2, 0]) +
  rect(0, -6, w, 7, 0, mix(C.cream[200], C.white, 0.5)) +
  rect(0, 0, w, 14, 0, lin([C.white, C.cream[300]])) +
  rect(0, 12.5, w, 1.5, 0, C.gold[400], { opacity: 0.8 });

/** The hem of an awning: stripes in the shop's cloth, w wide and 40 high. It repeats every 48 px. */
export const valance = (w: number, [a, b]: readonly [string, string]) =>
  fade(0, 14, w, 34, C.plum[900], [0.16, 0]) +
  range(Math.ceil(w / 24), i => path(`M${i * 24} 0H${i * 24 + 24}V22A12 13 0 0 1 ${i * 24} 22Z`, i % 2 ? a : b)) +
  fade(0, 0, w, 22, C.white, [0.35, 0]) +
  rect(0, 0, w, 5, 0, C.white) +
  rect(0, 4.5, w, 1.5, 0, C.gold[400], { opacity: 0.8 });

/** A paper label that hangs from a shelf, centred on x; the words come from the game. */
export const shelfTag = (x: number, y: number, w: number, tone: string = C.white) =>
  line(`M${x - w / 2 + 14} ${y - 6}V${y + 4}M${x + w / 2 - 14} ${y - 6}V${y + 4}`, C.gold[500], 2) +
  rect(x - w / 2, y + 3, w, 30, 8, C.plum[700], { opacity: 0.14 }) +
  rect(x - w / 2, y, w, 30, 8, tone) +
  rect(x - w / 2 + 2.5, y + 2.5, w - 5, 25, 6, 'none', { stroke: C.gold[300], 'stroke-width': 1.2 });

/** A round stand, its top at (x, y), h high. */
export const pedestal = (x: number, y: number, h: number, { rx = 50, chosen = false, hot = false } = {}) => {
  const ry = rx * 0.2;
  const edge = chosen ? C.blush[500] : C.gold[400];
  return (
    oval(x, y + h + 2, rx * 1.06, ry * 1.1, C.plum[700], { opacity: 0.18 }) +
    path(
      `M${x - rx * 0.86} ${y}V${y + h}A${rx * 0.86} ${ry * 0.9} 0 0 0 ${x + rx * 0.86} ${y + h}V${y}Z`,
      lin([C.white, [hot ? C.blush[100] : C.cream[100], 0.5], hot ? C.blush[300] : C.cream[400]], 'h'),
    ) +
    range(5, i =>
      line(`M${x - rx * 0.6 + i * rx * 0.3} ${y + ry + 3}V${y + h + ry * 0.6}`, C.plum[500], 2, { opacity: 0.07 }),
    ) +
    oval(x, y + 4, rx, ry, edge) +
    oval(x, y, rx, ry, lin([C.white, hot ? C.blush[100] : C.cream[100]])) +
    (chosen ? oval(x, y, rx - 1, ry - 0.6, 'none', { stroke: C.blush[500], 'stroke-width': 3 }) : '')
  );
};

/** Light from a lamp on the ceiling. */
export const spot = (x: number, top: number, bottom: number, { spread = 58, tone = '#FFF6D8', alpha = 0.75 } = {}) =>
  path(`M${x - 9} ${top}H${x + 9}L${x + spread} ${bottom}H${x - spread}Z`, fading(tone, alpha, 0.04)) +
  path(`M${x - 13} ${top}L${x - 8} ${top - 12}H${x + 8}L${x + 13} ${top}Z`, lin([C.gold[300], C.gold[500]])) +
  oval(x, top, 11, 3, '#FFFDF0');

/** An empty place: what can stand here is still to be chosen. */
export const place = (x: number, y: number) =>
  circle(x, y, 29, C.white, { opacity: 0.7 }) +
  circle(x, y, 27, 'none', { stroke: C.gold[400], 'stroke-width': 2.4, 'stroke-dasharray': '7 6' }) +
  glyph(x, y, 'plus', 34, C.gold[500], 2.6);

/** The show window: its back wall in the shop's colour, draped, behind glass. */
export function showWindow(w: number, h: number, tone: string, { lamps = 5, floor = 54, rail = 22 } = {}): string {
  const back = mix(tone, C.white, 0.42);
  const step = w / lamps;
  const drape = (side: 1 | -1) => {
    const x = side > 0 ? 0 : w;
    const p = (v: number) => x + side * v;
    return (
      path(
        `M${p(0)} ${rail}H${p(66)}Q${p(58)} ${h * 0.5} ${p(10)} ${h * 0.66}L${p(26)} ${h - floor}H${p(0)}Z`,
        lin([mix(tone, C.white, 0.1), tone]),
      ) +
      range(3, i =>
        path(
          `M${p(10 + i * 18)} ${rail}Q${p(8 + i * 12)} ${h * 0.45} ${p(2 + i * 3)} ${h * 0.64}L${p(6 + i * 4)} ${h * 0.64}Q${p(18 + i * 13)} ${h * 0.45} ${p(17 + i * 18)} ${rail}Z`,
          C.white,
          { opacity: 0.28 },
        ),
      )
    );
  };
  return (
    rect(0, 0, w, h, 0, lin([mix(back, C.white, 0.3), back])) +
    range(lamps, i =>
      rect(i * step + 12, rail + 26, step - 24, h - floor - rail - 46, 12, 'none', {
        stroke: C.white,
        'stroke-width': 3,
        opacity: 0.55,
      }),
    ) +
    rect(0, h - floor, w, floor, 0, lin([mix(tone, C.white, 0.76), mix(tone, C.white, 0.36)])) +
    rect(0, h - floor, w, 3, 0, C.white, { opacity: 0.8 }) +
    drape(1) +
    drape(-1) +
    range(lamps, i => spot((i + 0.5) * step, rail + 14, h - floor + 26, { spread: step * 0.42 })) +
    rect(0, 0, w, rail, 0, lin([mix(tone, C.plum[700], 0.12), tone])) +
    rect(0, rail - 4, w, 4, 0, C.gold[300])
  );
}
/** What lies before the goods: the shine of the glass. */
export const pane = (w: number, h: number) =>
  clip(
    rect(0, 0, w, h, 0, '#000'),
    path(
      `M${w * 0.1} ${h}L${w * 0.34} 0H${w * 0.42}L${w * 0.18} ${h}ZM${w * 0.2} ${h}L${w * 0.44} 0H${w * 0.46}L${w * 0.22} ${h}ZM${w * 0.74} ${h}L${w * 0.98} 0H${w * 1.02}L${w * 0.78} ${h}Z`,
      C.white,
      { opacity: 0.22 },
    ),
  );

/** How far a good is: a small clock whose face fills. 44 x 44, part from 0 to 1. */
export const timer = (part: number) => {
  const a = part * 2 * Math.PI - Math.PI / 2;
  const [x, y] = [22 + Math.cos(a) * 15, 22 + Math.sin(a) * 15];
  return (
    circle(22, 22, 21, C.white) +
    circle(22, 22, 18, C.sky[200]) +
    path(`M22 22V7A15 15 0 ${part > 0.5 ? 1 : 0} 1 ${x} ${y}Z`, C.sky[500]) +
    circle(22, 22, 18, 'none', { stroke: C.sky[500], 'stroke-width': 2 }) +
    circle(22, 22, 3, C.white)
  );
};

/** The sign of goods that everybody wants today: a flame in a rosette. */
export const hotMark = (x: number, y: number, s = 1) =>
  at(
    x,
    y,
    range(12, i => circle(Math.cos((i * Math.PI) / 6) * 17, Math.sin((i * Math.PI) / 6) * 17, 6, C.gold[300])) +
      circle(0, 0, 18, lin([C.blush[500], C.blush[700]])) +
      path('M0-13Q9-5 8 3Q7 11 0 11Q-8 11-8 3Q-8-2-4-5Q-4-1-1-1Q2-6 0-13Z', lin(['#FFF0B8', '#FFC56B'])),
    s,
  );
