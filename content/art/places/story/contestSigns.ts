import { rose } from '../../kit/flowers.ts';
import { sparkle } from '../../kit/marks.ts';
import { at, BRASS, C, circle, glow, lin, line, mix, path, range, rect, ring, shadow, text } from '../../kit/svg.ts';

/** What hangs and shines over the stage when a contest is over: gold for a win, lilac for the next try. */
export type Outcome = 'won' | 'lost';
const TONES = {
  won: { light: '#FFF3CE', mid: C.gold[400], deep: '#B9762E', board: [C.blush[500], C.blush[700]] },
  lost: { light: '#F4EEFF', mid: '#B7A2E2', deep: '#63499A', board: [C.lilac[500], C.lilac[700]] },
} as const;

/** A digit of the score, 66 x 84; they stand 48 apart. */
export const digit = (value: number, outcome: Outcome) => {
  const { light, mid, deep } = TONES[outcome];
  const write = (fill: string, attributes = {}) =>
    text(33, 42, `${value}`, 'title', fill, { anchor: 'middle', size: 76, weight: 700, attributes });
  return write('none', { stroke: deep, 'stroke-width': 11, 'stroke-linejoin': 'round' }) + write(lin([light, mid]));
};

/** The board of the score hangs on two cords below the pelmet, 600 x 150. */
export const board = (outcome: Outcome) => {
  const [top, bottom] = TONES[outcome].board;
  return (
    [110, 490].map(x => line(`M${x} 0V40`, C.gold[400], 5)).join('') +
    shadow(0, 30, 600, 112, 30, 'float') +
    rect(0, 30, 600, 112, 30, BRASS) +
    rect(6, 36, 588, 100, 25, lin([top, bottom])) +
    ring(14, 44, 572, 84, 19, C.gold[200], 1.6, { opacity: 0.75, 'stroke-dasharray': '9 7' }) +
    [110, 490].map(x => circle(x, 42, 8, lin([C.gold[100], C.gold[500]]))).join('')
  );
};

/** Two letters between those who meet on the stage, 240 x 160. */
export const versus = () => {
  const write = (fill: string, attributes = {}) =>
    text(120, 80, 'VS', 'title', fill, { anchor: 'middle', size: 110, weight: 900, attributes });
  return (
    glow(120, 80, 110, '#FFF2B8', 0.8) +
    write('none', { stroke: '#7A2347', 'stroke-width': 16, 'stroke-linejoin': 'round' }) +
    write(lin(['#FFF6D8', '#F2B45A']))
  );
};

/** A word on the board. */
export const boardWord = (words: string) => text(70, 18, words, 'heading', '#FFF6E4', { anchor: 'middle', size: 30 });

export const boardLine = (outcome: Outcome) => rect(0, 0, 3, 76, 1.5, TONES[outcome].light, { opacity: 0.7 });

/** The emblem of the evening at the board's end, 130 x 130: roses that open, or one that will. */
export const emblem = (outcome: Outcome) =>
  outcome === 'won'
    ? glow(65, 65, 64, '#FFF0C0', 1) +
      range(9, i => at(65, 65, path('M0-20Q-15-38 0-62Q15-38 0-20Z', BRASS, { transform: `rotate(${i * 40})` }))) +
      rose(65, 65, 34, ['#FFD3DA', '#C9486A'])
    : glow(65, 65, 62, '#E8DCFF', 0.9) +
      line('M65 120Q60 84 68 62', C.mint[700], 7) +
      path('M62 104Q34 100 30 76Q58 76 62 104Z', C.mint[400]) +
      path('M68 18Q92 36 84 60Q68 78 52 60Q44 36 68 18Z', lin(['#E9DDFF', C.lilac[500]])) +
      path('M68 18Q60 40 66 70', 'none', { stroke: C.white, 'stroke-width': 3, opacity: 0.6 });

/** What the contest was good for: a medal for a new best, or the wish to try again, 110 x 110. */
export const badge = (outcome: Outcome) => {
  const { light, mid, deep } = TONES[outcome];
  return (
    path('M34 62L22 106L44 94L55 110L66 94L88 106L76 62Z', lin([mid, deep])) +
    circle(55, 48, 42, lin([light, mid])) +
    circle(55, 48, 34, lin([mix(mid, C.white, 0.2), deep])) +
    (outcome === 'won'
      ? sparkle(55, 48, 27, C.white)
      : line('M38 52A18 18 0 1 1 55 66M38 52L30 44M38 52L46 43', C.white, 6))
  );
};

/** A small ribbon with some words, 300 x 56. */
export const words = (outcome: Outcome, said: string) => {
  const { mid, deep } = TONES[outcome];
  return (
    path('M0 12H50V56H0L14 34ZM300 12H250V56H300L286 34Z', deep) +
    rect(26, 0, 248, 46, 10, lin([mix(mid, deep, 0.3), deep])) +
    text(150, 23, said, 'strong', C.white, { anchor: 'middle' })
  );
};

/** Velvet that goes on in all directions: 100 x 100. */
export const velvet = () =>
  rect(0, 0, 100, 100, 0, '#B83F5E') +
  range(2, i =>
    at(
      i * 50,
      0,
      rect(
        0,
        0,
        50,
        100,
        0,
        lin(
          [
            ['#7E2443', 0, 0.75],
            ['#D9607C', 0.42, 0.95],
            ['#F08AA0', 0.52, 0.9],
            ['#B83F5E', 0.7, 0.8],
            ['#7E2443', 1, 0.75],
          ],
          'h',
        ),
      ),
    ),
  );

/** The lamps along the hem, 110 x 64, which go on sideways. */
export const lamps = () =>
  rect(0, 0, 110, 64, 0, lin([C.gold[200], C.gold[400], C.gold[500]])) +
  rect(0, 7, 110, 50, 0, '#5A1E38') +
  range(2, i => glow(27.5 + i * 55, 32, 27, '#FFE9AE', 0.95) + circle(27.5 + i * 55, 32, 9, '#FFFBEA')) +
  rect(0, 4, 110, 2, 0, C.white, { opacity: 0.5 });
