import { type Emblem, emblem } from '../art/kit/emblems.ts';
import { sparkle } from '../art/kit/marks.ts';
import { C, circle, drawing, lin, rect, ring, text } from '../art/kit/svg.ts';
import type { Drawing, Pictures } from '../types.ts';

const [W, H] = [600, 480];

/** The cards on which new game modes are announced; the name lies on the card as a picture of its own. */
function card(sign: Emblem, [light, deep]: readonly [string, string]): Drawing {
  const sparkles = [
    [70, 70, 16],
    [530, 96, 22],
    [486, 400, 14],
    [96, 388, 20],
  ] as const;
  return drawing(
    W,
    H,
    rect(0, 0, W, H, 40, lin([light, deep], 'd')) +
      circle(230, 200, 164, C.white, { opacity: 0.4 }) +
      sparkles.map(([x, y, r]) => sparkle(x, y, r, C.white)).join('') +
      emblem(230, 200, sign, 260) +
      ring(10, 10, W - 20, H - 20, 32, C.white, 4),
  );
}

function name(words: string): Drawing {
  const edge = { stroke: C.plum[700], 'stroke-width': 12, 'stroke-linejoin': 'round' };
  const write = (attributes = {}) =>
    text(150, 42, words, 'heading', C.white, { anchor: 'middle', size: 56, space: 4, attributes });
  return drawing(300, 88, write(edge) + write());
}

const MODES: Record<string, [name: string, sign: Emblem, ground: readonly [string, string]]> = {
  sstt: ['时尚天梯', 'arena', [C.gold[200], C.gold[400]]],
  jypf: ['经营评分', 'store', [C.mint[200], C.mint[400]]],
  dpky: ['搭配考验', 'wardrobe', [C.blush[200], C.blush[400]]],
  fgjj: ['风格进阶', 'rank', [C.lilac[200], C.lilac[300]]],
};

export default Object.fromEntries(
  Object.entries(MODES).flatMap(([code, [words, sign, ground]]) => [
    [`ui/wanfa/ui_wf_${code}.png`, () => card(sign, ground)],
    [`ui/wanfa/wb_wf_${code}.png`, () => name(words)],
  ]),
) satisfies Pictures;
