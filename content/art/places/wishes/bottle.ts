/*
 * Builds a glass bottle as one SVG string from a single outline, used as the fill, as the clip for
 * what is inside and as the stroke on top. The flag adds the lights and the cork; everything else
 * is the same in both states.
 */
import { sparkle } from '../../kit/marks.ts';
import { C, circle, clip, glow, lin, line, oval, path, random, range, rect } from '../../kit/svg.ts';

/** A bottle that has floated in from somewhere, full of lights or without them: 220 x 330. */
export function bottle(isFull: boolean): string {
  const glass = 'M84 66V104Q20 132 20 204V270Q20 318 70 318H150Q200 318 200 270V204Q200 132 136 104V66Z';
  const next = random(12);
  const lights = range(18, i => {
    const [x, y] = [40 + next() * 140, 170 + next() * 130];
    return (
      glow(x, y, 16, [C.gold[200], C.blush[300], C.mint[200]][i % 3]!, 0.95) + sparkle(x, y, 5 + next() * 4, C.white)
    );
  });
  // The contents are clipped to the glass because the halos and the pool at the bottom reach
  // beyond it. The stroke follows them, so the rim stays crisp over the glow.
  return (
    path(glass, lin(['#F4FFFD', ['#CDEFF3', 0.5], '#A9D4EA']), { opacity: 0.82 }) +
    clip(
      path(glass, '#000'),
      (isFull ? glow(110, 240, 120, '#FFF3C4', 0.9) + lights : '') +
        oval(110, 322, 96, 20, '#6FA9CB', { opacity: 0.4 }),
    ) +
    path(glass, 'none', { stroke: '#7FB7D3', 'stroke-width': 5 }) +
    line('M40 268V206Q42 156 84 132', C.white, 9, { opacity: 0.85 }) +
    circle(44, 288, 5, C.white) +
    rect(78, 56, 64, 18, 8, lin(['#E9FAFB', '#9CCBE2'])) +
    (isFull
      ? rect(88, 18, 44, 44, 8, lin(['#E8C49A', '#B98A5E'])) + rect(88, 28, 44, 5, 0, '#A0724A', { opacity: 0.5 })
      : '') +
    line('M84 92Q110 108 136 92', C.blush[500], 7) +
    path('M104 98L78 116L92 124Z M116 98L142 116L128 124Z', C.blush[500])
  );
}
