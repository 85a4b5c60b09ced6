import { afterEach, beforeEach, expect, it } from 'vitest';
import { clock, Ev, Group, stage } from '#engine';
import { catchSecondTap, touchBegan } from './doubleTap.ts';

let taps = 0;
beforeEach(() => {
  taps = 0;
  const window = stage.addChild(Object.assign(new Group(), { touchEnabled: true, width: 500, height: 500 }));
  window.on(Ev.TAP, () => taps++);
  stage.onFinger = touchBegan;
});
afterEach(() => {
  clock.step(10_000);
  stage.onFinger = null;
});

/** So many milliseconds after the last frame. */
function at(rest: number, work: () => void): void {
  clock.sinceStep = () => rest;
  work();
  clock.sinceStep = () => 0;
}
const tap = () => stage.tap(100, 100);

it('the second tap of a double tap is caught by its own time, however rare the frames are', () => {
  at(350, () => {
    tap();
    catchSecondTap();
  });
  clock.step(400);
  at(100, tap);
  expect(taps).toBe(1);
  clock.step(400);
  tap();
  expect(taps).toBe(2);
});

it('so is one that comes while a long frame opens what lies beneath', () => {
  tap();
  clock.step(16);
  at(350, catchSecondTap);
  tap();
  expect(taps).toBe(1);
});

it.each([
  ['has opened', [catchSecondTap, () => clock.step(400)]],
  ['opens', [() => clock.step(400), catchSecondTap]],
])('so is one that is heard only after the long frame that %s it; the next tap counts', (_, steps) => {
  tap();
  for (const step of steps) step();
  // It came down 100 ms after the first.
  stage.touchBegin(100, 100, 0, 300);
  stage.touchEnd(100, 100);
  expect(taps).toBe(1);
  clock.step(300);
  tap();
  expect(taps).toBe(2);
});

it('nothing beneath hears of a finger that is caught, nor of its end', () => {
  let ends = 0;
  const window = stage.children.at(-1)!;
  tap();
  catchSecondTap();
  window.on(Ev.TOUCH_END, () => ends++);
  tap();
  expect(ends).toBe(0);
});

it('a tap counts also when something shows while the finger is down', () => {
  stage.touchBegin(100, 100);
  catchSecondTap();
  stage.touchEnd(100, 100);
  expect(taps).toBe(1);
});

it('a tap on purpose counts on a phone with 15 frames a second', () => {
  tap();
  catchSecondTap();
  for (let frame = 0; frame < 5; frame++) clock.step(66);
  stage.touchBegin(100, 100, 0, 20);
  stage.touchEnd(100, 100);
  expect(taps).toBe(2);
});
