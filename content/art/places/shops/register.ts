/*
 * Builds the pieces of a scoring scene as SVG markup strings: a sunburst, a stepped stand, a till
 * with its counter drums, and the closing verdict with rays or a rain cloud. Each piece is drawn
 * in its own coordinates or round a point passed in, and nothing is kept between calls. The till
 * leaves a dark window where separately drawn drums can go, with a shade to lay over their digits.
 * Order within each string matters, because later shapes cover earlier ones.
 */
import { heart } from '../../kit/marks.ts';
import { BRASS, C, circle, glow, group, lin, mix, oval, path, random, range, rect, ring, text } from '../../kit/svg.ts';

/** Where a shop is judged: rays of evening light behind it, and the till whose drums count the score. */

/** Sunburst with its centre at (x, y). */
export function evening(w: number, h: number, x: number, y: number): string {
  const next = random(5);
  return (
    rect(0, 0, w, h, 0, lin(['#F79C9A', ['#FBB9A2', 0.34], ['#FFD9B4', 0.62], '#F6B3A6'])) +
    range(18, i =>
      group(
        path(
          'M0 0L-70-1300H70Z',
          lin([
            [C.white, 0, 0.05],
            [C.white, 0.55, 0.28],
            [C.white, 1, 0.5],
          ]),
        ),
        { transform: `translate(${x} ${y}) rotate(${i * 20})` },
      ),
    ) +
    glow(x, y, 460, '#FFF3CF', 1) +
    range(46, i => {
      // Distance starts at 220, which keeps the scraps off the centre, and is narrowed to 0.72
      // across: they fall between 158 and 533 sideways but between 220 and 740 up or down.
      const a = next() * 6.28;
      const d = 220 + next() * 520;
      const [cx, cy] = [x + Math.cos(a) * d * 0.72, y + Math.sin(a) * d];
      const tone = [C.white, C.gold[200], C.blush[400], C.mint[300], C.lilac[300]][i % 5]!;
      // Every third scrap is a dot, the others are turned slips. Both branches take exactly one
      // more number, so changing the shape of one scrap leaves the places of all later ones as
      // they were.
      return i % 3
        ? group(rect(-5, -9, 10, 18, 3, tone, { opacity: 0.85 }), {
            transform: `translate(${cx} ${cy}) rotate(${next() * 180})`,
          })
        : circle(cx, cy, 4 + next() * 5, tone, { opacity: 0.85 });
    })
  );
}

/** The round dais on which the shop stands, top at (x, y). */
export const dais = (x: number, y: number, rx = 250) =>
  oval(x, y + 60, rx * 1.14, rx * 0.2, C.blush[700], { opacity: 0.2 }) +
  [0, 1]
    .map(i => {
      // The wide lower step comes first, then the upper one stands on it. With rx 250 they are 280
      // and 250 in radius, their tops at y + 34 and y + 4. The foot of the upper step reaches y +
      // 70 in front, which leaves a rim of about 9 on the lower.
      const r = rx * (1.12 - i * 0.12);
      const t = y + 34 - i * 30;
      return (
        path(
          `M${x - r} ${t}V${t + 26}A${r} ${r * 0.16} 0 0 0 ${x + r} ${t + 26}V${t}Z`,
          lin([C.white, [C.blush[200], 0.5], C.blush[400]], 'h'),
        ) +
        oval(x, t, r, r * 0.16, lin(['#FFF6EC', C.blush[100]])) +
        oval(x, t, r - 6, r * 0.16 - 2.5, 'none', { stroke: C.gold[400], 'stroke-width': 2 }) +
        (i
          ? ''
          : range(17, k => {
              // Seventeen bulbs from 0.04 to 0.96 of a half turn, on the front of the lower step
              // only; the ninth sits at 0.5, in the middle.
              const a = Math.PI * (0.04 + k * 0.0575);
              return (
                glow(x + Math.cos(a) * r, t + 15 + Math.sin(a) * r * 0.16, 14, '#FFF1B4', 1) +
                circle(x + Math.cos(a) * r, t + 15 + Math.sin(a) * r * 0.16, 5, '#FFFBEA')
              );
            }))
      );
    })
    .join('');

/**
 * These sizes do not scale the till, whose outlines are written out in numbers. Only the heart and
 * the shadow at the foot are placed by them.
 */
