/*
 * Pins down how the list helpers and the record comparison treat edge cases: absent keys, repeats,
 * ties, null and objects that contain themselves. The list helpers are called on one shared
 * instance, and several tests change their list in place, so the order of the calls within a test
 * matters.
 */
import { expect, it, vi } from 'vitest';
import { ArrayUtils, Sorting } from './ArrayUtils.ts';
import { deepCopy, equal, isNullObject } from './records.ts';

const arrays = ArrayUtils.getInstance();

it('puts records into a list by their key, and tells what that changed', () => {
  const list = [
    { id: 1, n: 1 },
    { id: 2, n: 2 },
  ];
  const [first] = list;
  // An equal record counts as no change, and the list keeps the object it had.
  expect(arrays.updateByKey(list, 'id', { id: 1, n: 1 })).toBe(0);
  expect(list[0]).toBe(first);
  // Two changes: record 1 differs and record 3 is new, while record 2 is equal. The new one goes
  // to the end, whatever its place in the input.
  expect(
    arrays.setArrByKey(list, 'id', [
      { id: 1, n: 9 },
      { id: 3, n: 3 },
      { id: 2, n: 2 },
    ]),
  ).toBe(2);
  expect(list.map(r => r.n)).toEqual([9, 2, 3]);
  expect(arrays.delByKey(list, 'id', 4)).toEqual([false, null]);
  // Key 4 is not in the list and is passed over.
  arrays.delArrByKey(list, 'id', [1, 3, 4]);
  expect(arrays.findByKey(list, 'id', 2)).toEqual([0, { id: 2, n: 2 }]);
});

it('tells two lists of numbers apart', () => {
  // The first result holds what only the first list has, the second what only the other has. The
  // repeated 5 appears in neither.
  expect(arrays.filterDifferentValue([3, 5, 5], [3, 7])).toEqual([[], [7]]);
  expect(arrays.filterDifferentValue([-4, 12, 3], [-9, 3, 2])).toEqual([
    [12, -4],
    [2, -9],
  ]);
});

it('sorts by several keys, each with its own order, falling where none is given', () => {
  const rows = [
    { id: 1, score: 5 },
    { id: 2, score: 3 },
    { id: 3, score: 5 },
  ];
  const ids = () => rows.map(r => r.id);
  arrays.sortOn(rows, ['score', 'id'], [Sorting.ascending, Sorting.descending]);
  expect(ids()).toEqual([2, 3, 1]);
  // The rows with equal scores keep the order of the sort before, 3 ahead of 1.
  arrays.sortOn(rows, 'score');
  expect(ids()).toEqual([3, 1, 2]);
});

it('finds the place behind equal elements, drops repeats and reads tables in the order of their ids', () => {
  expect(arrays.binSearch([1, 2, 2, 3], 2)).toBe(3);
  expect(arrays.binSearch(null, 2)).toBe(0);
  // 1 and '1' count as the same, and the first to occur stays.
  expect(arrays.unique([1, '1', 2, 1, 3])).toEqual([1, 2, 3]);
  // Sorted as texts, '10' would come before '9'.
  expect(arrays.parseObj2Arr({ 10: 'b', 9: 'a' })).toEqual(['a', 'b']);
});

it('shuffles so that the last element moves too', () => {
  // A fixed random number makes the outcome predictable: 0 moves every element, 0.999 none.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  expect(arrays.shuffle([1, 2, 3])).toEqual([2, 3, 1]);
  random.mockReturnValue(0.999);
  expect(arrays.shuffle([1, 2, 3])).toEqual([1, 2, 3]);
  random.mockRestore();
});

it.each([
  [{ a: { b: [1] }, c: 1 }, { a: { b: [1] }, c: 1 }, true],
  [{ a: { b: [1] }, c: 1 }, { a: { b: [1] }, c: 2 }, false],
  [{ a: 1 }, { a: 1, b: 1 }, false],
  [1, '1', false],
  [null, undefined, false],
  [null, {}, false],
  [Number.NaN, Number.NaN, false],
  [[], [], true],
])('compares %o with %o: %s', (a, b, same) => {
  expect(equal(a, b)).toBe(same);
});

it('compares owners that lead back to themselves, and copies records without their class', () => {
  const owner: { self?: object; id: bigint } = { id: 5n };
  // Both records hold the same owner, so identity settles it before the loop is entered. Comparing
  // by JSON text would throw on the loop and on the bigint.
  owner.self = owner;
  expect(equal({ owner, n: 1 }, { owner, n: 1 })).toBe(true);
  class Row {
    list = [{ n: 1, none: null }];
  }
  const row = new Row();
  const copy = deepCopy(row);
  // `toStrictEqual` also compares classes, so this fails if the copy were still a Row.
  expect(copy).toStrictEqual({ list: [{ n: 1, none: null }] });
  expect(copy.list[0]).not.toBe(row.list[0]);
  expect([null, undefined, [], {}, { a: 1 }].map(isNullObject)).toEqual([true, true, true, true, false]);
});
