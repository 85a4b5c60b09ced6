import { beforeEach, describe, expect, test } from 'vitest';
import {
  Button,
  Collection,
  clock,
  Ev,
  frame,
  Group,
  HorizontalLayout,
  List,
  pass,
  Scroller,
  stage,
  TileLayout,
  Tween,
  VerticalLayout,
} from '#engine';
import { numbers, scrolledList, swipe, TestRow } from './testing/rows.ts';

let scroller: Scroller;
let list: List;
beforeEach(() => {
  ({ scroller, list } = scrolledList());
  list.collection = new Collection(numbers(100));
  frame(16);
});

/** The positions of the coming frames until the content rests. */
function positions(): number[] {
  const seen: number[] = [];
  let resting = false;
  const rest = () => (resting = true);
  scroller.on(Ev.END, rest);
  while (!resting) {
    frame(16);
    seen.push(list.scrollY);
    if (seen.length > 1000) throw new Error('The content never comes to rest');
  }
  scroller.off(Ev.END, rest);
  return seen;
}

describe('under the finger', () => {
  test('the content follows from where it stands, without a jump, and stays when the finger rests before it lifts', () => {
    stage.touchBegin(300, 900);
    stage.touchMove(300, 890);
    expect(list.scrollY).toBe(0);
    stage.touchMove(300, 880);
    expect(list.scrollY).toBe(4);
    stage.touchMove(300, 780);
    expect(list.scrollY).toBe(104);
    pass(200);
    stage.touchEnd(300, 780);
    expect(positions()).toEqual([104]);
  });

  test('beyond the ends it gives way ever less, and comes back smoothly', () => {
    stage.touchBegin(300, 100);
    const stretch = [200, 300, 900].map(y => {
      stage.touchMove(300, y);
      return -list.scrollY;
    });
    expect(stretch[0]! / 84).toBeLessThan(0.6);
    expect(stretch[2]! / 784).toBeLessThan(0.4);
    pass(100);
    stage.touchEnd(300, 900);
    const back = positions();
    expect(back).toEqual(back.toSorted((a, b) => a - b));
    expect(back.at(-1)).toBe(0);
    expect(back.length * 16).toBeLessThan(1200);
  });

  test('caught on its way back, it goes on from where it is', () => {
    swipe([300, 100], [300, 900]);
    pass(150);
    const caught = list.scrollY;
    expect(caught).toBeLessThan(-20);
    stage.touchBegin(300, 500);
    stage.touchMove(300, 499);
    expect(list.scrollY - caught).toBeGreaterThan(0);
    expect(list.scrollY - caught).toBeLessThan(1);
  });

  test('without bouncing the ends are hard, for the finger and for a throw', () => {
    scroller.bounces = false;
    swipe([300, 100], [300, 900]);
    expect(list.scrollY).toBe(0);
    list.scrollY = 8500;
    swipe([300, 900], [300, 200], 3);
    expect(Math.max(...positions())).toBe(9000);
  });

  test('a button loses its touch to the scroller, a tap stays a tap', () => {
    const button = Object.assign(new Button(), { width: 600, height: 100 });
    const heard: string[] = [];
    for (const type of [Ev.TAP, Ev.TOUCH_CANCEL]) button.on(type, () => heard.push(type));
    list.getRow<TestRow>(5)!.addChild(button);
    stage.touchBegin(300, 550);
    stage.touchMove(300, 540);
    stage.touchEnd(300, 540);
    swipe([300, 540], [300, 500]);
    expect(heard).toEqual([Ev.TAP, Ev.TOUCH_CANCEL]);
  });

  test('it lets the next finger be, also when what the last one rested on has gone', () => {
    const button = Object.assign(stage.addChild(new Button()), { x: 620, y: 900, width: 80, height: 80 });
    let taps = 0;
    button.on(Ev.TAP, () => taps++);
    stage.touchBegin(300, 150, 1);
    list.getRow(1)!.removeFromParent();
    pass(600, 16);
    stage.touchBegin(650, 940, 2);
    stage.touchMove(651, 940, 2);
    stage.touchEnd(651, 940, 2);
    expect([taps, list.scrollY]).toEqual([1, 0]);
  });

  test('pages around it stay when it has taken the finger, also when the row beneath has gone', () => {
    const pages = new Group();
    const pager = Object.assign(stage.addChild(new Scroller()), { width: 600, height: 1000, viewport: pages });
    pages.addChild(scroller);
    Object.assign(pages.addChild(new Group()), { x: 600, width: 600, height: 1000 });
    frame(16);
    stage.touchBegin(300, 150);
    list.getRow(1)!.removeFromParent();
    stage.touchMove(300, 100);
    stage.touchMove(200, 100);
    stage.touchEnd(200, 100);
    expect([pager.maxScrollX, pages.scrollX, list.scrollY]).toEqual([600, 0, 34]);
  });
});