export const TILL = { w: 640, h: 470 } as const;
/** The window for the digits within the till. */
const DRUMS = { x: 100, y: 62, w: 440, h: 132 } as const;

/** A point on the edge of a rounded box, t from 0 to 1. */
function along(x: number, y: number, w: number, h: number, r: number, t: number): readonly [number, number] {
  // Straight parts of the top and of the sides, and the length of a quarter arc. The radius may be
  // at most half the shorter side, or a straight part turns negative.
  const [a, b, c] = [w - 2 * r, h - 2 * r, (Math.PI * r) / 2];
  const corners = [
    [x + w - r, y + r, -90],
    [x + w - r, y + h - r, 0],
    [x + r, y + h - r, 90],
    [x + r, y + r, 180],
  ] as const;
  const starts = [
    [x + r, y, 1, 0],
    [x + w, y + r, 0, 1],
    [x + w - r, y + h, -1, 0],
    [x, y + h - r, 0, -1],
  ] as const;
  // Walks clockwise from the left end of the top edge, using up the distance on side, corner,
  // side, corner. For the till's frame (476 x 172, radius 40) the way round is about 1227; t 0.5
  // uses up 396, 63 and 92, and the last 63 end the second corner at the right end of the lower
  // edge. Measuring by length keeps bulbs evenly spaced on straights and bends alike.
  let d = t * 2 * (a + b + 2 * c);
  for (let i = 0; i < 4; i++) {
    const side = i % 2 ? b : a;
    if (d <= side) return [starts[i]![0] + starts[i]![2] * d, starts[i]![1] + starts[i]![3] * d];
    d -= side;
    if (d <= c) {
      const angle = ((corners[i]![2] + (d / c) * 90) * Math.PI) / 180;
      return [corners[i]![0] + Math.cos(angle) * r, corners[i]![1] + Math.sin(angle) * r];
    }
    d -= c;
  }
  // Reached when rounding leaves a crumb of distance at t 1, or when t is larger; the way closes
  // at its start.
  return [x + r, y];
}
/** A flag over the place of the bar that must be reached, 150 x 74. */
export const goal = () =>
  path('M10 4H140Q148 4 148 12V32Q148 40 140 40H10Q2 40 2 32V12Q2 4 10 4Z', lin([C.blush[600], C.blush[700]])) +
  path('M66 40H84L75 52Z', C.blush[700]) +
  rect(73, 50, 4, 24, 2, C.blush[700]);

