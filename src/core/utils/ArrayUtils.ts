import { SingtonClass } from '../SingtonClass.ts';
import { equal } from './records.ts';
import { binSearch, type Compare } from './sorted.ts';

declare module '#core/App' {
  interface Services {
    ArrayUtils: ArrayUtils;
  }
}

export enum Sorting {
  ascending = 0,
  descending = 1,
}

type Key<T> = keyof T & string;

/** Lists of records that one of their fields, the key, tells apart; and sorting, searching and shuffling. */
export class ArrayUtils extends SingtonClass {
  forEach<T>(list: readonly T[], each: (element: T) => void, receiver?: unknown): void {
    for (const element of list) each.call(receiver, element);
  }

  /** The first element with this value under the key, and its place; -1 and null when there is none. */
  findByKey<T, K extends Key<T>>(list: readonly T[], key: K, value: T[K]): [index: number, element: T | null] {
    const index = list.findIndex(element => element[key] === value);
    return [index, list[index] ?? null];
  }

  filterByKey<T, K extends Key<T>>(list: readonly T[], key: K, value: T[K]): T[] {
    return list.filter(element => element[key] === value);
  }

  /** Puts a record into the list: 2 when it is new, 1 when it replaces one of its key, 0 when it equals that one. */
  updateByKey<T>(list: T[], key: Key<T>, record: T): 0 | 1 | 2 {
    const [index, found] = this.findByKey(list, key, record[key]);
    if (index < 0) {
      list.push(record);
      return 2;
    }
    if (equal(found, record)) return 0;
    list[index] = record;
    return 1;
  }

  /** `updateByKey` for each record; the result is the greatest of theirs. */
  setArrByKey<T>(list: T[], key: Key<T>, records: readonly T[]): 0 | 1 | 2 {
    let result: 0 | 1 | 2 = 0;
    for (const record of records) result = Math.max(result, this.updateByKey(list, key, record)) as 0 | 1 | 2;
    return result;
  }

  delByKey<T, K extends Key<T>>(list: T[], key: K, value: T[K]): [deleted: boolean, element: T | null] {
    const [index, element] = this.findByKey(list, key, value);
    if (index >= 0) list.splice(index, 1);
    return [index >= 0, element];
  }

  delArrByKey<T, K extends Key<T>>(list: T[], key: K, values: readonly T[K][]): void {
    for (const value of values) this.delByKey(list, key, value);
  }

  /** The numbers that only `a` has, and those that only `b` has. One that stands twice in a list is in neither. */
  filterDifferentValue(a: readonly number[], b: readonly number[]): [onlyInA: number[], onlyInB: number[]] {
    const counts: Record<string, number> = {};
    for (const value of [...a, ...b]) counts[value] = (counts[value] ?? 0) + 1;
    const once = Object.keys(counts)
      .filter(text => counts[text] === 1)
      .map(Number);
    return [once.filter(value => a.includes(value)), once.filter(value => b.includes(value))];
  }

  /** Sorts records in place by numeric fields, the first key first; falling unless another order is given. */
  sortOn<T>(
    list: T[],
    keys: Key<T> | readonly Key<T>[],
    order: Sorting | readonly Sorting[] = Sorting.descending,
  ): T[] {
    const all = typeof keys === 'string' ? [keys] : keys;
    const falls = all.map((_, i) => (typeof order === 'number' ? order : order[i]) === Sorting.descending);
    return list.sort((a, b) => {
      for (const [i, key] of all.entries()) {
        const difference = Number(a[key]) - Number(b[key]);
        if (difference !== 0) return falls[i] ? -difference : difference;
      }
      return 0;
    });
  }

  sortAsc(list: number[]): number[] {
    return list.sort(this.ascCompare);
  }

  sortDesc(list: number[]): number[] {
    return list.sort(this.descCompare);
  }

  ascCompare(this: void, a: number, b: number): number {
    return a - b;
  }

  descCompare(this: void, a: number, b: number): number {
    return b - a;
  }

  binSearch(list: readonly number[] | null | undefined, item: number): number;
  binSearch<T>(list: readonly T[] | null | undefined, item: T, compare: Compare<T>): number;
  binSearch<T>(list: readonly T[] | null | undefined, item: T, compare?: Compare<T>): number {
    return binSearch(list, item, compare ?? (this.ascCompare as unknown as Compare<T>));
  }

  /** A table's rows: in rising order of their ids where these are whole numbers. */
  parseObj2Arr<T>(record: Readonly<Record<string | number, T>> | null | undefined): T[] {
    return Object.values(record ?? {});
  }

  /** Removes, in place, what equals an earlier element. */
  unique<T>(list: T[], equals: (later: T, earlier: T) => boolean = looselyEqual): T[] {
    const kept: T[] = [];
    for (const element of list) if (!kept.some(earlier => equals(element, earlier))) kept.push(element);
    list.splice(0, list.length, ...kept);
    return list;
  }

  /** Reads "{1,2,3}", a list as the server's scripts write it. */
  parseLuaArrayString(text: string): unknown {
    return JSON.parse(text.replace(/^\{/, '[').replace(/\}$/, ']'));
  }

  /** The elements under the values of their keys; null for an empty list. */
  arrayToMap<T>(list: readonly T[], key: Key<T>): Record<string, T> | null {
    return list.length ? Object.fromEntries(list.map(element => [element[key], element])) : null;
  }

  /** Shuffles in place; every order is equally likely. */
  shuffle<T>(list: T[]): T[] {
    for (let i = list.length - 1; i > 0; i--) {
      const j = Math.floor(Math.random() * (i + 1));
      [list[i], list[j]] = [list[j]!, list[i]!];
    }
    return list;
  }
}

function looselyEqual(a: unknown, b: unknown): boolean {
  // biome-ignore lint/suspicious/noDoubleEquals: the number 1 and the text "1" count as one value
  return a == b;
}
