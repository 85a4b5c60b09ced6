import { clock } from '../time/Clock.ts';

export interface IntervalTimers {
  start(run: () => void, ms: number): unknown;
  stop(timer: unknown): void;
}

const platform: IntervalTimers = {
  start: (run, ms) => setInterval(run, ms),
  stop: timer => clearInterval(timer as number),
};

/** For tests: the intervals pass with the engine's clock. */
export const clockTimers: IntervalTimers = {
  start(run, ms) {
    let due = clock.now + ms;
    const tick = () => {
      if (clock.now < due) return;
      due = clock.now + ms;
      run();
    };
    clock.onTick(tick);
    return tick;
  },
  stop: timer => clock.offTick(timer as () => void),
};

let timers = platform;
let last = 0;
const running = new Map<number, { timers: IntervalTimers; timer: unknown }>();

/** Runs something at a fixed distance of time, on the platform's own timer: frames that stand still don't hold it up. */
export const Interval = {
  /** Gives a handle above 0. */
  start(run: () => void, ms: number): number {
    running.set(++last, { timers, timer: timers.start(run, ms) });
    return last;
  },

  /** A handle that has ended, or 0, is none of its business. */
  clear(handle: number): void {
    const interval = running.get(handle);
    running.delete(handle);
    interval?.timers.stop(interval.timer);
  },

  /** Other timers for the intervals that start from now on; null brings back the platform's. */
  use(value: IntervalTimers | null): void {
    timers = value ?? platform;
  },
};