/** An old till with bulbs around its window; drums, words and the bar come from the game. */
export function till(): string {
  const { w, h } = TILL;
  const m = w / 2;
  const body = 'M70 214H570Q592 214 598 236L622 398Q626 424 604 424H36Q14 424 18 398L42 236Q48 214 70 214Z';
  const top = 'M66 226V96Q66 22 150 22H490Q574 22 574 96V226Z';
  const key = (x: number, y: number, tone: readonly [string, string]) =>
    oval(x, y + 9, 21, 15, C.blush[700], { opacity: 0.45 }) +
    rect(x - 3, y, 6, 10, 0, C.gold[500]) +
    oval(x, y, 20, 14, C.gold[400]) +
    oval(x, y - 1.5, 17, 11.5, lin(tone)) +
    oval(x - 5, y - 5, 7, 3.4, C.white, { opacity: 0.7 });
  const tones = [
    [C.white, C.cream[200]],
    [C.mint[200], C.mint[400]],
    [C.gold[100], C.gold[300]],
    [C.lilac[100], C.lilac[300]],
  ] as const;
  // The crank goes first so that the body hides the inner end of its axle. The body follows the
  // bulbs and begins at 214, the line on which the lowest row is centred, so those bulbs sink
  // halfway behind it.
  return (
    oval(m, h - 18, 310, 16, C.plum[900], { opacity: 0.25 }) +
    // crank
    path('M590 292H630V310H590Z', BRASS) +
    rect(616, 226, 14, 84, 7, lin([C.gold[200], C.gold[500]], 'h')) +
    circle(623, 222, 17, lin([C.blush[300], C.blush[600]])) +
    circle(618, 216, 5, C.white, { opacity: 0.7 }) +
    // crown
    path(top, lin([C.blush[300], C.blush[500]])) +
    path('M66 226V96Q66 22 150 22H190Q104 30 96 110V226Z', C.white, { opacity: 0.3 }) +
    path('M206 30Q240-2 276 8L300-18L320 4L340-18L364 8Q400-2 434 30Z', BRASS) +
    heart(m, 14, 1.7, lin([C.blush[300], C.blush[600]])) +
    ring(82, 42, 476, 172, 40, C.gold[400], 5) +
    rect(88, 48, 464, 160, 34, C.blush[700]) +
    range(38, i => {
      // bulbs along the frame of the window
      const [bx, by] = along(82, 42, 476, 172, 40, i / 38);
      // Odd bulbs are lit. The count has to stay even: bulb 37 is lit and its neighbour 0 is not,
      // whereas an odd count would put two dark ones side by side where the ring closes.
      const lit = i % 2;
      return (lit ? glow(bx, by, 17, '#FFF2B0', 0.95) : '') + circle(bx, by, 6, lit ? '#FFFCEB' : '#FFDF9C');
    }) +
    rect(DRUMS.x - 6, DRUMS.y - 6, DRUMS.w + 12, DRUMS.h + 12, 26, mix(C.plum[900], C.blush[700], 0.25)) +
    // keyboard
    path(body, lin([C.blush[400], [C.blush[500], 0.5], C.blush[600]])) +
    path('M70 214H570Q584 214 590 226H50Q56 214 70 214Z', C.white, { opacity: 0.4 }) +
    path('M84 232H556L572 322H68Z', lin([C.blush[600], C.blush[700]]), { opacity: 0.55 }) +
    range(9, i => key(118 + i * 50.5, 256, tones[i % 4]!)) +
    range(9, i => key(112 + i * 52, 296, tones[(i + 2) % 4]!)) +
    // drawer
    rect(40, 336, 560, 78, 16, lin([C.blush[300], C.blush[400]])) +
    ring(47, 343, 546, 64, 11, C.white, 1.6, { opacity: 0.7 }) +
    rect(18, 420, 604, 22, 10, lin([C.gold[300], C.gold[500]])) +
    rect(18, 420, 604, 6, 3, C.white, { opacity: 0.5 })
  );
}
/** One drum of the counter, 80 x 120; its digit comes from the game. */
export const drum = () =>
  rect(0, 0, 80, 120, 14, lin(['#D9BFB4', ['#FFF8EE', 0.2], [C.white, 0.5], ['#FFF3E6', 0.8], '#CDB0A6'])) +
  rect(0, 59, 80, 2, 0, C.plum[300], { opacity: 0.5 });
/** Over the digits: the drum turns away above and below. */
export const drumShade = () =>
  rect(
    0,
    0,
    80,
    120,
    14,
    lin([
      ['#8A5A5A', 0, 0.55],
      ['#8A5A5A', 0.24, 0],
      ['#8A5A5A', 0.76, 0],
      ['#8A5A5A', 1, 0.55],
    ]),
  );

/** What the public says in the end, 460 x 130. */
export function verdict(isPassed: boolean): string {
  const tone = isPassed ? C.blush[600] : C.plum[500];
  // At size 56 with 6 between, a character takes about 62, so these four or five need 248 or 310
  // of the 424 inside the ring. Seven would no longer fit.
  const words = isPassed ? '好评如潮' : '还差一点点';
  return (
    rect(10, 16, 440, 100, 50, C.white, { opacity: 0.92 }) +
    ring(18, 24, 424, 84, 42, tone, 3) +
    text(230, 66, words, 'title', tone, { anchor: 'middle', size: 56, space: 6, family: 'display' })
  );
}

/** Rays behind the verdict, 560 across. */
export const halo = (tone: string) =>
  glow(280, 280, 270, tone, 1) +
  range(16, i =>
    group(
      path(
        'M0 0L-44-270H44Z',
        lin([
          [C.white, 0, 0],
          [C.white, 0.5, 0.4],
          [C.white, 1, 0.5],
        ]),
      ),
      {
        transform: `translate(280 280) rotate(${i * 22.5})`,
      },
    ),
  );

/** It rains on a shop that nobody praises, 160 x 140. */
export const rainCloud = () =>
  range(3, i => path(`M${48 + i * 32} 104q-8 16 0 22q8-6 0-22z`, C.sky[500])) +
  path('M40 96a28 28 0 0 1 0-56a40 40 0 0 1 74-8a32 32 0 0 1 6 64z', lin([C.white, C.lilac[300]]));
