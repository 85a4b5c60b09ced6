/**
 * Her skin, cut at the joints. Each piece has round ends that lie under its neighbour, and a line only along its
 * sides, so that no seam shows when a joint turns.
 */
import { type Shades, SKIN } from './colour.ts';
import { arm, around, edge, edgeLine, foreArm, innerEdge, JOINT, outward, type Side, upperArm } from './form.ts';
import { band, type Line, mix, type Point, type Points, points, reversed, shifted, smooth, stretch } from './line.ts';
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

/** A joint's end closes inside its neighbour, from the corners of its sides, and covers none of that one's line. */
const corner = ([x, y]: Point): Point => [x, y, 1];
const closing = (side: Points) => [...side.slice(0, -1), corner(side.at(-1)!)];

export function thigh(side: Side): string {
  const inside = innerEdge(side);
  const out = edgeLine(side, 612, 922, 0, 40);
  const into = edgeLine(inside, 690, 922, 0, 40);
  const knee: Point = [(edge(side, 922) + edge(inside, 922)) / 2, 942];
  const outline = around(closing(out), [knee], closing(into));
  return piece(smooth([[mix(out[0]![0], 362, 0.3), 590], ...outline, [362, 650]]), [out, into], bodyShade());
}

export function calf(side: Side): string {
  const inside = innerEdge(side);
  const out = edgeLine(side, 900, 1133, 0, 32);
  const into = edgeLine(inside, 900, 1133, 0, 32);
  const half = (y: number) => (edge(side, y) + edge(inside, y)) / 2;
  const [top, ankle]: Point[] = [
    [half(900), 882],
    [half(1126), 1146],
  ];
  const ends = (line: Points) => [corner(line[0]!), ...closing(line).slice(1)];
  return piece(smooth([top!, ...around(ends(out), [ankle!], ends(into))]), [out, into], bodyShade());
}

/** Feet and shoes have a frame of their own: 0,0 is the ankle, +x the inner side, the sole lies at y 80. */
const atAnkle = (side: Side, markup: string) =>
  group(
    side === 'R' ? `translate(${JOINT.ankleR.join(' ')})` : `translate(${JOINT.ankleL.join(' ')}) scale(-1 1)`,
    markup,
  );
const FOOT = points('-10.6,-8! -11.6,10 -14.5,30 -18.5,52 -15,71 -4,77 7,70 13,54 13,36 11.4,12 10.6,-8!');
export const foot = (side: Side) =>
  atAnkle(
    side,
    stroke(sideLine(FOOT), SKIN.line, 1.2, 0.75) +
      fill(smooth([[0, -20], ...FOOT]), SKIN.base) +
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
/** The line of a shoulder shows on its outer side only, and all around farther down: none crosses the chest. */
export function outside(side: Side, line: Points, from: number, inset = 0): string {
  const middle = shifted(stretch(line, 0, from, 4), outward(side, inset));
  const [far, near] = side === 'R' ? [-200, 900] : [900, -200];
  const turn = middle.at(-1)![1];
  const corners = [[far, 0], [middle[0]![0], 0], ...middle, [near, turn], [near, 1300], [far, 1300]] as const;
  return `M${corners.map(([x, y]) => `${x} ${y}`).join('L')}Z`;
}
/**
 * An arm lies over the clothes, and so does its sleeve: both end at the seam of the shoulder, a distance from her
 * middle, or they would cover straps and bare skin.
 */
export function atArmhole(side: Side, distance: number, markup: string): string {
  const x = (d: number) => 361 + outward(side, d);
  return within(`M${x(distance)} 0V356L${x(14)} 404L${x(-400)} 430V1300H${x(600)}V0Z`, markup);
}

const rim = (path: string) => stroke(path, SKIN.line, 1.2, 0.62);
export function upper(side: Side): string {
  const line = arm(side).upper;
  const path = upperArm(side);
  const outline = within(outside(side, line, 0.34, 14), rim(path));
  return atArmhole(side, 53, outline + fill(path, SKIN.base) + within(path, armShade(side)));
}
/** The elbow is bent: both ends are round, and the forearm has no line where it lies on the upper arm. */
export function fore(side: Side): string {
  const path = foreArm(side);
  const beside = `M-200 -200H900V1400H-200Z${upperArm(side)}`;
  return within(beside, rim(path), 'clip-rule="evenodd"') + fill(path, SKIN.base) + within(path, armShade(side));
}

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
    (shape === 'fist' ? '' : oval(0, -5, 7, 5.6, c.base))
  );
}
export const hand = (side: Side, shape: HandShape = 'rest', c: Shades = SKIN) =>
  group(HAND_PLACE[shape === 'rest' ? 'rest' : 'grip'][side], handMarks(shape, c));
