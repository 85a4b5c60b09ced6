/** Every shape is a smooth line through a few points, or a band of changing width along such a line. */

/** x, y, and 1 where the line turns a corner. */
export type Point = readonly [x: number, y: number, corner?: number];
export type Points = readonly Point[];
/** Points in short: "302,370! 322,354", where ! marks a corner. */
export type Line = string | Points;

export const points = (line: Line): Points =>
  typeof line === 'string'
    ? line.split(' ').map((point): Point => {
        const [x, y] = point.split(',').map(Number.parseFloat);
        return [x!, y!, point.endsWith('!') ? 1 : 0];
      })
    : line;

export const mix = (a: number, b: number, t: number) => a + (b - a) * t;
export const round = (n: number) => Math.round(n * 10) / 10;
export const reversed = (line: Line): Point[] => [...points(line)].reverse();
export const shifted = (line: Line, dx: number, dy = 0): Point[] => points(line).map(([x, y]) => [x + dx, y + dy]);
/** Made-up but steady numbers from 0 to 1: a drawing comes out the same each time. */
export const scatter = (i: number) => {
  const x = Math.sin(i * 127.1 + 3.7) * 43758.5453;
  return x - Math.floor(x);
};

const unit = (x: number, y: number): [number, number, number] => {
  const length = Math.hypot(x, y) || 1;
  return [x / length, y / length, length];
};

/** The path of a smooth line through the points. */
export function smooth(line: Line, closed = true): string {
  const list = points(line);
  const n = list.length;
  const at = (i: number) => (closed ? list[(i + n) % n] : list[i]);
  const heading = (i: number) => {
    const [a, p, b] = [at(i - 1), at(i), at(i + 1)];
    if (!a || !p || !b || p[2]) return undefined;
    const [ux, uy, lu] = unit(p[0] - a[0], p[1] - a[1]);
    const [vx, vy, lv] = unit(b[0] - p[0], b[1] - p[1]);
    return unit(ux * lv + vx * lu, uy * lv + vy * lu);
  };
  const first = list[0]!;
  let path = `M${round(first[0])} ${round(first[1])}`;
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const [a, b] = [at(i)!, at(i + 1)!];
    const reach = Math.hypot(b[0] - a[0], b[1] - a[1]) * 0.36;
    const straight = [(b[0] - a[0]) * 0.36, (b[1] - a[1]) * 0.36] as const;
    const [from, to] = [heading(i), heading(i + 1)];
    const c1 = from ? [a[0] + from[0] * reach, a[1] + from[1] * reach] : [a[0] + straight[0], a[1] + straight[1]];
    const c2 = to ? [b[0] - to[0] * reach, b[1] - to[1] * reach] : [b[0] - straight[0], b[1] - straight[1]];
    path += `C${[...c1, ...c2, b[0], b[1]].map(round).join(' ')}`;
  }
  return closed ? `${path}Z` : path;
}

/** One value for the whole length, or equally spaced values that a smooth curve runs through. */
export type Profile = number | readonly number[];

export function along(profile: Profile, t: number): number {
  if (typeof profile === 'number') return profile;
  const x = Math.max(0, Math.min(1, t)) * (profile.length - 1);
  const i = Math.min(profile.length - 2, Math.floor(x));
  const u = x - i;
  const [p1, p2] = [profile[i]!, profile[i + 1]!];
  const p0 = profile[i - 1] ?? p1;
  const p3 = profile[i + 2] ?? p2;
  const curve = (2 * p0 - 5 * p1 + 4 * p2 - p3) * u * u + (3 * p1 - p0 - 3 * p2 + p3) * u * u * u;
  return 0.5 * (2 * p1 + (p2 - p0) * u + curve);
}

/** The point at t, 0 to 1, of a smooth line. */
export function pointAt(line: Line, t: number): Point {
  const list = points(line);
  const [xs, ys] = [list.map(p => p[0]), list.map(p => p[1])];
  return [along(xs, t), along(ys, t)];
}

/** A stretch of a line from t0 to t1, as n points. */
export const stretch = (line: Line, t0: number, t1: number, n = 4): Point[] =>
  Array.from({ length: n }, (_, i) => pointAt(line, mix(t0, t1, i / (n - 1))));

export interface BandOptions {
  /** Pieces that the band is drawn with. */
  n?: number;
  round?: boolean | 'start' | 'end';
  from?: number;
  to?: number;
}

/** The two sides of a band along a line: limbs, sleeves, fingers, locks, folds, straps. */
export function bandSides(line: Line, width: Profile, { n = 12, from = 0, to = 1 }: BandOptions = {}) {
  const left: Point[] = [];
  const right: Point[] = [];
  const ends: { start?: Point; end?: Point } = {};
  for (let i = 0; i <= n; i++) {
    const t = mix(from, to, i / n);
    const [x, y] = pointAt(line, t);
    const [ax, ay] = pointAt(line, t - 0.004);
    const [bx, by] = pointAt(line, t + 0.004);
    const [dx, dy] = unit(bx - ax, by - ay);
    const half = Math.max(0.05, along(width, t) / 2);
    left.push([x - dy * half, y + dx * half]);
    right.push([x + dy * half, y - dx * half]);
    if (i === 0) ends.start = [x - dx * half * 0.9, y - dy * half * 0.9];
    if (i === n) ends.end = [x + dx * half * 0.9, y + dy * half * 0.9];
  }
  return { left, right, start: ends.start!, end: ends.end! };
}

export function band(line: Line, width: Profile, options: BandOptions = {}): string {
  const { left, right, start, end } = bandSides(line, width, options);
  const roundStart = options.round === true || options.round === 'start';
  const roundEnd = options.round === true || options.round === 'end';
  const corner = ([x, y]: Point): Point => [x, y, 1];
  if (!roundStart) {
    left[0] = corner(left[0]!);
    right[0] = corner(right[0]!);
  }
  if (!roundEnd) {
    left[left.length - 1] = corner(left[left.length - 1]!);
    right[right.length - 1] = corner(right[right.length - 1]!);
  }
  return smooth([...(roundStart ? [start] : []), ...left, ...(roundEnd ? [end] : []), ...reversed(right)]);
}

/** A band that is pointed at both ends. */
export const lock = (line: Line, width: number, n = 8) => band(line, [0, width * 0.8, width, width * 0.75, 0], { n });
