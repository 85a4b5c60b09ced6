import { sparkle, star } from '../../kit/marks.ts';
import {
  at,
  C,
  circle,
  clip,
  fading,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  range,
  rect,
  ring,
  shadow,
  text,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';
import { standing, suitOf } from '../figure.ts';

/**
 * The suit handbook is a news-stand: every suit has its own issue of the town's fashion magazine. The ground takes the
 * suit's colour, the print its motif. While pieces are missing, only a proof in one ink hangs there.
 */
export const COVER = { w: 208, h: 292 } as const;

const TONES: Record<string, readonly [light: string, deep: string]> = {
  pink: ['#FCE1E4', '#F3A9B6'],
  red: ['#FBD3CF', '#DE7F7C'],
  yellow: ['#FFF0C9', '#F2C76C'],
  green: ['#DDF2E6', '#8FCDB2'],
  blue: ['#DCEBFA', '#8DB5E2'],
  purple: ['#E9DFF8', '#A88FD6'],
  white: ['#F3F3FA', '#C3CBE6'],
  dark: ['#F1E3D8', '#C79A83'],
};
export const tones = (suit: number) => TONES[suitOf(suit).tags[0]]!;

/** A print in white, 208 wide, by the suit's motif. */
const PRINTS: Record<string, () => string> = {
  flowers: () =>
    range(18, i =>
      at(
        18 + (i % 4) * 58 + (Math.floor(i / 4) % 2) * 28,
        84 + Math.floor(i / 4) * 48,
        range(5, k => `<g transform="rotate(${k * 72})">${oval(0, -7, 4.6, 6, C.white)}</g>`) +
          circle(0, 0, 3, '#FFF1BE'),
      ),
    ),
  lace: () => range(7, i => range(6, k => ring(8 + k * 36, 70 + i * 34, 26, 26, 13, C.white, 2))),
  checks: () =>
    range(8, i => rect(i * 28, 0, 12, 300, 0, C.white)) + range(11, i => rect(0, i * 28, 210, 12, 0, C.white)),
  stars: () => range(22, i => star(14 + ((i * 67) % 190), 70 + ((i * 41) % 210), 6 + (i % 3) * 3, C.white, C.white)),
  knit: () => range(9, r => line(`M0 ${70 + r * 26}${range(13, _i => `l8 12l8-12`)}`, C.white, 4)),
  stripes: () =>
    range(12, i => path(`M${i * 36 - 140} 300L${i * 36 + 20} 0H${i * 36 + 36}L${i * 36 - 124} 300Z`, C.white)),
  bows: () =>
    range(12, i =>
      at(
        30 + (i % 3) * 74,
        86 + Math.floor(i / 3) * 56,
        path('M0 0Q-16-12-18 0Q-16 12 0 0Q16 12 18 0Q16-12 0 0Z', C.white),
      ),
    ),
  nature: () =>
    range(14, i =>
      group(path('M0 0Q-12-16 0-30Q12-16 0 0Z', C.white) + line('M0 0V-24', C.white, 1), {
        transform: `translate(${18 + (i % 4) * 56} ${110 + Math.floor(i / 4) * 58}) rotate(${i * 47})`,
      }),
    ),
};

export function cover(suit: number, { complete = true } = {}): string {
  const { w, h } = COVER;
  const [light, deep] = tones(suit);
  const picture =
    rect(0, 0, w, h, 0, lin([light, mix(light, deep, 0.7)])) +
    group(PRINTS[suitOf(suit).tags[2]]!(), { opacity: 0.3 }) +
    circle(w / 2, 168, 92, C.white, { opacity: 0.5 }) +
    text(w / 2, 40, '花序', 'logo', complete ? mix(deep, C.plum[700], 0.28) : mix(deep, C.white, 0.25), {
      size: 76,
      anchor: 'middle',
      space: 20,
    }) +
    oval(w / 2, 280, 56, 8, C.plum[700], { opacity: 0.18 }) +
    standing(suit, w / 2 + 2, 282, 0.226, complete ? { mood: 'happy' } : {});
  const proof =
    '<filter id="proof"><feColorMatrix type="matrix" values=".14 .16 .08 0 .56 .13 .16 .08 0 .5 .12 .14 .08 0 .62 0 0 0 1 0"/></filter>';
  return (
    shadow(0, 0, w, h, 8, 'rest') +
    clip(rect(0, 0, w, h, 8, '#000'), complete ? picture : `${proof}<g filter="url(#proof)">${picture}</g>`) +
    (complete
      ? path(`M0 ${h}L${w * 0.42} 0H${w * 0.62}L${w * 0.12} ${h}Z`, C.white, { opacity: 0.1 }) +
        ring(1.5, 1.5, w - 3, h - 3, 7, C.white, 2, { opacity: 0.8 })
      : '') +
    path(`M0 8Q0 0 8 0H14V${h}H8Q0 ${h} 0 ${h - 8}Z`, C.plum[900], { opacity: 0.08 })
  );
}

/** A rack of the stand: what covers lean on, and what keeps them from falling. 720 wide. */
export const rackBack = (w: number, h: number) =>
  rect(0, 0, w, h, 0, lin(['#CDBFE6', ['#DDD2F0', 0.5], '#C9BAE4'])) +
  range(Math.ceil(w / 40), i => rect(i * 40, 0, 2, h, 0, C.white, { opacity: 0.4 })) +
  fade(0, 0, w, 34, C.lilac[700], [0.28, 0]);
export const rackLip = (w: number) =>
  fade(0, 78, w, 16, C.lilac[700], [0.3, 0]) +
  rect(0, 0, w, 80, 0, lin([C.white, C.lilac[100], C.lilac[200]])) +
  rect(0, 0, w, 3, 0, C.white) +
  rect(0, 3, w, 2, 0, C.gold[400]) +
  rect(0, 77, w, 3, 0, C.lilac[300]);
/** A paper strip on the lip with the suit's name; in gold for suits that have an effect, which twinkles when she has it. */
export const rackLabel = (w: number, h: number, gold: 0 | 1 | 2) =>
  rect(0, 0, w, h, 10, gold ? lin([C.white, C.gold[100]]) : C.white) +
  ring(2.5, 2.5, w - 5, h - 5, 8, gold ? C.gold[500] : C.gold[300], gold ? 2 : 1.2) +
  (gold === 2 ? sparkle(w - 18, 15, 10, C.gold[400]) + sparkle(w - 34, 10, 5, C.gold[300]) : '');

/** The same issue as large as the screen, for her to stand before: its floor 236 above the lower edge. */
export function bigCover(suit: number, w: number, h: number): string {
  const [light, deep] = tones(suit);
  const floor = h - 236;
  const print = PRINTS[suitOf(suit).tags[2]]!();
  return (
    rect(0, 0, w, h, 0, lin([light, [mix(light, deep, 0.55), 0.6], mix(light, deep, 0.9)])) +
    group(
      range(3, r => range(3, i => at(i * 416 - 100, r * 600 - 60, print, 2))),
      { opacity: 0.2 },
    ) +
    circle(w / 2, floor - 400, 318, C.white, { opacity: 0.42 }) +
    circle(w / 2, floor - 400, 286, 'none', { stroke: C.white, 'stroke-width': 3, opacity: 0.8 }) +
    // studio paper runs down the wall and over the floor
    path(`M0 ${floor - 40}Q${w / 2} ${floor - 12} ${w} ${floor - 40}V${h}H0Z`, fading(C.white, 0.16, 0.55)) +
    oval(w / 2, floor + 14, 210, 26, C.plum[700], { opacity: 0.15 })
  );
}
/** Its title stands behind her head, 720 x 340. */
export function masthead(suit: number): string {
  const ink = mix(tones(suit)[1], C.plum[700], 0.28);
  return (
    text(360, 166, '花序', 'logo', ink, { size: 290, anchor: 'middle', space: 44 }) +
    line('M40 310H680', ink, 2, { opacity: 0.5 })
  );
}
/** As on every cover: it stands for the issue's number. */
export const barcode = (w: number, h: number) =>
  rect(0, 0, w, h, 6, C.white) +
  range(26, i => rect(9 + i * ((w - 18) / 26), 8, [2, 3.4, 1.4, 2.6][(i * 7) % 4]!, h - 16, 0, C.plum[900]));
