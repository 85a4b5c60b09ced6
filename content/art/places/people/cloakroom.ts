import {
  BRASS,
  blurBox,
  C,
  circle,
  clip,
  glow,
  group,
  lin,
  line,
  mix,
  oval,
  path,
  range,
  rect,
  ring,
} from '../../kit/svg.ts';
import { fade } from '../fade.ts';
import { standing } from '../figure.ts';

/** The guild's cloakroom: whoever is here has hung up her coat, and whoever wants to join waits behind the glass. */

const LEAF = ['#DCE6B4', '#CBD99B', '#B3C57F'];
const WOOD = ['#DDA77F', '#B97A5A', '#8E5844'];

/** Painted boards, 48 wide. */
export const boards = (w: number, h: number) =>
  rect(0, 0, w, h, 0, lin([LEAF[0]!, [LEAF[1]!, 0.45], LEAF[2]!])) +
  range(Math.ceil(w / 48), i =>
    rect(
      i * 48,
      0,
      48,
      h,
      0,
      lin(
        [
          [C.white, 0, 0.14],
          [C.white, 0.3, 0],
          ['#7F9450', 1, 0.06],
        ],
        'h',
      ),
    ),
  ) +
  line(
    range(Math.ceil(w / 48), i => `M${i * 48} 0V${h}`),
    '#8FA35C',
    1.6,
    { opacity: 0.3 },
  ) +
  glow(w * 0.3, 200, 420, '#FFFBE4', 0.5);

/** What a row hangs on, `w` x 52, with a hook at 72. */
export const rail = (w: number) =>
  fade(0, 20, w, 14, '#5F7036', [0.34, 0]) +
  rect(0, 0, w, 21, 0, lin(['#FFFEFA', '#F6ECD6'])) +
  rect(0, 18, w, 3, 0, '#D5C49B') +
  path('M64 5H80V21Q80 28 72 28Q64 28 64 21Z', BRASS) +
  line('M72 22V38Q72 46 80 46Q87 46 87 39', C.gold[700], 6.4) +
  line('M72 22V38Q72 46 80 46Q87 46 87 39', C.gold[400], 4.4) +
  circle(87, 37, 5, BRASS) +
  circle(72, 12, 2, C.gold[700]);

/** The glass front of the hallway, with whoever waits behind it, by their suits; the right part is for words. */
export function frosted(w: number, h: number, waiting: readonly number[], { n = 3, pane = 124 } = {}): string {
  const gap = 12;
  const arch = (i: number) => {
    const x = gap + i * (pane + gap);
    return `M${x} ${h - 20}V${46}Q${x} 14 ${x + pane / 2} 14Q${x + pane} 14 ${x + pane} 46V${h - 20}Z`;
  };
  const behind =
    rect(0, 0, w, h, 0, lin(['#FFF6DC', '#FBE3C2'])) +
    glow(w / 2, 40, 260, C.white, 0.9) +
    waiting.map((suit, i) => standing(suit, gap + pane / 2 + i * (pane + gap), 548, 0.47, { end: 760 })).join('');
  return (
    rect(2, 8, w - 4, h - 4, 26, '#5F7036', { opacity: 0.4, filter: blurBox(5, 0, 0, w, h + 10) }) +
    rect(0, 0, w, h, 24, lin(['#FFFDF6', '#F3E8D2'])) +
    range(
      n,
      i =>
        clip(
          path(arch(i), '#000'),
          group(behind, { filter: blurBox(2.6, -20, -20, w + 40, h + 40) }) +
            rect(0, 0, w, h, 0, '#FFF9EA', { opacity: 0.26 }) +
            range(9, k =>
              line(`M${gap + i * (pane + gap) - 30 + k * 22} ${h}l70 ${-h}`, C.white, 5, { opacity: 0.14 }),
            ),
        ) + path(arch(i), 'none', { stroke: '#D9C39C', 'stroke-width': 2.4 }),
    ) +
    ring(5, 5, w - 10, h - 10, 20, '#E6D2AC', 1.6)
  );
}

/** The shadow of a coat on the wall, 112 x 112. */
export const coatShadow = () =>
  path('M40 12Q56 22 72 12L96 34L90 92H22L16 34Z', '#4F5F2C', { opacity: 0.3, filter: blurBox(6, 10, 6, 92, 96) });

/** A bell on its bracket, 72 x 84: it rings when somebody waits. */
export const doorbell = () =>
  line('M8 8H50Q62 8 62 20V24', C.gold[700], 7) +
  line('M8 8H50Q62 8 62 20V24', C.gold[400], 4.6) +
  rect(2, 0, 9, 30, 4, BRASS) +
  group(
    path('M0 0Q-17 4-17 26Q-17 36-24 42H24Q17 36 17 26Q17 4 0 0Z', lin([C.gold[100], C.gold[300], C.gold[500]], 'h')) +
      rect(-26, 40, 52, 7, 3.5, BRASS) +
      circle(0, 52, 6, C.gold[700]) +
      path('M-9 12Q-12 22-11 34', 'none', {
        stroke: C.white,
        'stroke-width': 3.4,
        'stroke-linecap': 'round',
        opacity: 0.7,
      }),
    { transform: 'translate(62 22) rotate(14)' },
  );

/** The bench, on which the buttons lie, with somebody's boots below. */
export const bench = (w: number, h: number) =>
  fade(0, -16, w, 18, '#5F7036', [0, 0.4]) +
  rect(0, 0, w, h, 0, lin([mix(WOOD[0]!, C.white, 0.2), WOOD[0]!, WOOD[1]!])) +
  rect(0, 0, w, 4, 0, C.white, { opacity: 0.6 }) +
  range(9, i => line(`M${(i * 173) % w} ${16 + i * 13}q70 5 150 0`, '#7E4A38', 1.4, { opacity: 0.2 }));

/** What tells the position: a rosette, 44 x 52. */
export const rosette = ([light, deep]: readonly [string, string]) =>
  path('M14 26L8 50L18 45L23 51L26 28ZM30 26L36 50L26 45L21 51L18 28Z', deep) +
  range(12, i => {
    const a = (i * Math.PI) / 6;
    return circle(22 + Math.cos(a) * 14.5, 19 + Math.sin(a) * 14.5, 5, i % 2 ? light : mix(light, deep, 0.4));
  }) +
  circle(22, 19, 14, lin([light, deep])) +
  circle(22, 19, 9.5, C.white, { opacity: 0.92 }) +
  oval(22, 19, 6, 6, deep);
