import { expect, it, vi } from 'vitest';
import { registerClasses } from './classes.ts';
import { DebugUtils } from './DebugUtils.ts';
import { Log } from './Log.ts';

const debug = DebugUtils.getInstance();
const print = vi.spyOn(console, 'log').mockImplementation(() => {});

it('traces only while debugging, but for the lines that always count', () => {
  Log.trace('quiet');
  Log.traceEx('socket', 'open', 1);
  debug.isOpen(true);
  Log.trace('loud', 2);
  expect(print.mock.calls).toEqual([
    ['[socket]open', 1],
    ['[DebugLog]loud', 2],
  ]);
});

it('reports what takes longer than its threshold, and sums up marks', () => {
  const trace = vi.fn();
  registerClasses({ GameCmd: Object.assign(class {}, { trace }) });
  const now = vi.spyOn(performance, 'now').mockReturnValue(0);
  debug.setThreshold(16);
  debug.start('usual');
  debug.start('strict', 0);
  now.mockReturnValue(16);
  expect([debug.stop('usual'), debug.stop('strict'), debug.stop('unknown')]).toEqual([16, 16, 0]);
  now.mockReturnValue(17);
  debug.stop('usual');
  expect(trace.mock.calls).toEqual([['strict: 16'], ['usual: 17']]);
  now.mockRestore();

  print.mockClear();
  for (const ms of [5, 7, 9]) debug.addMark('dress', 'unzip', ms);
  debug.addMark('dress', 'decode', 1);
  debug.stopMark('dress');
  debug.stopMark('dress');
  expect(print.mock.calls).toEqual([['unzip:=>21   ||decode:=>1   ||']]);
});
