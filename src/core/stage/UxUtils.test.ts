import { beforeEach, describe, expect, test, vi } from 'vitest';
import {
  Collection,
  Ev,
  frame,
  Group,
  HorizontalLayout,
  type ItemsEvent,
  type List,
  pass,
  type Scroller,
  stage,
  TileLayout,
  VerticalLayout,
} from '#engine';
import { numbers, scrolledList, TestRow } from '#engine/list/testing/rows';
import { ScrollBarType } from './ScrollBarType.ts';
import { UxUtils } from './UxUtils.ts';

const { HScrollBar } = ScrollBarType;

let scroller: Scroller;
let list: List;
beforeEach(() => {
  ({ scroller, list } = scrolledList());
});

describe('a collection takes over a list of items', () => {
  const a = {};
  const b = {};
  const c = {};
  test.each<[string, object[], boolean, string[]]>([
    ['fewer, one of them new', [a, { x: 1 }], true, ['remove 2', 'update 0', 'replace 1']],
    ['one more', [a, b, c, {}], true, ['update 0', 'update 1', 'update 2', 'add 3']],
    ['none', [], true, ['remove 0', 'remove 0', 'remove 0']],
    ['the same without a refresh', [a, b, c], false, []],
  ])('%s', (_, items, refresh, expected) => {
    const collection = new Collection<object>([a, b, c]);
    const told: string[] = [];
    collection.on(Ev.ITEMS, (e: ItemsEvent) => told.push(`${e.change} ${e.index}`));
    expect(UxUtils.replaceAC(collection, items, refresh)).toBe(collection);
    expect([told, collection.toArray()]).toEqual([expected, items]);
  });
});

test('a list refreshed with other records keeps rows, scroll position and selection', () => {
  UxUtils.setList(list, numbers(50));
  list.selectedIndex = 12;
  list.scrollY = 1010;
  frame(16);
  const { made } = TestRow;
  UxUtils.setList(
    list,
    numbers(50).map(i => i + 100),
  );
  frame(16);
  expect([TestRow.made, list.scrollY, list.selectedItem, list.getRow(12)!.data]).toEqual([made, 1010, 112, 112]);
});

describe('a staggered fill', () => {
  test('adds a row every 100 ms, fading in, and tells when all are there', () => {
    const told: unknown[] = [];
    const note = (what: string) => () => told.push([what, list.rowCount]);
    UxUtils.delaySetList(list, ['a', 'b', 'c'], note('done'), null, 1, note('b'), {});
    pass(96);
    expect(list.rowCount).toBe(0);
    pass(112);
    expect([list.rowCount, told]).toEqual([2, [['b', 2]]]);
    expect(list.getRow(1)!.alpha).toBeLessThan(0.1);
    pass(96);
    expect(told).toEqual([
      ['b', 2],
      ['done', 3],
    ]);
    pass(416);
    expect(list.madeRows.map(row => row.alpha)).toEqual([1, 1, 1]);
  });

  test('ends when the list is set otherwise', () => {
    UxUtils.delaySetList(list, numbers(10));
    pass(160);
    UxUtils.setList(list, ['x']);
    pass(1000);
    expect(list.items).toEqual(['x']);
  });
});

