import { clock } from '../time/Clock.ts';

/**
 * The platform's own timer, for what must go on while the engine's clock rests, as it does in a page out of sight.
 * Gives a handle above 0.
 */
export function startInterval(tick: () => void, ms: number): number {
  return timers.start(tick, ms);
}

export function stopInterval(handle: number): void {
  timers.stop(handle);
}

export interface IntervalTimers {
  start(tick: () => void, ms: number): number;
  stop(handle: number): void;
}

const platform: IntervalTimers = {
  start: (tick, ms) => Number(setInterval(tick, ms)),
  stop: handle => clearInterval(handle),
};

let timers = platform;

/** For tests that step the clock by hand: intervals pass with it. Called before any interval runs. */
export function intervalsFollowClock(): void {
  const ticks = new Map<number, () => void>();
  let last = 0;
  timers = {
    start(tick, ms) {
      let due = clock.now + ms;
      const look = () => {
        if (clock.now < due) return;
        due = clock.now + ms;
        tick();
      };
      clock.onTick(look);
      ticks.set(++last, look);
      return last;
    },
    stop(handle) {
      const look = ticks.get(handle);
      ticks.delete(handle);
      if (look) clock.offTick(look);
    },
  };
}
