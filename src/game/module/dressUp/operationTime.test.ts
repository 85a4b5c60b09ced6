import { beforeEach, expect, it, vi } from 'vitest';
import { Reporter } from '#common/report/Reporter';
import { clock } from '#engine';
import { OperationTime } from './operationTime.ts';

const log = vi.spyOn(Reporter, 'log').mockImplementation(() => {});
beforeEach(() => log.mockClear());

/** Taps after these rests, in milliseconds, and then the player leaves. */
function use(...rests: number[]): unknown[][] {
  const time = new OperationTime();
  for (const rest of rests) {
    clock.step(rest);
    time.count();
  }
  time.report();
  return log.mock.calls.map(([, ms, taps]) => [ms, taps]);
}

it.each([
  ['what she did until she left', [500, 1500], [[2000, '2']]],
  ['nothing when she did nothing', [], []],
  ['no rests', [1000, 30_000, 1000], [[2000, '2']]],
  ['every twenty taps', [...Array(20).fill(300), 400], [[6000, '20'], [400, '1']]], // biome-ignore format: a table
  ['no tapping in haste', Array(20).fill(100), []],
])('reports %s', (_, rests, reports) => {
  expect(use(...rests)).toEqual(reports);
});
