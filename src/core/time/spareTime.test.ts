/*
 * Drives the shared spareTime by hand: the loading state, a job's promise and a tap are changed in
 * turn, and the ticks in between show which jobs have begun.
 */
import { expect, it } from 'vitest';
import { clock } from '#engine';
import { App } from '../App.ts';
import { spareTime } from './spareTime.ts';

it('work for later is done one after the other, and not while the player waits', async () => {
  let isLoading = true;
  App.provide({ ViewMgr: () => ({ isShow: () => isLoading }) as never });
  const done: string[] = [];
  const frames = async (count: number) => {
    for (let i = 0; i < count; i++) {
      // Lets settled promises run their callbacks before the next tick looks for work.
      await new Promise(setImmediate);
      clock.step(100);
    }
    return done.splice(0);
  };
  let arrive = () => {};
  const travel = new Promise<void>(resolve => {
    arrive = resolve;
  });
  spareTime.add(() => done.push('fonts'));
  spareTime.addFirst(
    () => done.push('script') && travel,
    () => done.push('music'),
  );
  expect(await frames(3)).toEqual([]);
  isLoading = false;
  expect(await frames(3)).toEqual(['script']);
  arrive();
  spareTime.tapped();
  // Five steps of 100 ms stay within the 1000 ms pause after the tap.
  expect(await frames(5)).toEqual([]);
  expect(await frames(10)).toEqual(['music', 'fonts']);
  expect(spareTime.isDone).toBe(true);
});
