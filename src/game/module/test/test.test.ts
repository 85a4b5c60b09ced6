/*
 * Follows both pictures through a zoom in and back out. The first look falls in the second step,
 * with scales between 1.4 and 1.8 and the upper picture half visible; the second comes at the end.
 */
import { expect, it } from 'vitest';
import { startClient } from '#testing/client';
import type { TestMain } from './TestMain.ts';

it('each tap of the button sends the pictures the other way', async () => {
  const game = await startClient({ player: null });
  const { btn, imgA, imgB } = game.openWindow<TestMain>('TestMain');
  const look = () => [imgB.scaleX, imgB.alpha, imgA.scaleX].map(value => Math.round(value * 10) / 10);
  game.tap(btn);
  game.pass(1400);
  expect(look()).toEqual([1.6, 0.5, 1.6]);
  game.pass(1600);
  expect(look()).toEqual([2.2, 1, 2.2]);
  game.tap(btn);
  game.pass(1400);
  expect(look()).toEqual([1.6, 0.5, 1.6]);
  game.pass(1600);
  expect(look()).toEqual([1, 0, 1]);
});
