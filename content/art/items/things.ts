/*
 * Draws small keepsakes as SVG strings out of overlapping shapes, later ones on top. Parts that
 * belong together, such as the watch's face, marks and hands, repeat the same centre, which must
 * be changed in all of them. A thread is one line drawn twice: 6.4 dark under 4.4 bright leaves an
 * edge of 1 on either side. `goldCorners` mirrors one triangle by scales of -1, and `larger`
 * shifts the drawing so that its middle stays put: at 1.5 the shift is -32, and 64 * 1.5 - 32 =
 * 64.
 */
import { sparkle } from '../kit/marks.ts';
import { at, C, circle, clip, each, group, lin, line, mix, oval, path, rad, range, rect } from '../kit/svg.ts';

/** Things that no open sign shows; each fills 128 x 128. */
const shade = (y = 114, width = 34) => oval(64, y, width, 4.5, C.plum[700], { opacity: 0.14 });

/**
 * An odd i picks the right column and i > 1 the lower row, so i = 2 puts a hole at (54, 72). The
 * thread runs between these same points and is drawn after them.
 */
export const woodenButton = () =>
  shade(116, 40) +
  circle(64, 64, 47, lin(['#D9A878', '#A8714A'])) +
  circle(64, 62, 46, lin(['#EDC79B', '#C08A5C'])) +
  circle(64, 62, 34, lin(['#C08A5C', '#E3B686'])) +
  each([18, 26, 32], r => circle(64, 62, r, 'none', { stroke: '#A8714A', 'stroke-width': 1.2, opacity: 0.35 })) +
  range(4, i => circle(i % 2 ? 74 : 54, i > 1 ? 72 : 52, 5.5, '#7C4F33')) +
  line('M54 52L74 72M74 52L54 72', '#FFF4E4', 3.4) +
  path('M28 46Q38 24 60 20Q42 30 34 50Z', '#FFFFFF', { opacity: 0.6 });

/** Loose ends of many colours. */
export const threads = () =>
  shade(108, 40) +
  each(
    [
      ['M22 84Q40 30 76 44T96 92Q70 110 48 88T70 52', '#F58CA8'],
      ['M18 58Q52 20 88 36T104 78Q88 108 50 98', '#6FCBA8'],
      ['M30 100Q18 62 50 50T104 58Q116 40 104 28', '#F6C93F'],
      ['M26 36Q62 68 50 96T92 104Q112 96 112 84', '#8FA9EA'],
    ],
    ([d, tone]) => line(d!, mix(tone!, C.plum[700], 0.25), 6.4) + line(d!, tone!, 4.4),
  );

/**
 * `glittering` adds three sparkles at the end, outside the clip, so they may stand beyond the
 * vane.
 */
export function feather(light: string, deep: string, glittering = false): string {
  // Serves as the painted shape and as the clip for barbs and shading. The barbs climb with i
  // until the last one ends at y -30, and the clip takes off what sticks out.
  const vane = 'M30 104Q22 70 44 42Q66 16 108 14Q112 44 92 70Q74 94 42 98Z';
  return (
    shade(114, 26) +
    path(vane, lin([light, deep], 'd'), { stroke: mix(deep, C.plum[700], 0.25), 'stroke-width': 1.6 }) +
    clip(
      path(vane, '#000'),
      range(11, i =>
        line(`M${40 + i * 6} ${94 - i * 8}Q${44 + i * 7} ${66 - i * 7} ${34 + i * 7} ${50 - i * 8}`, deep, 1.4, {
          opacity: 0.45,
        }),
      ) + path('M30 104L108 14L112 60L60 110Z', deep, { opacity: 0.18 }),
    ) +
    line('M20 116Q42 74 102 20', '#FFFFFF', 3) +
    (glittering
      ? sparkle(98, 84, 12, C.gold[300]) + sparkle(30, 34, 9, C.white) + sparkle(110, 104, 6, C.blush[300])
      : '')
  );
}

/**
 * The petals turn about (64, 50), the middle of the core. The top one reaches in to y 44 and the
 * core out to 36, so their inner ends are hidden. The seeds form two rows of three: i = 4 lands at
 * (64, 53).
 */
export const daisy = () =>
  line('M64 70Q60 96 66 118', '#6DB58C', 6) +
  path('M64 98Q44 84 34 94Q46 108 65 104ZM65 104Q84 90 94 98Q84 114 66 110Z', '#8ACBA4') +
  range(14, i =>
    group(oval(64, 24, 7.6, 20, lin(['#FFFFFF', '#F3E9F1'])), { transform: `rotate(${(i * 360) / 14} 64 50)` }),
  ) +
  circle(64, 50, 14, lin(['#FFE08A', '#EFB13B'])) +
  range(6, i => circle(58 + (i % 3) * 6, 46 + Math.floor(i / 3) * 7, 1.6, '#C98A22', { opacity: 0.6 }));

/**
 * The grooves run from radius 24 to 48, between the label at 20 and the rim at 52. The wedges of
 * light come before the label, which covers their points.
 */
