/*
 * Scrolls a list by finger and by program, and checks that a few rows serve 1,000 items. The row
 * class counts in static fields how often it is made and filled. These outlive a test, so the hook
 * before each one sets them back after building a new list and scroller.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import {
  Collection,
  Component,
  countObjects,
  Ev,
  frame,
  type ItemTap,
  List,
  pass,
  type Row,
  Scroller,
  stage,
  TabBar,
  TileLayout,
  VerticalLayout,
} from '#engine';

/** Counts how often it is made and given an item. */
class TestRow extends Component implements Row {
  static made = 0;
  static shown = 0;
  itemIndex = -1;
  selected = false;
  private item: unknown;

  constructor() {
    super();
    TestRow.made++;
    this.width = 600;
    this.height = 100;
  }
  get data(): unknown {
    return this.item;
  }
  set data(value: unknown) {
    this.item = value;
    TestRow.shown++;
    // A row that is used again keeps its last height when the new item brings none.
    if (typeof value === 'object' && value && 'height' in value) this.height = value.height as number;
  }
}

let scroller: Scroller;
let list: List;
beforeEach(() => {
  stage.removeChildren();
  list = new List();
  list.itemRenderer = TestRow;
  scroller = stage.addChild(new Scroller());
  scroller.width = 600;
  scroller.height = 1000;
  scroller.viewport = list;
  TestRow.made = 0;
  TestRow.shown = 0;
});

const numbers = (n: number) => Array.from({ length: n }, (_, i) => i);
/** index: y, of the rows that exist. */
const placed = () => Object.fromEntries(list.madeRows.map(row => [row.itemIndex, row.y]));

/** A finger goes from one height to another, a frame for every step, and is lifted without a rest. */
function swipe(from: number, to: number, steps = 5): void {
  stage.touchBegin(300, from);
  for (let i = 1; i <= steps; i++) {
    // From 900 to 100 in five steps is 160 pixels for each frame of 16 ms, or 10 a millisecond.
    // That is under the scroller's limit of 12, so the throw keeps the finger's speed.
    stage.touchMove(300, from + ((to - from) * i) / steps);
    frame(16);
  }
  stage.touchEnd(300, to);
}

describe('a list of 1,000 rows', () => {
  beforeEach(() => {
    list.collection = new Collection(numbers(1000));
    frame(16);
  });

  test('makes only the rows in view, and uses them again all the way down', () => {
    expect([list.contentHeight, list.madeRows.length]).toEqual([100_000, 10]);
    for (let i = 0; i < 40; i++) {
      swipe(900, 100);
      frame(16);
    }
    // Outlasts the glide after the last swipe, which takes at most 1800 ms.
    pass(3000);
    expect(list.scrollY).toBeGreaterThan(30_000);
    expect(TestRow.made).toBeLessThanOrEqual(12);
    expect(countObjects(list)).toBeLessThanOrEqual(13);
    for (const row of list.madeRows) expect([row.data, row.y]).toEqual([row.itemIndex, row.itemIndex * 100]);
    const ys = list.children.filter(c => c.visible).map(c => c.y);
    expect(ys).toEqual(ys.toSorted((a, b) => a - b));
  });

  test('tells which row was tapped, and selects it', () => {
    const taps: unknown[] = [];
    list.on(Ev.ITEM_TAP, (e: ItemTap) => taps.push([e.item, e.itemIndex, e.row.itemIndex, list.selectedIndex]));
    list.scrollY = 50_020;
    frame(16);
    stage.tap(300, 90);
    expect(taps).toEqual([[501, 501, 501, 501]]);
    expect(list.madeRows.filter(row => row.selected).map(row => row.data)).toEqual([501]);
    // Rows that were in view around 501 may now show the first items, and must not bring the
    // selection along.
    list.scrollY = 0;
    frame(16);
    expect(list.madeRows.some(row => row.selected)).toBe(false);
  });

  test('gives a row out of view on demand', () => {
    // Asking for row 700 makes it out of view; after the next frame only the ten in view count as
    // made.
    expect(list.getRow(700)!.data).toBe(700);
    expect(list.getRow(1000)).toBeNull();
    frame(16);
    expect(Object.keys(placed())).toHaveLength(10);
  });
});
