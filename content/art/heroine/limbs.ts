/**
 * Her skin, cut at the joints. Each piece has round ends that lie under its neighbour, and a line only along its
 * sides, so that no seam shows when a joint turns.
 */
import { type Shades, SKIN } from './colour.ts';
import {
  arm,
  around,
  type Edge,
  edge,
  edgeLine,
  FORE_WIDTH,
  foreArm,
  innerEdge,
  JOINT,
  type Side,
  UPPER_WIDTH,
  upperArm,
} from './form.ts';
import { band, bandSides, type Line, mix, type Point, type Points, reversed, shifted, smooth } from './line.ts';
import { fill, group, oval, soft, stroke, within } from './paint.ts';

const sideLine = (points: Line) => smooth(points, false);
const piece = (path: string, sides: readonly Points[], inside: string) =>
  sides.map(s => stroke(sideLine(s), SKIN.line, 1.2, 0.62)).join('') + fill(path, SKIN.base) + within(path, inside);
const shade = (path: string, opacity = 0.8, blur = 3) => soft(path, SKIN.shade, opacity, blur);

/** Light comes from the upper left: her left side and the inner edges lie in soft shadow, from the neck to the ankles. */
const bodyShade = () =>
  [
    shade(smooth('336,236 386,236 384,280 364,296 344,284'), 0.95, 2),
    shade(band('428,380 414,450 405,505 424,566 442,640', [10, 16, 14, 18, 20]), 0.7),
    shade(band('444,640 436,760 420,860 412,910 416,985 398,1126', [26, 24, 16, 12, 18, 9])),
    shade(band('362,660 357,760 346,870 344,930 344,990 326,1126', [20, 22, 14, 12, 16, 8])),
    shade(smooth('308,892 322,886 340,894 336,916 318,918'), 0.4, 5),
    shade(smooth('374,892 390,886 406,894 402,916 384,918'), 0.4, 5),
    stroke('M320 307C336 304 347 307 354 314', SKIN.dark, 1.5, 0.45),
    stroke('M402 307C386 304 376 307 368 314', SKIN.dark, 1.5, 0.45),
  ].join('');

export function torso(): string {
  const right: Points = [[346, 272], [342, 290], [318, 305], [296, 313], [284, 330], ...edgeLine('R', 372, 612)];
  const left: Points = [[376, 272], [380, 290], [404, 305], [426, 313], [438, 330], ...edgeLine('L', 372, 612)];
  const path = smooth([[347, 236, 1], ...right, [318, 676], [362, 692], [406, 676], ...reversed(left), [375, 236, 1]]);
  return piece(path, [right, left], bodyShade());
}

export function thigh(side: Side): string {
  const [outer, inner]: Edge[] = [side, innerEdge(side)];
  const out = edgeLine(outer!, 612, 912, 0, 40);
  const into = edgeLine(inner!, 690, 912, 0, 40);
  const knee: Point = [(edge(outer!, 905) + edge(inner!, 905)) / 2, 930];
  return piece(
    smooth([[mix(out[0]![0], 362, 0.3), 590], ...around(out, [knee], into), [362, 650]]),
    [out, into],
    bodyShade(),
  );
}

export function calf(side: Side): string {
  const [outer, inner]: Edge[] = [side, innerEdge(side)];
  const out = edgeLine(outer!, 896, 1133, 0, 32);
  const into = edgeLine(inner!, 896, 1133, 0, 32);
  const half = (y: number) => (edge(outer!, y) + edge(inner!, y)) / 2;
  return piece(
    smooth([[half(905), 878], ...around(out, [[half(1126), 1146]], into)]),
    [out.slice(1), into.slice(1)],
    bodyShade(),
  );
}
const FOOT = () => smooth('-10.8,-10 0,-22 10.8,-10 11.4,12 13,36 13,54 7,70 -4,77 -15,71 -18.5,52 -14.5,30 -11.6,10');
/** Feet and shoes have a frame of their own: 0,0 is the ankle, +x the inner side, the sole lies at y 80. */
export const atAnkle = (side: Side, markup: string) =>
  group(
    side === 'R' ? `translate(${JOINT.ankleR.join(' ')})` : `translate(${JOINT.ankleL.join(' ')}) scale(-1 1)`,
    markup,
  );
export const foot = (side: Side) =>
  atAnkle(
    side,
    // The ankle's round top has no line: it lies on the calf.
    stroke(
      sideLine('-11.4,2 -11.6,10 -14.5,30 -18.5,52 -15,71 -4,77 7,70 13,54 13,36 11.4,12 11,2'),
      SKIN.line,
      1.2,
      0.75,
    ) +
      fill(FOOT(), SKIN.base) +
      shade(smooth('6,-2 12,20 13,50 7,70 6,40'), 0.6, 2),
  );