describe('thrown', () => {
  test('it goes on at the speed of the finger, slows down steadily and stops at a whole pixel', () => {
    swipe([300, 900], [300, 700], 5);
    const from = list.scrollY;
    const way = positions();
    const steps = way.map((y, i) => y - (way[i - 1] ?? from));
    // The finger made 40 pixels a frame.
    expect(steps[0]).toBeGreaterThan(38);
    expect(steps[0]).toBeLessThanOrEqual(40);
    expect(steps).toEqual(steps.toSorted((a, b) => b - a));
    expect(way.at(-1)! % 1).toBe(0);
    expect(way.at(-1)! - from).toBeCloseTo(2.5 * 450, -1);
  });

  test('against an end it overshoots by little more than a row, and comes back', () => {
    list.scrollY = 8000;
    swipe([300, 900], [300, 300], 3);
    const way = positions();
    expect(Math.max(...way)).toBeGreaterThan(9040);
    expect(Math.max(...way)).toBeLessThan(9160);
    expect(way.at(-1)).toBe(9000);
  });

  test('a finger stops it, and taps nothing; the next one taps', () => {
    let taps = 0;
    list.on(Ev.ITEM_TAP, () => taps++);
    swipe([300, 900], [300, 500]);
    pass(100);
    const before = Math.round(list.scrollY);
    stage.tap(300, 500);
    pass(500);
    expect([list.scrollY, taps]).toEqual([before, 0]);
    stage.tap(300, 500);
    expect(taps).toBe(1);
  });

  test('its owner chooses the end', () => {
    const asked: number[][] = [];
    scroller.flingTarget = (_, target, from) => {
      asked.push([target, from]);
      return Math.ceil(target / 1000) * 1000;
    };
    swipe([300, 900], [300, 600]);
    const from = list.scrollY;
    expect(positions().at(-1)).toBe(2000);
    expect(asked).toEqual([[Math.round(from + (60 / 16) * 450), from]]);
  });

  test.each<[string, () => void]>([
    ['stop', () => scroller.stop()],
    ['another position', () => (list.scrollY = 3000)],
    ['scrolling switched off', () => (scroller.scrollPolicyY = 'off')],
    ['leaving the stage', () => scroller.removeFromParent()],
  ])('%s ends it', (_, act) => {
    const listeners = clock.listenerCount;
    swipe([300, 900], [300, 500]);
    pass(50);
    act();
    const { scrollY } = list;
    pass(500);
    expect([list.scrollY, clock.listenerCount]).toEqual([scrollY, listeners]);
  });
});

describe('by program', () => {
  test('scrollTo moves there and nowhere beyond; every change is told', () => {
    let changes = 0;
    scroller.on(Ev.CHANGE, () => changes++);
    scroller.scrollTo({ y: 99_999 }, 160);
    expect(positions().at(-1)).toBe(9000);
    expect(changes).toBe(10);
    Tween.get(list).to({ scrollY: 100 }, 160);
    pass(160);
    expect([list.scrollY, changes]).toEqual([100, 20]);
  });

  test('a content that gets shorter leaves no empty place; a position set before the content is there waits for it', () => {
    list.scrollY = 9000;
    (list.collection as Collection).reset(numbers(20));
    frame(16);
    expect(list.scrollY).toBe(1000);
    const other = new List();
    other.itemRenderer = TestRow;
    scroller.viewport = other;
    other.scrollY = 700;
    other.items = numbers(50);
    frame(16);
    expect([other.scrollY, other.madeRows[0]!.data]).toEqual([700, 7]);
  });

  test('rows that give way to the width of their scroller leave nothing to scroll sideways', () => {
    scroller.width = 333;
    frame(16);
    list.layout = new TileLayout({ requestedColumnCount: 7, justify: 'cells', horizontalAlign: 'justify' });
    frame(16);
    expect([scroller.canScroll('x'), scroller.canScroll('y')]).toEqual([false, true]);
    list.layout = new VerticalLayout({ horizontalAlign: 'justify' });
    frame(16);
    expect([scroller.canScroll('x'), scroller.canScroll('y')]).toEqual([false, true]);
  });

  test('three scrollers move in step', () => {
    const followers = [1, 2].map(() => stage.addChild(Object.assign(new Scroller(), { viewport: new Group() })));
    scroller.on(Ev.CHANGE, () => {
      for (const follower of followers) follower.viewport!.scrollY = list.scrollY;
    });
    swipe([300, 900], [300, 500]);
    for (let i = 0; i < 20; i++) {
      frame(16);
      expect(followers.map(f => f.viewport!.scrollY)).toEqual([list.scrollY, list.scrollY]);
    }
  });
});

test('a strip that goes sideways in a list: each takes the fingers of its direction, and the wheel likewise', () => {
  const strip = new Scroller();
  Object.assign(strip, { width: 600, height: 100 });
  const tiles = new List();
  tiles.layout = new HorizontalLayout();
  tiles.itemRenderer = TestRow;
  tiles.items = numbers(10);
  strip.viewport = tiles;
  list.getRow<TestRow>(2)!.addChild(strip);
  frame(16);
  const places = () => [tiles.scrollX > 0, list.scrollY > 0];
  expect(places()).toEqual([false, false]);
  swipe([500, 250], [300, 260]);
  scroller.stop();
  expect(places()).toEqual([true, false]);
  strip.stop();
  tiles.scrollX = 0;
  swipe([500, 250], [480, 150]);
  scroller.stop();
  expect(places()).toEqual([false, true]);
  list.scrollY = 0;
  stage.wheel(300, 250, 0, 100);
  pass(300);
  expect([tiles.scrollX, list.scrollY]).toEqual([0, 100]);
  stage.wheel(300, 150, 100, 0);
  pass(300);
  expect([tiles.scrollX, list.scrollY]).toEqual([100, 100]);
});
