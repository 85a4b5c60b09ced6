import { expect, it } from 'vitest';
import { clock, Ev, Group, type StageTouch, stage } from '#engine';
import { catchSecondTap, touchBegan } from './doubleTap.ts';

it('the second tap of a double tap is caught by its own time, however rare the frames are', () => {
  const taps: number[] = [];
  const window = stage.addChild(Object.assign(new Group(), { touchEnabled: true, width: 500, height: 500 }));
  window.on(Ev.TAP, () => {
    taps.push(clock.now);
    catchSecondTap();
  });
  stage.on(Ev.TOUCH_BEGIN, (touch: StageTouch) => touchBegan(touch));
  // The finger comes down late in a frame of 400 ms, and again in the next one.
  clock.sinceStep = () => 350;
  stage.tap(100, 100);
  clock.sinceStep = () => 0;
  clock.step(400);
  clock.sinceStep = () => 100;
  stage.tap(100, 100);
  clock.sinceStep = () => 0;
  clock.step(400);
  clock.step(400);
  stage.tap(100, 100);
  expect(taps).toEqual([0, 1200]);
});
