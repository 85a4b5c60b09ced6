/*
 * Drives a list through its public face and checks which rows exist, where they stand and what
 * they hold. Each test starts from its own scrolled list; those of the tab bar then clear the
 * stage and build a bar. Changes of items, layout or scroll position need a `frame` before the
 * rows are checked, while the selection is also read right after a change. Many items are numbers
 * equal to their index, so a row with the wrong item shows up at once.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import {
  Collection,
  Ev,
  frame,
  type ItemTap,
  type List,
  pass,
  stage,
  TabBar,
  TileLayout,
  VerticalLayout,
} from '#engine';
import { numbers, scrolledList, swipe, TestRow } from './testing/rows.ts';

let list: List;
beforeEach(() => {
  ({ list } = scrolledList());
});

/** index: y, of the rows that exist. */
const places = () => Object.fromEntries(list.madeRows.map(row => [row.itemIndex, row.y]));
const show = (items: readonly unknown[]) => {
  list.collection = new Collection(items);
  frame(16);
  return list.collection as Collection;
};

describe('a list of 1,000 rows', () => {
  beforeEach(() => {
    show(numbers(1000));
  });

  test('makes only the rows in view, and uses them again all the way down', () => {
    expect([list.contentHeight, list.madeRows.length]).toEqual([100_000, 10]);
    for (let i = 0; i < 40; i++) {
      swipe([300, 900], [300, 100]);
      frame(16);
      // At most eleven are in view.
      expect(list.children.length).toBeLessThanOrEqual(13);
    }
    // The longest throw lasts 1800 ms, so the list is at rest before its rows are compared.
    pass(3000);
    expect(list.scrollY).toBeGreaterThan(30_000);
    expect(TestRow.made).toBeLessThanOrEqual(13);
    for (const row of list.madeRows) expect([row.data, row.y]).toEqual([row.itemIndex, row.itemIndex * 100]);
    // Rows kept for later use may stay among the children unseen. Those that show must follow each
    // other from top to bottom.
    const drawn = list.children.filter(row => row.visible).map(row => row.y);
    expect(drawn).toEqual(drawn.toSorted((a, b) => a - b));
  });

  test('tells which row was tapped, and selects it', () => {
    const taps: unknown[] = [];
    list.on(Ev.ITEM_TAP, (e: ItemTap) => taps.push([e.item, e.itemIndex, e.row.itemIndex, list.selectedIndex]));
    // The tap at 90 falls on 50,020 + 90 = 50,110 in the content, which is row 501. The listener
    // already finds 501 selected, so the selection comes before `Ev.ITEM_TAP`.
    list.scrollY = 50_020;
    frame(16);
    stage.tap(300, 90);
    expect(taps).toEqual([[501, 501, 501, 501]]);
    expect(list.madeRows.filter(row => row.selected).map(row => row.data)).toEqual([501]);
    list.scrollY = 0;
    frame(16);
    expect(list.madeRows.some(row => row.selected)).toBe(false);
  });

  test('gives a row out of view on demand', () => {
    // A row is made here although 700 is far out of view. The next frame gives it up again, and
    // only rows 0 to 9 are left.
    expect(list.getRow(700)!.data).toBe(700);
    expect(list.getRow(1000)).toBeNull();
    frame(16);
    expect(list.madeRows.map(row => row.itemIndex)).toEqual(numbers(10));
  });

  test('without virtual rows, or outside of a scroller, every item has its row', () => {
    list.virtual = false;
    frame(16);
    expect(list.children.length).toBe(1000);
  });
});

describe('changes in place keep rows, scroll position and selection', () => {
  let items: Collection;
  beforeEach(() => {
    items = show(numbers(100));
    list.scrollY = 1050;
    list.selectedIndex = 12;
    frame(16);
    // Emptied after the frame, so that only what a test changes is recorded. At 1050 the rows 10
    // to 20 are in view; an update of item 50 must therefore draw nothing.
    TestRow.shown = [];
  });
  const selected = () => [list.selectedIndex, ...list.madeRows.filter(r => r.selected).map(r => r.itemIndex)];

  test('an update draws one row again, and nothing else', () => {
    const row = list.getRow(15);
    items.updateAt(15);
    items.updateAt(50);
    items.replaceAt('new', 16);
    frame(16);
    expect([TestRow.shown, list.getRow(15) === row, list.scrollY]).toEqual([[15, 'new'], true, 1050]);
  });

  test('an item added or removed above moves the others along', () => {
    items.addAt('first', 0);
    frame(16);
    expect([selected(), list.selectedItem, list.getRow(12)!.data]).toEqual([[13, 13], 12, 11]);
    // Takes out 'first' and then item 0: the selected index goes from 13 to 11, but the selected
    // item is still 12.
    items.removeAt(0);
    items.removeAt(0);
    frame(16);
    expect([selected(), list.selectedItem]).toEqual([[11, 11], 12]);
    for (const row of list.madeRows) expect([row.data, row.y]).toEqual([row.itemIndex + 1, row.itemIndex * 100]);
    expect(TestRow.made).toBeLessThanOrEqual(13);
  });

  test('a refresh finds the selected item again', () => {
    // Item 12 now stands at 99 - 12 = 87, below the view, so `selected` gives the index without a
    // marked row.
    items.reset(numbers(100).reverse());
    frame(16);
    expect([selected(), list.scrollY, list.getRow(12)!.data]).toEqual([[87], 1050, 87]);
    items.reset(['a', 'b']);
    frame(16);
    expect([selected(), list.scrollY, list.madeRows.map(r => r.data)]).toEqual([[-1], 0, ['a', 'b']]);
  });

  test('the selected item itself removed: none is selected, or the first where one must be', () => {
    items.removeAt(12);
    expect(selected()).toEqual([-1]);
    list.requireSelection = true;
    list.selectedIndex = 12;
    items.removeAt(12);
    expect(list.selectedIndex).toBe(0);
  });
});

