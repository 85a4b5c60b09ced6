import { SingtonClass } from '../SingtonClass.ts';
import { ArrayUtils } from '../utils/ArrayUtils.ts';

declare module '#core/App' {
  interface Services {
    RandomUtils: RandomUtils;
  }
}

export class RandomUtils extends SingtonClass {
  /** A whole number from `min` to `max`, both included. */
  limitInteger(min: number, max: number): number {
    return min + Math.floor(Math.random() * (max - min + 1));
  }

  limit(min: number, max: number): number {
    return min + Math.random() * (max - min);
  }

  randomArray<T>(list: readonly T[]): T {
    return list[this.limitInteger(0, list.length - 1)]!;
  }

  /** That many different elements, or as many as there are, in random order. */
  randomArrays<T>(list: readonly T[], count = 1): T[] {
    return ArrayUtils.getInstance()
      .shuffle([...list])
      .slice(0, count);
  }
}