const armShade = (side: Side) => {
  const { upper, fore } = arm(side);
  const dim = (line: Points, widths: readonly number[], opacity = 0.7) =>
    soft(band(line, widths), SKIN.shade, opacity, 2.5);
  if (side === 'L') return dim(shifted(upper, 8), [8, 11, 10, 8]) + dim(shifted(fore, 8), [9, 10, 8, 5]);
  const inner = fore.map(([x, y], i): Point => [x - 7 + i, y + 4 + i]);
  return dim(shifted(upper, 11, 6), [6, 10, 10, 8]) + dim(inner, [5, 8, 7, 5], 0.55);
};
/** The line of the shoulder runs outside only: none crosses the chest. */
export function armSides(line: Points, widths: readonly number[], side: Side, innerFrom: number, to = 1): Points[] {
  const all = bandSides(line, widths, { n: 16, to });
  const inner = bandSides(line, widths, { n: 12, from: innerFrom, to });
  return side === 'R' ? [[all.start, ...all.left], inner.right] : [[all.start, ...all.right], inner.left];
}
export const upper = (side: Side) =>
  piece(upperArm(side), armSides(arm(side).upper, UPPER_WIDTH, side, 0.34), armShade(side));
export const fore = (side: Side) => {
  const { left, right } = bandSides(arm(side).fore, FORE_WIDTH, { from: 0.04 });
  return piece(foreArm(side), [left, right], armShade(side));
};

// ---- hands, drawn in their own small frame: wrist at 0,0, fingers towards +y ----

const finger = (line: Line, width: number) =>
  band(line, [width, width * 1.04, width * 0.94, width * 0.68], { round: true, n: 8 });
interface Hand {
  back: string[];
  palm?: string;
  top?: string;
}
const HAND: Record<'rest' | 'palm' | 'fist', () => Hand> = {
  /** Relaxed, seen from the back, fingers close together and softly bent. */
  rest: () => ({
    back: [
      finger('8.4,18 10.4,32 9.6,42 6.6,48', 5.6),
      finger('4.4,20 5.6,38 5,50 1.6,57', 6.2),
      finger('-0.4,20 -0.4,40 -1.2,53 -4.6,60', 6.4),
      finger('-5,20 -6.4,36 -7.4,48 -10,54', 6.2),
    ],
    palm: smooth('-6.5,-6 -8.6,8 -9,20 -6,29 2,30 9,27 11.4,18 9,6 6.5,-6'),
    top: finger('-4,6 -10,15 -12.5,24 -12,33', 5.8),
  }),
  /** Closed round a handle: first the palm, then the thing held, then the fingers. */
  palm: () => ({ back: [], palm: smooth('-7,-6 -10,8 -9,21 -5,34 4,38 11,31 12,17 9,4 7,-6') }),
  fist: () => ({
    back: [
      ...[0, 1, 2, 3].map(i =>
        finger(
          [
            [11 - i * 0.7, 10 + i * 6.8],
            [3, 8.5 + i * 7],
            [-6, 10 + i * 6.8],
            [-7 + i * 0.8, 14 + i * 6.4],
          ],
          7.6 - i * 0.4,
        ),
      ),
      finger('-8,4 -12,9 -8,15 1,17', 7),
    ],
  }),
};
export type HandShape = keyof typeof HAND;
const HAND_PLACE: Record<'rest' | 'grip', Record<Side, string>> = {
  rest: {
    R: `translate(${JOINT.wristR.join(' ')}) rotate(-64) scale(-1 1)`,
    L: `translate(${JOINT.wristL.join(' ')}) rotate(2)`,
  },
  grip: {
    R: `translate(${JOINT.wristR.join(' ')}) rotate(-12) scale(-1 1)`,
    L: `translate(${JOINT.wristL.join(' ')}) rotate(2)`,
  },
};

export function handMarks(shape: HandShape, c: Shades): string {
  const { back, palm, top } = HAND[shape]();
  const rim = [...back, palm, top].map(d => (d ? stroke(d, c.line, 1.3, 0.6) : '')).join('');
  const fingers = back.map(d => stroke(d, c.line, 0.9, 0.45) + fill(d, c.base)).join('');
  const hollow = smooth('4,-4 8,6 11,18 8,28 5,20 4,8');
  return (
    rim +
    fingers +
    (palm ? fill(palm, c.base) + soft(hollow, c.shade, 0.6, 1) : '') +
    (top ? stroke(top, c.line, 1, 0.5) + fill(top, c.base) : '') +
    (shape === 'fist' ? '' : oval(0, -4, 6.3, 6, c.base))
  );
}
export const hand = (side: Side, shape: HandShape = 'rest', c: Shades = SKIN) =>
  group(HAND_PLACE[shape === 'rest' ? 'rest' : 'grip'][side], handMarks(shape, c));
