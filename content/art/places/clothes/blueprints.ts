/*
 * Builds the wall sheets as SVG strings. The suit number picks the colours and the figure; `done`
 * then chooses between a full-colour sheet and an ink drawing on blueprint paper. One outline
 * serves as both the paper and the clip for everything drawn on it, while the folded corner and
 * pins go on last, outside that clip. The rolled sheet takes no suit, so it looks the same for
 * each one.
 */
import { BACK, inInk, PAPER, SHADOW } from '../../kit/blueprint.ts';
import { at, blurBox, C, circle, clip, group, lin, line, mix, oval, path, range, rect } from '../../kit/svg.ts';
import { standing } from '../figure.ts';
import { tones } from './covers.ts';

/** Drawings of suits on the sewing room's wall, 328 x 256: blueprints while pieces are missing, rolled up while closed. */
export const SHEET = { w: 328, h: 256 } as const;

/**
 * The outline is returned beside the finished body so that the caller can clip to exactly the same
 * edge. Its lower right corner is cut off by 40 on both sides, which leaves room for the fold.
 */
const paper = (w: number, h: number, fill: string) => {
  const d = `M0 6Q0 0 6 0H${w - 6}Q${w} 0 ${w} 6V${h - 40}L${w - 40} ${h}H6Q0 ${h} 0 ${h - 6}Z`;
  return {
    d,
    body:
      group(path(d, SHADOW), { transform: 'translate(3 8)', opacity: 0.32, filter: blurBox(6, 0, 0, w, h + 10) }) +
      path(d, fill),
  };
};
const pin = (x: number, y: number, tone: string) =>
  oval(x + 3, y + 9, 8, 4, SHADOW, { opacity: 0.3 }) +
  circle(x, y, 9, lin([mix(tone, C.white, 0.4), tone])) +
  circle(x - 3, y - 3, 2.6, C.white, { opacity: 0.9 });

export function blueprint(suit: number, { done = false } = {}): string {
  const { w, h } = SHEET;
  const [light, deep] = tones(suit);
  const sheet = paper(w, h, done ? lin([C.white, light, mix(light, deep, 0.5)]) : PAPER);
  const grid = range(11, i => `M0 ${12 + i * 24}H${w}`) + range(14, i => `M${10 + i * 24} 0V${h}`);
  const near = 0.5;
  // Her anchor lies at y 30 + 1100 * 0.5 = 580, far below the sheet's 256, so the clip cuts her
  // off at the lower edge.
  const her = standing(
    suit,
    232,
    30 + 1100 * near,
    near,
    { end: 560, ...(done ? { mood: 'happy' as const } : {}) },
    /effect|front|ornament/,
  );
  return (
    sheet.body +
    clip(
      `<path d="${sheet.d}"/>`,
      line(grid, C.white, 1, { opacity: done ? 0.5 : 0.2 }) +
        circle(232, 140, 104, C.white, { opacity: done ? 0.55 : 0.1 }) +
        circle(232, 140, 104, 'none', {
          stroke: C.white,
          'stroke-width': 1.6,
          'stroke-dasharray': '8 7',
          opacity: 0.8,
        }) +
        (done ? her : inInk(her)) +
        (done ? '' : line('M308 42V204M300 42H316M300 204H316', '#DDF0FF', 1.8, { opacity: 0.9 })),
    ) +
    path(
      `M${w} ${h - 40}H${w - 32}Q${w - 40} ${h - 40} ${w - 40} ${h - 32}V${h}Z`,
      done ? lin([C.white, mix(light, deep, 0.4)]) : BACK,
    ) +
    pin(18, 16, C.blush[500]) +
    pin(w - 18, 16, C.gold[400])
  );
}

/** Not yet received: the sheet is rolled up and tied. */
export const rolled = () => {
  const { w } = SHEET;
  // The coil's end is centred at 284 with radius 26, so it closes flush with the roll's right edge
  // at 310.
  return (
    oval(w / 2, 186, 142, 12, SHADOW, { opacity: 0.25, filter: blurBox(5, 0, 160, w, 50) }) +
    rect(18, 86, w - 36, 84, 40, lin(['#A9CFEA', ['#DDEEFA', 0.3], ['#8FBFE2', 0.75], '#6FA9D6'])) +
    oval(w - 44, 128, 26, 41, lin(['#E9F5FD', '#A9CFEA'])) +
    oval(w - 44, 128, 17, 28, 'none', { stroke: '#6FA9D6', 'stroke-width': 2.4 }) +
    oval(w - 44, 128, 8, 14, '#6FA9D6') +
    rect(134, 82, 30, 92, 5, lin([C.blush[400], C.blush[600]], 'h')) +
    at(
      149,
      128,
      path('M0 0Q-40-34-46 0Q-40 34 0 0Q40 34 46 0Q40-34 0 0Z', lin([C.blush[300], C.blush[500]])) +
        path('M-5 4L-22 46L-8 40L2 48L4 6Z', C.blush[500]) +
        circle(0, 0, 10, C.gold[300]),
    )
  );
};
