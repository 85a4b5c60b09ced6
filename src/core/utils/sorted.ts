export type Compare<T> = (a: T, b: T) => number;

/** Where an item goes in a sorted list: behind every element that compares at most 0 with it. */
export function binSearch<T>(list: readonly T[] | null | undefined, item: T, compare: Compare<T>): number {
  if (!list) return 0;
  let low = 0;
  let high = list.length - 1;
  while (low <= high) {
    const middle = (low + high) >> 1;
    if (compare(list[middle]!, item) <= 0) low = middle + 1;
    else high = middle - 1;
  }
  return low;
}
