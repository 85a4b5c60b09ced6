import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clock, Group, Stage } from '#engine';
import { TimerMgr } from './TimerMgr.ts';
import { callLater, delayFrame } from './wrappers.ts';

const timer = TimerMgr.getInstance();
const me = {};
let log: unknown[] = [];
const say = (text: string) => () => log.push(text);

beforeEach(() => {
  timer.clearAll();
  log = [];
});

function ticks(count: number, ms = 16): void {
  for (let i = 0; i < count; i++) clock.step(ms);
}

describe('a time handler', () => {
  it('runs as often as asked, told the time since its last run, and then reports its end', () => {
    timer.doTimer(1000, 3, passed => log.push(passed), me, say('end'), me);
    ticks(10, 500);
    expect(log).toEqual([1000, 1000, 1000, 'end']);
  });

  it('runs once after a long pause, and is due a full delay later', () => {
    timer.doTimer(1000, 0, passed => log.push(passed), me);
    clock.step(3500);
    clock.step(999);
    expect(log).toEqual([3500]);
    clock.step(1);
    expect(log).toEqual([3500, 1000]);
  });

  it('keeps its timing when the same pair is scheduled again, though the frame list may hold it too', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const run = say('run');
    timer.doTimer(100, 1, run, me);
    clock.step(60);
    timer.doTimer(100, 1, run, me);
    expect(warn).toHaveBeenCalledWith(expect.stringContaining('已经存在当前计时器:'));
    clock.step(40);
    expect(log).toEqual(['run']);

    timer.doTimer(Number.NaN, 1, run, me);
    expect(warn).toHaveBeenLastCalledWith(expect.stringContaining('传入了一个错误的时间参数'));
    timer.doTimer(10, 1, run, me);
    timer.doFrame(1, 1, run, me);
    expect([timer.checkHasCreate(false, run, me), timer.checkHasCreate(true, run, me)]).toEqual([true, true]);
    warn.mockRestore();
  });

  it('without a delay, and endless, runs once a tick', () => {
    timer.doTimer(0, 0, say('run'), me);
    ticks(2);
    expect(log).toEqual(['run', 'run']);
  });
});

it('runs delayed calls, then frames, then times; of those due together the last inserted first', () => {
  timer.doTimer(10, 1, say('time a'), me);
  timer.doTimer(10, 1, say('time b'), me);
  timer.doTimer(5, 1, say('time, due earlier'), me);
  timer.delayFrame(1, say('frame'), me);
  timer.setDelayFrame(1, say('call'), me, []);
  clock.step(16);
  expect(log).toEqual(['call', 'frame', 'time, due earlier', 'time b', 'time a']);
});

describe('a removed handler', () => {
  it('reports its end only when it removes itself while running', () => {
    const stop = () => timer.remove(stop, me);
    timer.doTimer(10, 0, stop, me, say('end'), me);
    timer.doTimer(10, 0, say('never'), me, say('never'), me);
    timer.removeAll({});
    clock.step(10);
    expect(log).toContain('end');
    timer.removeAll(me);
    log = [];
    clock.step(10);
    expect(log).toEqual([]);
  });

  it.each(['removeAll', 'clearAll'] as const)('stays away when %s ends it from inside its own callback', end => {
    timer.doTimer(10, 0, () => log.push('run') && timer[end](me), me, say('end'), me);
    ticks(3);
    expect(log).toEqual(['run']);
  });

  it('may be scheduled anew by its own callback', () => {
    const restart = () => {
      timer.remove(restart, me);
      if (log.push('run') < 3) timer.doTimer(16, 0, restart, me);
    };
    timer.doTimer(16, 0, restart, me);
    ticks(6);
    expect(log).toHaveLength(3);
  });
});

it('drops what belongs to a display object off the stage, unless told to ignore the stage', () => {
  const stage = new Stage();
  const window = new Group();
  stage.addChild(window);
  timer.doTimer(10, 0, say('time'), window, say('end'), window);
  timer.doTimer(10, 1, say('all the same'), window, null, null, true);
  timer.setDelayFrame(1, say('call'), window, []);
  stage.removeChild(window);
  clock.step(16);
  stage.addChild(window);
  clock.step(16);
  expect(log).toEqual(['all the same']);
});

it('goes on when callbacks throw, runs them again where they repeat, and hands the error on', () => {
  const fail = (text: string) => () => {
    log.push(text);
    throw new Error(text);
  };
  timer.setDelayFrame(1, fail('call'), me, []);
  timer.doFrame(1, 0, fail('frame'), me);
  timer.doTimer(16, 1, fail('time'), me, say('end'), me);
  expect(() => clock.step(16)).toThrow('call');
  expect(log).toEqual(['call', 'frame', 'time', 'end']);
  expect(() => clock.step(16)).toThrow('frame');
  expect(log.slice(4)).toEqual(['frame']);
});

describe('wrapped methods', () => {
  class List {
    @delayFrame(3)
    refresh(from: string): void {
      log.push(`${from} refreshes`);
    }

    @callLater(3)
    settle(from: string): void {
      log.push(`${from} settles`);
      if (from === 'c') this.settle('again');
    }
  }

  it('run once for a burst of calls, per receiver, with the last arguments', () => {
    const list = new List();
    new List().refresh('other');
    for (const from of ['a', 'b', 'c']) {
      list.refresh(from);
      list.settle(from);
      clock.step(16);
    }
    expect(log).toEqual(['other refreshes', 'c refreshes']);
    timer.clearAll();
    ticks(2);
    expect(log.slice(2)).toEqual(['c settles']);
    ticks(3);
    expect(log.slice(3)).toEqual(['again settles']);
  });
});
