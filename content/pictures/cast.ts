import { headPicture } from '../art/cast/figure.ts';
import { PEOPLE, type PersonName } from '../art/cast/people/index.ts';
import { headPicture as herPicture } from '../art/heroine/headPicture.ts';
import { at, C, circle, clip, drawing, path, ring, text } from '../art/kit/svg.ts';
import type { Pictures } from '../types.ts';

/** Heads in circles, beside what somebody has said. They look to the left, as those do who stand at the right. */
const SIZE = 170;
const head = (draw: () => string) => () => drawing(SIZE, SIZE, at(SIZE, 0, draw(), [-1, 1]), { scale: 1.5 });
const framed = (inside: string) =>
  clip(circle(85, 85, 80, '#000'), inside) +
  ring(5, 5, 160, 160, 80, '#fffaf4', 5) +
  ring(3, 3, 164, 164, 82, '#e9cf9f', 1.6);

/** Somebody whom nobody has seen yet. */
const stranger =
  circle(85, 85, 80, '#e9e0e6') +
  path(
    'M85 34C110 34 122 52 119 76C117 92 109 104 100 109V118C124 122 142 136 146 170H24C28 136 46 122 70 118V109C61 104 53 92 51 76C48 52 60 34 85 34Z',
    '#b9aab6',
  ) + // biome-ignore format: one shape
  text(85, 78, '?', 'heading', C.white, { anchor: 'middle', size: 54 });

export default {
  ...Object.fromEntries(
    (Object.keys(PEOPLE) as PersonName[]).map(name => [
      `ui/dialogue/role/head_${name}.png`,
      head(() => at(85, 85, headPicture(name, { mood: 'idle' }))),
    ]),
  ),
  'ui/dialogue/role/head_player.png': head(() => framed(at(5, 5, herPicture([10052, 40052]).svg, 0.8))),
  'ui/dialogue/role/head_passerby.png': head(() => framed(stranger)),
} satisfies Pictures;
