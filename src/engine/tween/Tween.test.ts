/*
 * Drives tweens by stepping the shared clock by hand and checks the values, calls and errors that
 * come out at exact times. The clock is not reset between tests, which works because a tween
 * counts from the `now` at which it was made. The tweens, the word list and the box do start anew
 * each time.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, type DisplayObject, Group, Stage } from '#engine';
import { Ease } from './Ease.ts';
import { Tween } from './Tween.ts';

const heard: string[] = [];
const say = (word: string) => heard.push(word);
let box: { x: number; y: number };

beforeEach(() => {
  Tween.removeAllTweens();
  heard.length = 0;
  box = { x: 0, y: 0 };
});

test('steps follow each other exactly, whatever the ticks', () => {
  Tween.get(box).wait(50).to({ x: 100 }, 100).call(say, null, ['there']).set({ y: 5 }).wait(10).to({ x: 0 }, 100);
  clock.step(75);
  expect(box).toEqual({ x: 25, y: 0 });
  // Of the 160 ms now in hand, 100 finish the first move and 10 the wait; the other 50 bring x
  // halfway back to 0.
  clock.step(135);
  expect([box, heard]).toEqual([{ x: 50, y: 5 }, ['there']]);
  clock.step(1000);
  expect([box.x, Tween.hasTweens(box)]).toEqual([0, false]);
});

test('a tween begun within a tick counts from that tick', () => {
  Tween.get(box)
    .wait(10)
    .call(() => Tween.get(box).to({ x: 100 }, 100));
  // The clock sets `now` before it calls anyone, so the inner tween starts at 60 and gets nothing
  // of the 50 ms left over.
  clock.step(60);
  expect(box.x).toBe(0);
  clock.step(50);
  expect(box.x).toBe(50);
});

test('a loop repeats its first round, and makes up for a long sleep at once', () => {
  Tween.get(box, { loop: true }).to({ x: 360 }, 100).call(say, null, ['round']);
  clock.step(150);
  expect(box.x).toBe(180);
  // One round is completed and called; the remainder modulo 100 is 50 again, so x stands at 180
  // and thousands of calls are skipped.
  clock.step(3_600_000);
  expect([box.x, heard.length]).toEqual([180, 2]);
  // A round of length 0 would spin forever within one tick, so it runs once per tick.
  Tween.get(box, { loop: true, override: true }).call(say, null, ['no length']);
  clock.step(16);
  expect(heard.length).toBe(3);
});

test('the change hook runs before the call that follows the change', () => {
  const owner = { seen: [] as number[] };
  const onChange = function (this: typeof owner) {
    this.seen.push(box.x);
  };
  Tween.get(box, { onChange, onChangeObj: owner })
    .to({ x: 10 }, 20)
    .call(() => owner.seen.push(-1));
  clock.step(10);
  clock.step(10);
  expect(owner.seen).toEqual([5, 10, -1]);
});

test('tweens are paused, replaced and removed by target, also from inside their own calls', () => {
  const other = { x: 0 };
  Tween.get(box).to({ x: 100 }, 100);
  Tween.get(other).to({ x: 100 }, 100);
  Tween.pauseTweens(box);
  clock.step(50);
  // Paused time is lost, not saved up: x moves only by the 10 ms that follow.
  Tween.resumeTweens(box);
  clock.step(10);
  expect([box.x, other.x]).toEqual([10, 60]);
  Tween.get(box, { override: true }).to({ y: 10 }, 10).call(Tween.removeTweens, null, [box]).call(say, null, ['never']);
  clock.step(10);
  expect([box, heard]).toEqual([{ x: 10, y: 10 }, []]);
});

test('one that fails holds up neither its own next steps nor the others', () => {
  const fail = () => {
    throw new Error('broken');
  };
  Tween.get(box).call(fail).to({ x: 1 }, 10);
  Tween.get(box).to({ y: 1 }, 10);
  expect(() => clock.step(10)).toThrow('broken');
  // The failed call was already counted as done and its 10 ms were kept, so a tick without time is
  // enough to finish x.
  clock.step(0);
  expect(box).toEqual({ x: 1, y: 1 });
});

test('constraints move too, and a layout before the first tick changes nothing about the way', () => {
  const stage = new Stage();
  const panel = stage.addChild(Object.assign(new Group(), { width: 100, height: 100, horizontalCenter: 0, bottom: 0 }));
  panel.x = 720;
  // The start, 720, is read here, so the layout below can't replace it: halfway to 310 is 515.
  Tween.get(panel as DisplayObject).to({ x: 310, bottom: 50 }, 100);
  stage.validate();
  clock.step(50);
  expect(panel.x).toBe(515);
  stage.validate();
  expect(panel.y).toBe(1280 - 100 - 25);
});

test.each(Object.entries(Ease))('%s begins at 0 and ends at 1', (_, ease) => {
  expect([ease(0), ease(1)]).toEqual([expect.closeTo(0, 10), expect.closeTo(1, 10)]);
});

test('easing out is easing in backwards', () => {
  expect([Ease.quadIn(0.5), Ease.quadOut(0.5), Ease.quadInOut(0.25)]).toEqual([0.25, 0.75, 0.125]);
  expect(Ease.backIn(0.3)).toBeLessThan(0);
});