describe('scrolling', () => {
  test('to the end counts items set just now, and ends a throw', () => {
    UxUtils.setList(list, numbers(30));
    scroller.scrollTo({ y: 100 });
    UxUtils.scrollToBottom(scroller);
    expect([list.scrollY, UxUtils.scrollIsBottom(scroller)]).toEqual([2000, true]);
    pass(500);
    expect(list.scrollY).toBe(2000);
  });

  test.each<[string, number, number]>([
    ['a row', 7, 7 * 110],
    ['past the last row', 99, 29 * 110 + 100 - 1000],
    ['before the first', -5, 0],
  ])('to an index: %s', (_, index, expected) => {
    list.layout = new VerticalLayout({ gap: 10 });
    UxUtils.setList(list, numbers(30));
    UxUtils.scrollToIndex(scroller, list, index, true);
    expect([list.scrollY, list.selectedIndex]).toEqual([expected, Math.max(-1, index)]);
    list.scrollY = 50;
    UxUtils.scrollToIndex(scroller, list, index, false, undefined, true);
    pass(48);
    expect(list.scrollY).toBe(50);
    pass(208);
    expect(list.scrollY).toBe(expected);
  });

  test('to an index in a grid goes by its lines', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    list.layout = new TileLayout({ requestedColumnCount: 4, verticalGap: 20 });
    UxUtils.setList(list, numbers(100));
    expect(UxUtils.getScrollPos2Index(scroller, list, 9)!.pos).toBe(2 * 120);
    expect(warn).not.toHaveBeenCalled();
    (list.layout as TileLayout).requestedColumnCount = 0;
    expect(UxUtils.getScrollPos2Index(scroller, list, 9)!.pos).toBe(9 * 120);
    expect(warn).toHaveBeenCalledWith('TileLayout未设置列数');
    warn.mockRestore();
  });

  test('by pages of what the scroller shows', () => {
    list.layout = new HorizontalLayout();
    UxUtils.setList(list, numbers(5));
    expect(UxUtils.getScrollTotalPage(scroller)).toBe(4);
    UxUtils.scrollToPage(scroller, 7);
    expect([list.scrollX, UxUtils.getScrollPage(scroller)]).toEqual([2400, 4]);
    UxUtils.scrollTurnPage(scroller, true);
    expect(list.scrollX).toBe(1800);
    UxUtils.scrollToPage(scroller, -1);
    expect(list.scrollX).toBe(1800);
  });

  test('without a scroller nothing happens', () => {
    expect([UxUtils.getScrollBottomPosition(null), UxUtils.getScrollTotalPage(undefined)]).toEqual([0, 0]);
    expect(UxUtils.getScrollPos2Index(null, list, 1)).toBeUndefined();
    UxUtils.scrollTurnPage(null);
    UxUtils.scrollToIndex(scroller, null, 1);
  });
});

test('only objects in view are shown', () => {
  list.scrollY = 500;
  frame(16);
  list.scrollY = 500;
  const at = (y: number, x = 0) => Object.assign(new Group(), { x, y, width: 100, height: 50 });
  const items = [at(449), at(450), null, at(1500), at(1501), at(700, -1), at(700, 600)];
  const seen: unknown[] = [];
  UxUtils.updateItemsInViewport(scroller, items, 0, 0, index => seen.push(index));
  expect(items.map(item => item?.visible)).toEqual([false, true, undefined, true, false, false, false]);
  expect(seen).toEqual([[1], [3]]);
});

test('rows of unequal size: the list knows them all, also after a change', () => {
  UxUtils.setListOfUnequalElementSize<number>(list, (_, item) => item);
  UxUtils.setList(list, [50, 200, 30]);
  expect(UxUtils.getScrollBottomPosition(scroller)).toBe(0);
  UxUtils.setList(list, [50, 900, 600, 70]);
  expect(UxUtils.getScrollBottomPosition(scroller)).toBe(620);
});

test("a list's parent shrinks around few items", () => {
  const parent = stage.addChild(new Group());
  parent.addChild(list);
  list.layout = new TileLayout({ requestedColumnCount: 4, horizontalGap: 10, paddingLeft: 5, paddingTop: 3 });
  UxUtils.adjustTileLayoutListWidthHeight(list, [1, 2], { width: 100, height: 120 });
  expect([parent.width, parent.height]).toEqual([215, 123]);
  UxUtils.adjustTileLayoutListWidthHeight(list, [1, 2, 3, 4], { width: 100 });
  expect(parent.width).toBe(215);
  list.layout = new VerticalLayout({ gap: 8 });
  const size = { width: 100, height: 120, maxCount: 2.5, type: ScrollBarType.VScrollBar };
  UxUtils.adjustLineLayoutListWidthHeight(list, [1, 2, 3], size);
  UxUtils.adjustLineLayoutListWidthHeight(list, [1], { ...size, type: HScrollBar });
  expect([parent.width, parent.height]).toEqual([100, 316]);
});
