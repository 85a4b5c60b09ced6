/**
 * Landmarks of the heroine on the straight form: 720 x 1280, symmetrical about x 361, soles at y 1206.
 * R is her right, which is left in the picture. Garments ask here where her body is and never guess.
 */
import { along, band, mix, type Point, type Points, type Profile, points, reversed } from './line.ts';

export type Side = 'R' | 'L';
export const SIDES: readonly Side[] = ['R', 'L'];
/** Outwards from her middle: to the left of the picture on her right side. */
export const outward = (side: Side, distance: number) => (side === 'R' ? -distance : distance);

export const JOINT = {
  neck: [361, 298],
  waist: [362, 500],
  hip: [364, 622],
  shoulderR: [297, 335],
  shoulderL: [425, 335],
  elbowR: [243, 462],
  elbowL: [453, 470],
  wristR: [283, 553],
  wristL: [462, 600],
  kneeR: [322, 905],
  kneeL: [390, 905],
  ankleR: [315, 1126],
  ankleL: [386, 1126],
} as const satisfies Record<string, Point>;

/** The body's edge by height: y,x. Capitals are outer edges, small letters the inner edges of the legs. */
const EDGE = {
  R: points(
    '312,288 345,294 372,300 400,300 430,306 460,313 500,318 530,313 560,302 596,290 630,285 680,285 760,289 850,298 905,303 935,302 985,296 1050,298 1126,305 1200,305',
  ),
  L: points(
    '312,434 345,428 372,421 400,421 430,416 460,410 500,405 530,411 560,423 596,436 630,442 680,441 760,434 850,419 905,411 935,411 985,414 1050,407 1126,396 1200,396',
  ),
  r: points('668,362 700,361 760,359 850,350 905,345 935,344 985,345 1050,336 1126,326'),
  l: points('668,362 700,363 760,364 850,367 905,369 935,368 985,365 1050,370 1126,376'),
};
export type Edge = keyof typeof EDGE;
export const innerEdge = (side: Side): Edge => (side === 'R' ? 'r' : 'l');

/** Hugs the body at height y, with room to spare. */
export function edge(which: Edge, y: number, ease = 0): number {
  const table = EDGE[which];
  let i = 0;
  while (i < table.length - 2 && table[i + 1]![0] < y) i++;
  const [a, b] = [table[i]!, table[i + 1]!];
  const t = Math.max(0, Math.min(1, (y - a[0]) / (b[0] - a[0])));
  return mix(a[1], b[1], t * t * (3 - 2 * t) * 0.4 + t * 0.6) + (which === 'R' || which === 'l' ? -ease : ease);
}

/** Falls straight from the widest point above: how cloth hangs. */
export function hang(side: Side, y: number, from = 400): number {
  let x = edge(side, from);
  for (let at = from; at <= y; at += 12) x = side === 'R' ? Math.min(x, edge(side, at)) : Math.max(x, edge(side, at));
  return x;
}

export const middle = (y: number) => (edge('R', y) + edge('L', y)) / 2;

/** The edge from y0 to y1 as points; ease may change on the way. */
export function edgeLine(which: Edge, y0: number, y1: number, ease: Profile = 0, step = 34): Point[] {
  const n = Math.max(1, Math.round(Math.abs(y1 - y0) / step));
  return Array.from({ length: n + 1 }, (_, i) => {
    const y = mix(y0, y1, i / n);
    return [edge(which, y, along(ease, i / n)), y];
  });
}

// ---- arms: upper arm and forearm are two bands; sleeves use the same lines with more width ----

export interface Arm {
  upper: Points;
  fore: Points;
}
const WORN: Record<Side, Arm> = {
  R: {
    upper: [JOINT.shoulderR, [283, 376], [260, 420], JOINT.elbowR],
    fore: [JOINT.elbowR, [245, 494], [262, 526], JOINT.wristR],
  },
  L: {
    upper: [JOINT.shoulderL, [436, 378], [447, 426], JOINT.elbowL],
    fore: [JOINT.elbowL, [459, 514], [463, 558], JOINT.wristL],
  },
};
const mirrored = (line: Points): Point[] => line.map(([x, y]) => [722 - x, y]);
const LAID: Record<Side, Arm> = {
  R: { upper: mirrored(WORN.L.upper), fore: mirrored(WORN.L.fore) },
  L: WORN.L,
};

let laid = false;
/** For an icon a garment lies on a table, both arms down, and of a pair of small things one is enough. */
export function laidOut<T>(draw: () => T): T {
  const before = laid;
  laid = true;
  try {
    return draw();
  } finally {
    laid = before;
  }
}
export const isLaidOut = () => laid;
export const arm = (side: Side) => (laid ? LAID : WORN)[side];

export const UPPER_WIDTH = [32, 31, 27, 24];
export const FORE_WIDTH = [24, 25, 20, 14];
export const wider = (widths: readonly number[], ease: number) => widths.map(w => w + 2 * ease);
export const upperArm = (side: Side, ease = 0, to = 1) =>
  band(arm(side).upper, wider(UPPER_WIDTH, ease), { round: true, to });
export const foreArm = (side: Side, ease = 0, to = 1) =>
  band(arm(side).fore, wider(FORE_WIDTH, ease), { round: true, to });

/** The outline of a leg between two heights: down the outer edge, up the inner one. */
export const around = (outer: Points, bottom: Points, inner: Points): Point[] => [
  ...outer,
  ...bottom,
  ...reversed(inner),
];
