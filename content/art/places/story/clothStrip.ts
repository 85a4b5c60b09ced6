/*
 * Builds the SVG of a strip in the chosen cloth as one string of layers, painted from back to
 * front. A single outline serves as shadow, ground and clip, so the print ends exactly at the
 * toothed sides. The pale panel and the button come last, above the print.
 */
import { C, circle, clip, lin, line, mix, path, range, rect } from '../../kit/svg.ts';
import { sewnButton } from '../people/buttonCounter.ts';

/** An answer to choose: a strip of cloth, cut with pinking shears, held by one button. 640 x 100. */

const CLOTHS = {
  rose: { ground: '#F6B9C4', ink: '#E47F93', knob: '#C9486A' },
  mint: { ground: '#B8E6D8', ink: '#6CC5AC', knob: '#2F8F77' },
  butter: { ground: '#FBE0A0', ink: '#EDB955', knob: '#D08A2E' },
} as const;
export type Cloth = keyof typeof CLOTHS;
/**
 * A print gets only its tone and covers 640 x 100, so a larger strip needs more repeats here.
 */
const PRINT: Record<Cloth, (tone: string) => string> = {
  rose: tone =>
    range(32, i => rect(i * 20, 0, 10, 100, 0, tone, { opacity: 0.5 })) +
    range(5, i => rect(0, i * 20, 640, 10, 0, tone, { opacity: 0.5 })),
  mint: tone =>
    range(46, i => path(`M${i * 16 - 60} 100L${i * 16} 0H${i * 16 + 7}L${i * 16 - 53} 100Z`, tone, { opacity: 0.7 })),
  // Odd rows shift by half a step: dot 41 is column 1 of row 1, at x 16 + 8 = 24 and y 8 + 21 =
  // 29.
  butter: tone =>
    range(200, i => circle((i % 40) * 16 + (Math.floor(i / 40) % 2) * 8, 8 + Math.floor(i / 40) * 21, 3.6, tone)),
};

export function clothStrip(cloth: Cloth, w = 640, h = 100): string {
  const { ground, ink, knob } = CLOTHS[cloth];
  // A tooth goes out by `dx` and back while moving on by `dy`, so ten of h / 10 span the height;
  // at w 640 the tips reach x 643 and -3.
  const teeth = (n: number, dx: number, dy: number) => range(n, () => `l${dx} ${dy / 2}l${-dx} ${dy / 2}`);
  const shape = `M4 0H${w - 4}${teeth(10, 7, h / 10)}H4${teeth(10, -7, -h / 10)}Z`;
  const [x, y] = [58, h / 2];
  const thread = mix(knob, C.white, 0.72);
  return (
    path(shape, '#2A0F1E', { opacity: 0.32, transform: 'translate(0 7)' }) +
    path(shape, ground) +
    clip(
      path(shape, '#000'),
      PRINT[cloth](ink) +
        rect(
          0,
          0,
          w,
          h,
          0,
          lin([
            [C.white, 0, 0.3],
            [C.white, 0.4, 0],
            ['#5A2440', 1, 0.14],
          ]),
        ),
    ) +
    // the quiet middle, sewn on
    rect(106, 11, w - 124, h - 20, 16, '#5A2440', { opacity: 0.16 }) +
    rect(106, 9, w - 124, h - 20, 16, '#FFFDF9') +
    rect(112, 15, w - 136, h - 32, 11, 'none', {
      stroke: ink,
      'stroke-width': 2,
      'stroke-dasharray': '9 6',
      'stroke-linecap': 'round',
    }) +
    circle(x, y + 6, 33, '#5A2440', { opacity: 0.28 }) +
    sewnButton(x, y, 33, knob) +
    line(`M${x - 6} ${y - 6}L${x + 6} ${y + 6}M${x + 6} ${y - 6}L${x - 6} ${y + 6}`, thread, 4.4)
  );
}
