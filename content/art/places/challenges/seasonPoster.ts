import { sparkle } from '../../kit/marks.ts';
import { at, C, clip, glow, group, lin, path, random, range, rect, ring, text } from '../../kit/svg.ts';
import { cloudBank } from '../clouds.ts';
import { standing } from '../figure.ts';

/** The sky behind her, and the paper that the words stand on. */
const TONES: Record<number, [sky: readonly [string, string, string], ink: string]> = {
  10013: [['#8C5A3C', '#D99A5E', '#FBE2B4'], '#6B3F25'],
  10027: [['#A8323A', '#E2705A', '#FFD9A0'], '#8C2430'],
  10028: [['#4F8C6A', '#9CCB92', '#F6F3C4'], '#2F6249'],
};

const rays = (x: number, y: number) =>
  range(16, i =>
    group(path('M0 0L-26-620H26Z', C.white, { opacity: i % 2 ? 0.08 : 0.15 }), {
      transform: `translate(${x} ${y}) rotate(${i * 22.5})`,
    }),
  );

/** The poster of a season: its suit above the clouds, its name, and what one says about it. 560 x 780. */
export function seasonPoster(suit: number, name: string, des: string, w = 560, h = 780): string {
  const [sky, ink] = TONES[suit]!;
  const next = random(suit);
  return (
    clip(
      rect(0, 0, w, h, 28, '#000'),
      rect(0, 0, w, h, 0, lin([...sky])) +
        rays(w / 2, 250) +
        glow(w / 2, 260, 260, C.white, 0.75) +
        range(24, () => sparkle(next() * w, next() * 480, 4 + next() * 7, C.white, { opacity: 0.35 + next() * 0.6 })) +
        cloudBank(600, 5, 46, lin([C.white, ['#FFF6EC', 0.6], sky[2]]), 200, w) +
        standing(suit, w / 2, 636, 0.49, { mood: 'happy' }) +
        cloudBank(664, 8, 30, lin([C.white, '#FFF9F1']), 180, w),
    ) +
    ring(8, 8, w - 16, h - 16, 22, C.white, 3, { opacity: 0.8 }) +
    text(w / 2, 692, name, 'title', ink, { anchor: 'middle', size: 42 }) +
    text(w / 2, 740, des, 'body', ink, { anchor: 'middle', size: 24 })
  );
}

/** The same suit, small enough for a place among goods. */
export function seasonBadge(suit: number, size = 160): string {
  const [sky] = TONES[suit]!;
  return clip(
    rect(0, 0, size, size, 24, '#000'),
    rect(0, 0, size, size, 0, lin([...sky])) +
      glow(size / 2, size / 2, size * 0.6, C.white, 0.7) +
      at(0, 0, standing(suit, size / 2, size * 2.02, 0.28, { mood: 'happy' })),
  );
}
