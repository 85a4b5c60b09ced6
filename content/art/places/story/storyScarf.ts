import { BRASS, C, circle, clip, group, lin, line, mix, oval, path, random, range, rect, ring } from '../../kit/svg.ts';
import { fade } from '../fade.ts';

/** The story so far is a scarf: everybody knits with her own wool, and the last row is still on the needles. */

export const WOOL = {
  player: '#EB97A8',
  designer: '#9AD5C4',
  partner: '#9C90C6',
  photographer: '#93C4E6',
  shopGirl: '#F5CE78',
  grandmother: '#C6AEDF',
  student: '#A9B6EA',
  officeWorker: '#F0BA93',
  rival: '#CB8AA6',
  passerby: '#C3B6C2',
  /** Who tells the story. */
  narrator: '#E9D8C2',
} as const;
export type Wool = keyof typeof WOOL;
/** One stitch. */
const [W, H] = [20, 18];

/** 80 x 54, which repeats in both directions. */
export function knit(wool: Wool): string {
  const tone = WOOL[wool];
  const next = random(12);
  const leg = (x: number, y: number, side: number, shade: number) =>
    group(
      path(
        'M.4 17C-7.6 13.4-10.4 6-9.4-1.6C-3.4-.6 1 7 .4 17Z',
        lin([mix(tone, C.white, 0.34 - shade), mix(tone, C.plum[700], 0.06 + shade)]),
      ) + line('M-7.4 2.4Q-3.6 5-1.6 12', mix(tone, C.white, 0.6), 1, { opacity: 0.7 }),
      { transform: `translate(${x} ${y}) scale(${side} 1)` },
    );
  return (
    rect(0, 0, 4 * W, 3 * H, 0, mix(tone, C.plum[700], 0.3)) +
    range(5, r => range(4, i => [1, -1].map(side => leg(i * W + 10, (r - 1) * H, side, next() * 0.08)).join('')))
  );
}

/** Over the whole scarf: its edges roll in. It stretches. */
export const roll = (w: number, h: number) =>
  fade(0, 0, 34, h, '#4A2340', [0.5, 0], 'h') +
  fade(10, 0, 40, h, C.white, [0.16, 0], 'h') +
  fade(w - 44, 0, 44, h, '#4A2340', [0, 0.55], 'h');

const pole = lin(['#F6D3A6', ['#D79C68', 0.45], '#8E5A3C']);
/** The rod over which it hangs, 704 x 60. */
export const rod = () =>
  rect(18, 22, 668, 20, 10, '#2A0F1E', { opacity: 0.4, transform: 'translate(0 9)' }) +
  rect(18, 18, 668, 22, 11, pole) +
  rect(26, 21, 652, 4, 2, C.white, { opacity: 0.5 }) +
  [20, 684].map(x => circle(x, 29, 19, BRASS) + circle(x - 5, 22, 5, C.white, { opacity: 0.7 })).join('');

/** The row that is being knitted, on its needles, 720 x 190: the scarf ends at y 30, the wool runs to its ball. */
export function needles(wool: Wool): string {
  const tone = WOOL[wool];
  const dark = mix(tone, C.plum[700], 0.42);
  const ball = (x: number, y: number, r: number) => {
    const wound = (turn: number, shift: number) =>
      group(
        range(7, i =>
          oval(0, 0, r * (0.14 + i * 0.14), r * 0.99, 'none', {
            stroke: i % 2 ? mix(tone, C.white, 0.35) : dark,
            'stroke-width': 2.2,
            opacity: 0.75,
          }),
        ),
        { transform: `translate(${x + shift} ${y}) rotate(${turn})` },
      );
    return (
      oval(x, y + r - 2, r * 0.96, 8, '#2A0F1E', { opacity: 0.4 }) +
      circle(x, y, r, lin([mix(tone, C.white, 0.4), tone, dark])) +
      clip(circle(x, y, r, '#000'), wound(38, 0) + wound(-52, 6)) +
      path(`M${x - r * 0.7} ${y - r * 0.3}Q${x - r * 0.4} ${y - r * 0.8} ${x + r * 0.1} ${y - r * 0.84}`, 'none', {
        stroke: C.white,
        'stroke-width': 5,
        'stroke-linecap': 'round',
        opacity: 0.5,
      })
    );
  };
  const needle = (x: number, y: number, long: number, turn: number) =>
    group(
      path(`M0-6H${long - 30}L${long} 0L${long - 30} 6H0Z`, '#2A0F1E', { opacity: 0.35, transform: 'translate(0 9)' }) +
        path(`M0-6H${long - 30}L${long} 0L${long - 30} 6H0Z`, pole) +
        rect(4, -4, long - 40, 2.6, 1, C.white, { opacity: 0.6 }) +
        circle(0, 0, 15, lin([C.blush[400], C.blush[700]])) +
        circle(-4, -5, 4, C.white, { opacity: 0.7 }),
      { transform: `translate(${x} ${y}) rotate(${turn})` },
    );
  return (
    line('M676 34Q708 70 690 110T640 140', dark, 6) +
    line('M676 33Q708 69 690 109T640 139', mix(tone, C.white, 0.2), 3.4) +
    needle(92, 118, 640, -9) +
    needle(22, 36, 690, 0) +
    // live stitches hang from the needle
    range(32, i => {
      const x = 50 + i * W;
      return (
        line(`M${x - 6} 20Q${x - 8} 50 ${x} 52Q${x + 8} 50 ${x + 6} 20`, dark, 8.6) +
        line(`M${x - 6} 20Q${x - 8} 49 ${x} 51Q${x + 8} 49 ${x + 6} 20`, mix(tone, C.white, 0.14), 6)
      );
    }) +
    ball(606, 134, 50)
  );
}

/** What is said, on a patch of felt; it stretches. */
export const FELT = 60;
export const felt = (wool: Wool) => {
  const tone = WOOL[wool];
  return (
    rect(0, 5, FELT, FELT, 20, '#4A2340', { opacity: 0.3 }) +
    rect(0, 0, FELT, FELT, 20, '#FFFDF9') +
    ring(5, 5, FELT - 10, FELT - 10, 15, mix(tone, C.plum[500], 0.16), 2)
  );
};
/** Its corner points to the speaker at the left, 26 x 26. */
export const feltTip = () => path('M26 2Q10 4 0 14Q12 18 26 26Z', '#FFFDF9');
