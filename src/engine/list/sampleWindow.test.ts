import { beforeEach, expect, test } from 'vitest';
import { Ev, frame, type ItemRender, type ItemTap, pass, stage } from '#engine';
import { swipe } from './testing/rows.ts';
import { type Garment, openSample, rowsOf, type SampleWindow } from './testing/sampleWindow.tsx';

let window: SampleWindow;
beforeEach(() => {
  window = openSample();
  frame(16);
});

test('a skinned window with 1,000 rows, scrolled by touch: a tapped row tells its item', () => {
  const { list } = window;
  const inView = Math.ceil(window.scroller.height / 140) + 1;
  const taps: Garment[] = [];
  list.on(Ev.ITEM_TAP, (e: ItemTap<Garment>) => taps.push(e.item));
  for (let i = 0; i < 10; i++) swipe([300, 1100], [300, 400]);
  pass(2000);
  expect(list.scrollY).toBeGreaterThan(5000);
  expect(rowsOf(list)).toBeLessThanOrEqual(inView + 2);
  stage.tap(300, 700);
  const [tapped] = taps;
  const row = list.madeRows.find(r => r.data === tapped) as ItemRender;
  expect(row.hitTestPoint(300, 700)).toBe(true);
  expect([row.selected, row.currentState, row.list, list.selectedItem]).toEqual([true, 'down', list, tapped]);
});

test('the other tab brings a grid of four columns, of which only the lines in view are made', () => {
  expect(rowsOf(window.grid)).toBe(0);
  stage.tap(450, 60);
  frame(16);
  const { grid, gridScroller } = window;
  expect(grid.madeRows.slice(0, 5).map(row => [row.x, row.y])).toEqual([
    [0, 0],
    [172, 0],
    [344, 0],
    [516, 0],
    [0, 196],
  ]);
  swipe([300, 1100], [300, 400]);
  pass(2000);
  const linesInView = Math.ceil(gridScroller.height / 196) + 1;
  expect(rowsOf(grid)).toBeLessThanOrEqual((linesInView + 1) * 4);
});
