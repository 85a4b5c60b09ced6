import {
  at,
  blurBox,
  C,
  circle,
  clip,
  fading,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  random,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';
import { knot, needle } from './embroidery.ts';

/** The back of a denim jacket, on which a guild sews its emblem. */

const BLUE = '#6079BF';
const SEAM = '#F0B565';

/** Twill: fine diagonals, a few thicker threads, and wear. */
function denim(w: number, h: number, tone = BLUE): string {
  const next = random(8);
  const step = 6;
  const n = Math.ceil((w + h) / step);
  const diagonals = (shift: number) => range(n, i => `M${i * step - h + shift} ${h}L${i * step + shift} 0`);
  return (
    rect(0, 0, w, h, 0, lin([mix(tone, C.white, 0.14), [tone, 0.45], mix(tone, '#35408A', 0.3)])) +
    line(diagonals(0), '#3E529A', 1.5, { opacity: 0.34 }) +
    line(diagonals(2.6), C.white, 1, { opacity: 0.2 }) +
    range(170, () => {
      const [x, y, long] = [next() * w, next() * h, 14 + next() * 44];
      return line(`M${x.toFixed(0)} ${y.toFixed(0)}v${long.toFixed(0)}`, next() > 0.4 ? C.white : '#3E529A', 1.2, {
        opacity: 0.1 + next() * 0.12,
      });
    })
  );
}

/** A felled seam: a ridge that casts a shadow, worn light, and two rows of golden stitches. */
const seam = (d: string, [dx, dy]: readonly [number, number] = [0, 9]) => {
  const row = (x: number, y: number) =>
    line(d, '#33427F', 3.6, { 'stroke-dasharray': '11 6', opacity: 0.45, transform: `translate(${x} ${y + 1.6})` }) +
    line(d, SEAM, 3, { 'stroke-dasharray': '11 6', transform: `translate(${x} ${y})` });
  return (
    line(d, '#2F3C7C', 9, { opacity: 0.2, transform: `translate(${dx * 1.9} ${dy * 1.9})` }) +
    line(d, C.white, 7, { opacity: 0.13 }) +
    line(d, '#33427F', 2, { opacity: 0.55, transform: `translate(${dx * 1.6} ${dy * 1.6})` }) +
    row(0, 0) +
    row(dx, dy)
  );
};

const YOKE = 148;
/** The back: yoke, three panels down to `hem`, and a plain piece for the choice. What lies `above` is for a notch. */
export function jacketBack(w: number, h: number, above: number, hem = 688): string {
  const yoke = `M-10 ${YOKE - 14}Q${w * 0.28} ${YOKE} ${w / 2} ${YOKE + 26}Q${w * 0.72} ${YOKE} ${w + 10} ${YOKE - 14}`;
  return (
    denim(w, h) +
    rect(
      0,
      0,
      w,
      above + YOKE + 30,
      0,
      lin([
        ['#35408A', 0, 0.3],
        ['#35408A', 0.7, 0.05],
        ['#35408A', 1, 0],
      ]),
    ) +
    at(
      0,
      above,
      glow(w / 2, 380, 470, '#C9D6FF', 0.42) +
        seam(`M104 ${YOKE + 4}Q122 ${hem * 0.66} 142 ${hem}`, [9, 0]) +
        seam(`M${w - 104} ${YOKE + 4}Q${w - 122} ${hem * 0.66} ${w - 142} ${hem}`, [-9, 0]) +
        seam(yoke) +
        seam(`M-10 ${hem - 6}Q${w / 2} ${hem + 6} ${w + 10} ${hem - 6}`),
    )
  );
}

/** The waistband, `h` high, and above it its shadow. */
export const waistband = (w: number, h: number) =>
  fade(0, -16, w, 18, '#2F3C7C', [0, 0.34]) +
  clip(rect(0, 0, w, h, 0, '#000'), denim(w, h, mix(BLUE, C.white, 0.04))) +
  line(`M0 1H${w}`, C.white, 2, { opacity: 0.35 }) +
  seam(`M-4 11H${w + 4}`, [0, 0]);

/** A woven label with folded ends, on which the name is written. */
export const wovenLabel = (w: number, h: number) =>
  rect(3, 9, w - 6, h - 4, 6, '#26336E', { opacity: 0.42, filter: blurBox(5, 0, 0, w, h + 10) }) +
  rect(0, 0, w, h, 5, lin(['#FFFDF6', '#F8EBD5'])) +
  range(Math.floor(h / 4), i => line(`M2 ${2 + i * 4}H${w - 2}`, '#E6D3B3', 0.9, { opacity: 0.5 })) +
  rect(0, 0, 26, h, 5, fading('#D9BE93', 0.05, 0.55, 'h')) +
  rect(w - 26, 0, 26, h, 5, fading('#D9BE93', 0.55, 0.05, 'h')) +
  [13, w - 13].map(x => line(`M${x} 9V${h - 8}`, C.blush[500], 3.2, { 'stroke-dasharray': '9 6' })).join('') +
  line(`M34 8H${w - 34}M34 ${h - 8}H${w - 34}`, C.blush[300], 2);

/** Round a chosen patch: tailor's chalk. */
export const chalkRing = (r: number) =>
  circle(r, r, r - 5, 'none', { stroke: C.white, 'stroke-width': 5, 'stroke-dasharray': '15 9', opacity: 0.95 }) +
  ring(5, 5, 2 * r - 10, 2 * r - 10, r, C.white, 1.4, { opacity: 0.4 });

/** The last stitches: from the lower tip of the emblem the thread runs to the needle. 300 x 150, the tip at 8, 62. */
export const sewing = (tone: string = SEAM) => {
  const way = 'M8 62C40 96 92 118 132 92C168 68 176 34 214 38';
  return (
    line(way, '#26336E', 4, { opacity: 0.36, transform: 'translate(2 7)' }) +
    line(way, mix(tone, C.plum[700], 0.3), 4.4) +
    line(way, mix(tone, C.white, 0.2), 2.4) +
    at(214, 40, group(needle(0, 1), { transform: 'rotate(-74)' }))
  );
};

/** A strawberry full of pins, 130 x 120. */
export const pincushion = () =>
  oval(66, 104, 50, 11, '#26336E', { opacity: 0.45, filter: blurBox(5, 0, 88, 130, 32) }) +
  [
    [40, 20, -24, C.sky[300]],
    [64, 12, 2, '#FFF3CF'],
    [88, 20, 26, C.mint[300]],
  ]
    .map(([x, y, turn, tone]) =>
      at(
        x as number,
        y as number,
        group(line('M0 0V38', '#E9EFF6', 2.4) + knot(0, 0, tone as string, 6.4), { transform: `rotate(${turn})` }),
      ),
    )
    .join('') +
  path(
    'M66 108C30 98 12 74 16 52C20 34 44 32 66 38C88 32 112 34 116 52C120 74 102 98 66 108Z',
    lin([C.blush[400], C.blush[600]]),
  ) +
  path('M24 62Q24 46 42 44Q32 54 32 70Z', C.white, { opacity: 0.4 }) +
  range(9, i =>
    knot([40, 62, 86, 50, 76, 98, 62, 86, 36][i]!, [60, 56, 62, 76, 76, 76, 92, 90, 76][i]!, '#FFE9B8', 2.6),
  ) +
  path('M66 46Q48 54 34 46Q44 42 46 34Q56 38 66 30Q76 38 86 34Q88 42 98 46Q84 54 66 46Z', lin(['#8FD0AE', '#58AC87']));
