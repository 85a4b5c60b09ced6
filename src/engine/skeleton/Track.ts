import type { KeyFrame } from './format.ts';

/** How one number of an animation runs through its key values. */
export class Track {
  private readonly starts: number[] = [];
  private readonly values: number[] = [];
  private readonly ways: (Way | null)[] = [];

  /** Gives null for a number that stays at `rest` all the time: nothing has to be done for it. */
  static from<F extends KeyFrame>(keys: readonly F[] | undefined, value: (key: F) => number | undefined, rest: number) {
    if (!keys?.some(key => (value(key) ?? rest) !== rest)) return null;
    const track = new Track();
    let start = 0;
    for (const key of keys) {
      track.starts.push(start);
      track.values.push(value(key) ?? rest);
      track.ways.push(wayOf(key));
      start += key.duration ?? 1;
    }
    return track;
  }

  /** The value at a time in frames; the last key's holds to the end. */
  at(frame: number): number {
    const { starts, values } = this;
    let i = starts.length - 1;
    while (i > 0 && starts[i]! > frame) i--;
    const way = this.ways[i];
    if (!way || i === starts.length - 1) return values[i]!;
    const t = (frame - starts[i]!) / (starts[i + 1]! - starts[i]!);
    return values[i]! + (values[i + 1]! - values[i]!) * way(t);
  }
}

type Way = (t: number) => number;

const linear: Way = t => t;

function wayOf({ tweenEasing, curve }: KeyFrame): Way | null {
  if (curve) return bezier(curve);
  return typeof tweenEasing === 'number' ? linear : null;
}

const SAMPLES = 24;

/** A curve from (0, 0) to (1, 1) gives its point by a parameter, not by x: it is measured once and read off. */
function bezier([x1 = 0, y1 = 0, x2 = 1, y2 = 1]: number[]): Way {
  const point = (u: number, a: number, b: number) => 3 * (1 - u) * u * ((1 - u) * a + u * b) + u * u * u;
  const ys = Array.from({ length: SAMPLES + 1 }, (_, i) => {
    let low = 0;
    let high = 1;
    for (let round = 0; round < 20; round++) {
      const u = (low + high) / 2;
      if (point(u, x1, x2) < i / SAMPLES) low = u;
      else high = u;
    }
    return i === 0 ? 0 : i === SAMPLES ? 1 : point(high, y1, y2);
  });
  return t => {
    const i = Math.min(Math.floor(t * SAMPLES), SAMPLES - 1);
    return ys[i]! + (ys[i + 1]! - ys[i]!) * (t * SAMPLES - i);
  };
}