describe('uneven rows', () => {
  const heights = [50, 300, 100, 700, 80, 100, 900];
  // Running sums of the heights. The last start and the last height give the length of the
  // content: 1330 + 900 = 2230.
  const starts = [0, 50, 350, 450, 1150, 1230, 1330];

  test.each([
    ['measured as they come into view', undefined],
    ['as their owner says', (_: number, item: unknown) => (item as { height: number }).height],
  ])('%s', (_, elementSize) => {
    list.layout = new VerticalLayout({ elementSize });
    show(heights.map(height => ({ height })));
    expect(places()).toEqual({ 0: 0, 1: 50, 2: 350, 3: 450 });
    // When rows are measured only as they appear, the total is certain once each has been in view,
    // as after the scroll to 500.
    if (elementSize) expect(list.contentHeight).toBe(2230);
    list.scrollY = 500;
    frame(16);
    expect(places()).toEqual({ 3: 450, 4: 1150, 5: 1230, 6: 1330 });
    list.scrollY = 0;
    frame(16);
    expect([places()[3], list.contentHeight]).toEqual([starts[3], 2230]);
  });

  test('a row that grows pushes the others down; one left out takes no room', () => {
    list.layout = new VerticalLayout({ gap: 10 });
    show(numbers(50));
    // Row 2 moves to 110 + 250 + 10 = 370. Row 3 takes neither height nor gap, so row 4 stands at
    // the same 480.
    list.getRow(1)!.height = 250;
    list.getRow(3)!.includeInLayout = false;
    frame(16);
    expect([0, 1, 2, 3, 4].map(i => places()[i])).toEqual([0, 110, 370, 480, 480]);
  });
});

test('tiles in four columns: only the lines in view', () => {
  list.layout = new TileLayout({ requestedColumnCount: 4, horizontalGap: 10, verticalGap: 20, columnWidth: 140 });
  show(numbers(1000));
  expect([list.contentHeight, list.madeRows.length]).toEqual([250 * 120 - 20, 9 * 4]);
  list.scrollY = 119;
  frame(16);
  expect(list.madeRows[0]!.itemIndex).toBe(4);
  for (let y = 0; y < 30_000; y += 77) {
    list.scrollY = y;
    frame(16);
  }
  expect([list.getRow(999)!.x, list.getRow(999)!.y]).toEqual([450, 249 * 120]);
  // Nine lines and a part of a tenth, and one more kept for the next pixel.
  expect(TestRow.made).toBeLessThanOrEqual(44);
});

test('rows of several classes: each item gets its own kind, also when it is replaced', () => {
  class Other extends TestRow {}
  // For `undefined` the list takes its usual renderer. Both replacements below change the kind at
  // their index, so neither can keep the row that stood there.
  list.itemRendererFunction = item => (typeof item === 'string' ? Other : undefined);
  const items = show([1, 'a', 2]);
  items.replaceAt('b', 0);
  items.replaceAt(3, 1);
  frame(16);
  expect(list.madeRows.map(row => [row.constructor, row.data])).toEqual([
    [Other, 'b'],
    [TestRow, 3],
    [TestRow, 2],
  ]);
});

test('drawn in reverse, every row lies above those that follow, and stands where it stood', () => {
  show(numbers(4));
  // With a row for every item the children are exactly the four rows. A later child is drawn over
  // an earlier one, so item 0 comes last.
  list.virtual = false;
  list.firstOnTop = true;
  frame(16);
  expect(list.children.map(row => row.y)).toEqual([300, 200, 100, 0]);
});

describe('a tab bar', () => {
  let tabs: TabBar;
  const heard: [string, number][] = [];
  beforeEach(() => {
    stage.removeChildren();
    heard.length = 0;
    tabs = stage.addChild(new TabBar());
    tabs.itemRenderer = TestRow;
    tabs.width = 600;
    tabs.layout = new (tabs.layout.constructor as typeof VerticalLayout)({ horizontalAlign: 'justify' });
    tabs.items = ['a', 'b', 'c'];
    // Notes the index as it is during each event: at `Ev.CHANGING` it is already the new one.
    for (const type of [Ev.CHANGING, Ev.CHANGE, Ev.ITEM_TAP])
      tabs.on(type, () => heard.push([type, tabs.selectedIndex]));
    frame(16);
  });

  test('has a tab from the start; the player changes it, the program changes it silently', () => {
    expect([tabs.selectedIndex, tabs.getRow(2)!.x, tabs.getRow(2)!.width]).toEqual([0, 400, 200]);
    tabs.selectedIndex = 2;
    stage.tap(250, 50);
    expect(heard).toEqual([
      [Ev.CHANGING, 1],
      [Ev.CHANGE, 1],
      [Ev.ITEM_TAP, 1],
    ]);
  });

  test('its owner refuses a change, or makes another one', () => {
    let instead = 0;
    tabs.on(Ev.CHANGING, event => {
      event.preventDefault();
      // While `instead` is 0 the refusal alone counts, and the bar goes back to tab 0. An index
      // set here stands in place of the tapped one, and no `Ev.CHANGE` follows.
      if (instead) tabs.selectedIndex = instead;
    });
    stage.tap(250, 50);
    expect([tabs.selectedIndex, tabs.madeRows.map(row => row.selected)]).toEqual([0, [true, false, false]]);
    instead = 2;
    stage.tap(250, 50);
    expect([tabs.selectedIndex, tabs.madeRows.map(row => row.selected)]).toEqual([2, [false, false, true]]);
    expect(heard.some(([type]) => type === Ev.CHANGE)).toBe(false);
  });
});