export const record = () =>
  shade(118, 42) +
  circle(64, 63, 52, lin(['#544A5E', '#2B2433'])) +
  range(7, i => circle(64, 63, 24 + i * 4, 'none', { stroke: '#8D8299', 'stroke-width': 0.9, opacity: 0.6 })) +
  path('M64 63L28 26Q44 11 64 11ZM64 63L100 100Q84 115 64 115Z', '#FFFFFF', { opacity: 0.14 }) +
  circle(64, 63, 20, lin([C.blush[300], C.blush[600]])) +
  path('M46 63A18 18 0 0 1 82 63Z', '#FFFFFF', { opacity: 0.3 }) +
  circle(64, 63, 3.4, '#FFF6F1');

/** The little town under snow. */
export function snowGlobe(): string {
  // The clip for the town. The ball beneath and the gloss above repeat its centre and radius, so
  // the three have to change together.
  const glass = circle(64, 54, 44, '#000');
  // (x, y) is the wall's upper left corner; the roof's peak stands 14 above it, over the wall's
  // middle at x + 11. The house at (40, 58) thus has its peak at (51, 44).
  const house = (x: number, y: number, wall: string, roof: string) =>
    rect(x, y, 22, 24, 1, wall) +
    path(`M${x - 4} ${y + 1}L${x + 11} ${y - 14}L${x + 26} ${y + 1}Z`, roof) +
    path(`M${x - 1} ${y - 2}L${x + 11} ${y - 14}L${x + 23} ${y - 2}Q${x + 11} ${y - 8} ${x - 1} ${y - 2}Z`, '#FFFFFF') +
    rect(x + 8, y + 8, 7, 8, 1, C.gold[200]);
  // The gloss goes over the town to put it behind glass. The base follows: it starts at y 90 and
  // hides the bottom of the ball, which reaches 98.
  return (
    shade(120, 36) +
    circle(64, 54, 44, lin(['#BFD9F7', '#E9F3FF'])) +
    clip(
      glass,
      house(40, 58, '#FBE0DF', '#B7849B') +
        house(66, 52, '#F9EBD7', '#7E9CC8') +
        path('M16 80Q44 68 64 76T112 76V110H16Z', '#FFFFFF') +
        range(16, i => circle(28 + ((i * 37) % 74), 18 + ((i * 23) % 56), i % 3 ? 1.8 : 2.8, '#FFFFFF')),
    ) +
    circle(64, 54, 44, rad(['#FFFFFF00', ['#FFFFFF', 0.86, 0], ['#8FB0DC', 1, 0.55]])) +
    path('M32 44Q38 24 56 18', 'none', {
      stroke: '#FFFFFF',
      'stroke-width': 6,
      'stroke-linecap': 'round',
      opacity: 0.85,
    }) +
    path('M30 90H98L106 114Q64 122 22 114Z', lin(['#C99474', '#8E5C45'])) +
    path('M28 96Q64 104 100 96L101 101Q64 109 27 101Z', C.gold[300])
  );
}

/** Enlarged about the middle. */
export const larger = (body: string, scale: number) => at(64 - 64 * scale, 64 - 64 * scale, body, scale);

/** Four corners that hold a photograph in its album. */
export const goldCorners = () =>
  shade(116, 42) +
  rect(22, 26, 84, 74, 4, '#FFF9EE') +
  rect(29, 33, 70, 60, 3, lin(['#CFE3F6', '#F7D7DC'])) +
  path('M29 78Q46 58 62 74Q76 60 99 82V93H29Z', '#8FCFAF') +
  circle(82, 48, 7, '#FFE9A8') +
  each(
    [
      [16, 20, 1, 1],
      [112, 20, -1, 1],
      [16, 106, 1, -1],
      [112, 106, -1, -1],
    ] as const,
    ([x, y, sx, sy]) =>
      at(
        x,
        y,
        path('M0 0H38L0 38Z', lin([C.gold[200], C.gold[500]], 'd'), { stroke: C.gold[700], 'stroke-width': 1.2 }) +
          line('M7 7H22M7 7V22', C.white, 2, { opacity: 0.8 }),
        [sx, sy],
      ),
  ) +
  sparkle(104, 30, 9, C.white);

/** It stopped one afternoon. */
export const pocketWatch = () =>
  shade(118, 34) +
  line('M64 30Q40 6 24 26T30 62', C.gold[500], 4.4) +
  line('M64 30Q40 6 24 26T30 62', C.gold[200], 1.6) +
  rect(56, 22, 16, 14, 4, lin([C.gold[300], C.gold[700]])) +
  circle(64, 74, 42, lin([C.gold[200], C.gold[500], C.gold[700]], 'd')) +
  circle(64, 74, 33, lin(['#FFFDF6', '#F6E7CE'])) +
  range(12, i => group(rect(63, 46, 2, i % 3 ? 5 : 8, 1, C.plum[700]), { transform: `rotate(${i * 30} 64 74)` })) +
  line('M64 74L76 62M64 74L62 52', C.plum[900], 3.2) +
  circle(64, 74, 3.6, C.blush[500]) +
  path('M38 62Q46 46 62 44Q50 52 46 66Z', C.white, { opacity: 0.7 });
