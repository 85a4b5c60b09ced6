export type Point = readonly [x: number, y: number, corner?: number];
export type Points = readonly Point[];
/** Points in short: "302,370! 322,354", where ! marks a corner. */
export type Line = string | Points;

export const points = (line: Line): Points =>
  typeof line === 'string'
    ? line.split(' ').map((point): Point => {
        const [x, y] = point.split(',').map(Number.parseFloat);
        if (!Number.isFinite(x! + y!)) throw new Error(`"${point}" is no point, in "${line}"`);
        return [x!, y!, point.endsWith('!') ? 1 : 0];
      })
    : line;

export const mix = (a: number, b: number, t: number) => a + (b - a) * t;
export const round = (n: number) => Math.round(n * 10) / 10;
/** The same as text. Pictures are made of millions of numbers, and whole ones are written ten times as fast. */
export function text(n: number): string {
  const tenths = Math.round(Math.abs(n) * 10);
  const whole = Math.trunc(tenths / 10);
  const rest = tenths - whole * 10;
  return (n < 0 && tenths ? '-' : '') + whole + (rest ? `.${rest}` : '');
}
export const reversed = (line: Line): Point[] => [...points(line)].reverse();
export const shifted = (line: Line, dx: number, dy = 0): Point[] => points(line).map(([x, y]) => [x + dx, y + dy]);
/** Made-up but steady numbers from 0 to 1: a drawing comes out the same each time. */
export const scatter = (i: number) => {
  const x = Math.sin(i * 127.1 + 3.7) * 43758.5453;
  return x - Math.floor(x);
};

const REACH = 0.36;

/** The path of a smooth line through the points. */
export function smooth(line: Line, closed = true): string {
  const list = points(line);
  const n = list.length;
  // How the line runs through each point; nothing at a corner, where it only heads for the next one.
  const headings = list.map((p, i): readonly [number, number] | undefined => {
    const a = closed ? list[(i + n - 1) % n] : list[i - 1];
    const b = closed ? list[(i + 1) % n] : list[i + 1];
    if (!a || !b || p[2]) return undefined;
    const [ux, uy, vx, vy] = [p[0] - a[0], p[1] - a[1], b[0] - p[0], b[1] - p[1]];
    const [lu, lv] = [Math.hypot(ux, uy) || 1, Math.hypot(vx, vy) || 1];
    const [x, y] = [(ux / lu) * lv + (vx / lv) * lu, (uy / lu) * lv + (vy / lv) * lu];
    const length = Math.hypot(x, y) || 1;
    return [x / length, y / length];
  });
  let path = `M${text(list[0]![0])} ${text(list[0]![1])}`;
  for (let i = 0; i < (closed ? n : n - 1); i++) {
    const k = (i + 1) % n;
    const [a, b] = [list[i]!, list[k]!];
    const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
    const reach = Math.hypot(dx, dy) * REACH;
    const [from, to] = [headings[i], headings[k]];
    const [x1, y1] = from ? [from[0] * reach, from[1] * reach] : [dx * REACH, dy * REACH];
    const [x2, y2] = to ? [to[0] * reach, to[1] * reach] : [dx * REACH, dy * REACH];
    path += `C${text(a[0] + x1)} ${text(a[1] + y1)} ${text(b[0] - x2)} ${text(b[1] - y2)} ${text(b[0])} ${text(b[1])}`;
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

/** A stretch of a line from t0 to t1, as n points. */
export function stretch(line: Line, t0: number, t1: number, n = 4): Point[] {
  const list = points(line);
  const [xs, ys] = [list.map(p => p[0]), list.map(p => p[1])];
  return Array.from({ length: n }, (_, i) => {
    const t = mix(t0, t1, i / (n - 1));
    return [along(xs, t), along(ys, t)];
  });
}

export interface BandOptions {
  /** Pieces that the band is drawn with. */
  n?: number;
  round?: boolean | 'start' | 'end';
  from?: number;
  to?: number;
}

/** The two sides of a band along a line: limbs, sleeves, fingers, locks, folds, straps. */
export function bandSides(line: Line, width: Profile, { n = 12, from = 0, to = 1 }: BandOptions = {}) {
  const list = points(line);
  const [xs, ys] = [list.map(p => p[0]), list.map(p => p[1])];
  const left: Point[] = [];
  const right: Point[] = [];
  const ends: { start?: Point; end?: Point } = {};
  for (let i = 0; i <= n; i++) {
    const t = mix(from, to, i / n);
    const [x, y] = [along(xs, t), along(ys, t)];
    const [vx, vy] = [along(xs, t + 0.004) - along(xs, t - 0.004), along(ys, t + 0.004) - along(ys, t - 0.004)];
    const length = Math.hypot(vx, vy) || 1;
    const [dx, dy] = [vx / length, vy / length];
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
