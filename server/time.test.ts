import { afterEach, expect, test, vi } from 'vitest';
import { DAY, dayOf, HOUR, seconds, startOf } from './time.ts';

const { TZ } = process.env;
afterEach(() => {
  if (TZ === undefined) delete process.env.TZ;
  else process.env.TZ = TZ;
  vi.useRealTimers();
});

test('a server that was started in winter knows the hour of summer', () => {
  process.env.TZ = 'Europe/Berlin';
  const hours = ['2026-03-01T12:00', '2026-07-01T12:00'].map(moment => {
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(moment) });
    return [(seconds() % DAY) / HOUR, (seconds() - startOf(dayOf())) / HOUR];
  });
  expect(hours).toEqual([
    [12, 7],
    [12, 7],
  ]);
});
