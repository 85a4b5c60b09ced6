/*
 * Builds SVG text for an achievement plate and for the star that announces one. The plate stacks
 * its shadow, rim and a clipped enamel panel, and its state decides tones, rim and how brightly
 * the round medallion at the right shines. The star comes in two separate pieces, a tail with room
 * for words and a head, which the caller places. Parts are joined in painting order, so what comes
 * later in a sum covers what came before.
 */
import { sparkle, star } from '../../kit/marks.ts';
import { blurBox, C, circle, clip, each, fading, glow, lin, mix, path, random, range, rect } from '../../kit/svg.ts';
import { stars } from '../../scenes/sky.ts';
import { fade } from '../fade.ts';
import { MIDNIGHT } from './starDeck.ts';

/** An achievement on the ship's side, and the star that announces it. */

/** A plate of enamel on the ship's side, 672 x 130, for one achievement. */
export function enamelPlate(state: 'open' | 'ready' | 'done', w = 672, h = 130): string {
  // The seed is fixed, and each of the 26 specks takes four draws in the order x, y, radius,
  // opacity; another draw in between would move the specks after it.
  const next = random(4);
  const tones = {
    open: ['#3A469A', '#2A3379', '#20285F'],
    ready: ['#5A55B4', '#443F97', '#322F78'],
    done: ['#2A3270', '#232A60', '#1D2351'],
  }[state];
  // Open and ready share the gold rim, and only a finished plate gets the dull one. The enamel is
  // clipped 3.5 inside the plate, which leaves the rim showing as a border; the same two tones are
  // mixed for the four rivets.
  const rim = state === 'done' ? ['#8C8FB8', '#5A5F90'] : ['#FFF0C0', '#C08A3E'];
  return (
    (state === 'ready'
      ? rect(-3, -3, w + 6, h + 6, 25, '#FFE39A', { opacity: 0.75, filter: blurBox(7, -10, -10, w + 20, h + 20) })
      : '') +
    rect(0, 7, w, h, 22, '#0B0E2C', { opacity: 0.5, filter: blurBox(4, 0, 7, w, h) }) +
    rect(0, 0, w, h, 22, lin(rim)) +
    clip(
      rect(3.5, 3.5, w - 7, h - 7, 19, '#000'),
      rect(0, 0, w, h, 0, lin(tones)) +
        fade(0, 0, w, 46, C.white, [0.2, 0]) +
        range(26, () =>
          circle(w * 0.52 + next() * w * 0.5, next() * h, 0.8 + next() * 1.6, '#FFE9B8', {
            opacity: 0.12 + next() * 0.3,
          }),
        ) +
        (state === 'ready' ? glow(w - 74, h / 2, 170, '#FFE9A8', 0.8) : '') +
        circle(w - 74, h / 2, 86, state === 'ready' ? lin(['#FFF9DF', '#F6D98C']) : C.white, {
          opacity: { open: 0.1, ready: 1, done: 0.05 }[state],
        }) +
        each(
          [
            [-58, -30, 10],
            [-62, 14, 15],
            [50, -44, 8],
            [-40, 52, 9],
          ] as const,
          ([x, y, r]) =>
            circle(w - 74 + x, h / 2 + y, r, state === 'ready' ? '#E9C273' : C.white, {
              opacity: state === 'ready' ? 0.55 : 0.05,
            }),
        ),
    ) +
    [
      [14, 14],
      [w - 14, 14],
      [14, h - 14],
      [w - 14, h - 14],
    ]
      .map(([x, y]) => circle(x!, y!, 3, mix(rim[0]!, rim[1]!, 0.3)))
      .join('')
  );
}

/** A star that flies in from the left edge announces an achievement; its tail, 500 x 132, carries the words. */
export function starTail(): string {
  // The seven streaks draw from this generator before it is handed to the stars, so a change in
  // their number rearranges the stars too.
  const next = random(14);
  // The clip further down repeats this outline 4 further in at the top, right and bottom, but both
  // start at x 0. The gold edge is therefore missing on the left, where the tail trails off.
  const shape = 'M0 4H424Q488 8 488 66Q488 124 424 128H0Z';
  return (
    path(shape, '#0B0E2C', { opacity: 0.45, transform: 'translate(0 8)', filter: blurBox(6, 0, 0, 500, 136) }) +
    path(shape, lin(['#FFF0C0', '#C08A3E'])) +
    clip(
      path('M0 8H424Q484 12 484 66Q484 120 424 124H0Z', '#000'),
      rect(0, 0, 500, 132, 0, lin([MIDNIGHT.ground, ['#2B3580', 0.6], '#7C74D6'], 'h')) +
        glow(430, 66, 190, '#FFE9A8', 0.9) +
        range(7, i => rect(120 + next() * 120, 18 + i * 16, 250, 3 + next() * 5, 3, fading('#FFE9A8', 0, 0.5, 'h'))) +
        stars(next, 30, [440, 132], { tone: '#FFF3CC', alpha: [0.2, 0.5] }),
    )
  );
}

/** Its head, 150 x 150: a star of gold. */
export const goldenStar = () =>
  glow(75, 75, 75, '#FFEFB0', 0.95) +
  star(75, 78, 54, '#A8692A', '#A8692A') +
  star(75, 74, 54, lin(['#FFF6CF', ['#FFD979', 0.45], '#E39A3A']), '#FFF3C4') +
  path(
    'M75 24L88 60L75 74ZM127 62L96 84L75 74ZM107 117L76 98L75 74ZM43 117L54 82L75 74ZM23 62L62 60L75 74Z',
    '#FFFBE6',
    { opacity: 0.5 },
  ) +
  sparkle(118, 30, 13, C.white) +
  sparkle(30, 108, 9, C.white);
