import { Component, frame, List, type Row, Scroller, stage } from '#engine';

/** A row of 600 × 100 that counts how often rows are made and given an item. An item's `height` is its own. */
export class TestRow extends Component implements Row {
  static made = 0;
  static shown: unknown[] = [];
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
    TestRow.shown.push(value);
    this.height = (value as { height?: number }).height ?? 100;
  }
}

/** A list in a scroller of 600 × 1000 on an empty stage. */
export function scrolledList(): { scroller: Scroller; list: List } {
  stage.removeChildren();
  const list = new List();
  list.itemRenderer = TestRow;
  const scroller = stage.addChild(new Scroller());
  scroller.width = 600;
  scroller.height = 1000;
  scroller.viewport = list;
  TestRow.made = 0;
  TestRow.shown = [];
  return { scroller, list };
}

export const numbers = (count: number) => Array.from({ length: count }, (_, i) => i);

/** A finger goes from one point to another, a frame for every step, and is lifted without a rest. */
export function swipe([x, y]: [number, number], [toX, toY]: [number, number], steps = 5): void {
  stage.touchBegin(x, y);
  for (let i = 1; i <= steps; i++) {
    stage.touchMove(x + ((toX - x) * i) / steps, y + ((toY - y) * i) / steps);
    frame(16);
  }
  stage.touchEnd(toX, toY);
}
