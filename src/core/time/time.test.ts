/*
 * Checks the game's clock, its daily callbacks and the texts for durations and dates. Server times
 * go in through `tell`, which turns a local moment into what the server would send; time also
 * passes through `clock.step`. The GameLogic instance is shared, so the first test has to run
 * before anything has told the time, and later ones that need a time tell their own.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { clock } from '#engine';
import { CallFunc } from '../CallFunc.ts';
import { DateUtils } from './DateUtils.ts';
import { GameLogic, TimingObj } from './GameLogic.ts';

const logic = GameLogic.getInstance();
/**
 * Months count from 0, so `at(5, 8)` is 5 March 2024, 08:00 local time.
 */
const at = (day: number, hour: number, minute = 0) => new Date(2024, 2, day, hour, minute).getTime();
/** The server tells the time. */
const tell = (moment: number) => logic.updateServerTime(DateUtils.formatServerTime(moment));

it('the clock is unknown until the server tells the time, and then runs on', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect(logic.serverTime).toBeNaN();
  expect(warn).toHaveBeenCalledWith('此时尚未获得服务器时间，数据不准确');
  warn.mockRestore();
  tell(at(5, 8));
  clock.step(1234);
  expect(logic.serverTime).toBe(at(5, 8) + 1234);
  // Goes below zero once the moment has passed, whereas the next call stops at 0.
  expect(DateUtils.getLeftTime(at(5, 8))).toBe(-1234);
  expect(DateUtils.getLastTime(at(5, 7), 5000)).toBe(0);
  // The clock stands at 08:00:01.234, and setting hours, minutes and seconds leaves its 234 ms
  // alone.
  expect(DateUtils.getTodaySomeTimeMs(5, 0, 0)).toBe(at(5, 5) + 234);
  expect(DateUtils.getDayLeftTimeMs(at(5, 23, 59))).toBe(DateUtils.MS_PER_MINUTE);
  // Only the low 31 bits count: 2 ** 31 & 0x7fffffff is 0, which lands on the base.
  logic.updateServerTime(2 ** 31);
  expect(logic.serverTime).toBe(DateUtils.MINI_DATE_TIME_BASE);
});

it('the clock doesn’t run ahead after a rest out of sight, when the server went on telling the time', () => {
  tell(at(5, 8));
  const rest = 20 * DateUtils.MS_PER_MINUTE;
  // Pretends that 20 minutes have passed without a step. The next step brings them in, so they
  // must not be counted on top of the time told meanwhile.
  clock.sinceStep = () => rest;
  tell(at(5, 8, 20));
  expect(logic.serverTime).toBe(at(5, 8, 20));
  clock.sinceStep = () => 0;
  clock.step(rest + 16);
  expect(logic.serverTime).toBe(at(5, 8, 20) + 16);
});

describe('a timed callback', () => {
  let runs = 0;
  const timing = (more: Partial<TimingObj>) =>
    Object.assign(new TimingObj(), {
      key: 'morning',
      hours: 6,
      minutes: 0,
      seconds: 0,
      timeArea: 12 * DateUtils.MS_PER_HOUR,
      bLoop: true,
      cb: new CallFunc(() => runs++, logic),
      ...more,
    });

  // Callbacks would otherwise outlive their test in the shared instance.
  beforeEach(() => {
    logic.removeAllTiming();
    runs = 0;
  });

  it('runs once a day, at the first update within its time', () => {
    tell(at(5, 19));
    logic.addTimingCb(timing({}));
    // The same key again must not add a second run: at 06:00 the count becomes 1, not 2.
    logic.addTimingCb(timing({}));
    const seen = [at(5, 20), at(6, 5, 59), at(6, 6), at(6, 12), at(7, 7)].map(moment => {
      tell(moment);
      return runs;
    });
    expect(seen).toEqual([0, 0, 1, 1, 2]);
  });

  it('knows the next day after more than 24 hours of silence, and no new day when the clock steps back', () => {
    tell(at(5, 7));
    logic.addTimingCb(timing({}));
    tell(at(5, 7));
    // 25 hours on, the time of day has moved by only one hour, yet a new run is due.
    tell(at(6, 8));
    expect(runs).toBe(2);
    tell(at(6, 7));
    tell(at(6, 8));
    expect(runs).toBe(2);
  });

  it('that does not loop runs once and is gone', () => {
    tell(at(5, 7));
    logic.addTimingCb(timing({ bLoop: false }));
    for (const day of [5, 6]) tell(at(day, 8));
    expect(runs).toBe(1);
  });

  it('that fails keeps no other from its time', () => {
    // Counts what is queued and drops it, so an error thrown late can't upset the test run.
    const late = vi.spyOn(globalThis, 'queueMicrotask').mockImplementation(() => {});
    const broken = () => {
      throw new Error('broken');
    };
    tell(at(5, 7));
    logic.addTimingCb(timing({}));
    logic.addTimingCb(timing({ key: 'broken', cb: new CallFunc(broken, logic) }));
    tell(at(5, 8));
    expect([runs, late.mock.calls.length]).toEqual([1, 1]);
    late.mockRestore();
  });
});

describe('duration texts', () => {
  const dates = DateUtils.getInstance();
  // The rows sit at the edges: 86400 s is 24 whole hours, not more than 24, so format 4 still says
  // hours. Format 7 rounds to hours: 172740 / 3600 is 47.98, hence 48 and "2天0小时". Format 99
  // doesn't exist and gives an empty text.
  it.each([
    [1, 3725, '01:02:05'],
    [1, 360000, '100:00:00'],
    [3, 3725, '02:05'],
    [4, 65, '1分钟前'],
    [4, 86400, '24小时前'],
    [4, 90000, '1天前'],
    [5, 0, ''],
    [5, 3725, '1时02分05秒'],
    [5, 3600, '1时'],
    [5, 65, '1分05秒'],
    [5, 5, '05秒'],
    [5, 90061, '1天01小时'],
    [5, 86401, '1天'],
    [7, 100000, '1天4小时'],
    [7, 86401, '1天0小时'],
    [7, 86400, '24:00:00'],
    [7, 172740, '2天0小时'],
    [10, 65, '1分钟'],
    [10, 3725, '1小时'],
    [10, 90000, '1天'],
    [11, 90000, '1天'],
    [11, 86400, '24:00:00'],
    [12, 86401, '1天'],
    [12, 86400, '24:00:00'],
    [13, 65, '01:05'],
    [13, 3725, '01:02'],
    [15, 3725, '1时02分05秒'],
    [15, 3600, '1时00分00秒'],
    [15, 65, '1分05秒'],
    [15, 0, '00秒'],
    [15, 90061, '25时01分01秒'],
    [16, 3725, '01 时 02 分 05 秒'],
    [17, 5, '5秒'],
    [17, 600, '10分钟'],
    [17, 3725, '62分5秒'],
    [18, 3725, '01时02分'],
    [18, 600, '10分'],
    [18, 59, '01分'],
    [19, 90061, '1天'],
    [19, 3725, '01时02分'],
    [19, 0, '01分'],
    [99, 5, ''],
  ])('format %i of %i s is "%s"', (format, seconds, text) => {
    expect(dates.getFormatBySecond(seconds, format as 1)).toBe(text);
  });

  it('give dates for the formats that take a moment', () => {
    const moment = DateUtils.getDatas('2024-3/5 08:07:09').getTime() / 1000;
    const texts = ([2, 6, 9, 14] as const).map(format => dates.getFormatBySecond(moment, format));
    expect(texts).toEqual(['2024-3-5 08:07:09', '03-05 08:07', '2024.3.5', '2024-3-5 08:07']);
    // These numbers belong to a table of their own: 2 is "03.05" here but a full date with clock
    // above.
    expect([1, 2, 3, 4, 5].map(format => dates.getFormatByTimeStamp(moment, format))).toEqual([
      '03月05日',
      '03.05',
      '2024.03.05',
      '2024年03月05日',
      '08:07',
    ]);
  });

  it('take options, parts and templates', () => {
    expect(dates.getFormatBySecond(65, 10, true)).toBe('1分');
    expect(dates.getFormatBySecond(3725, 18, '小时')).toBe('01小时02分');
    expect(dates.getFormatBySecond(90061, 8)).toEqual({ day: 1, hours: 1, minute: 1, second: 1 });
    expect(DateUtils.fillTimeToStr(90061000, '{3}:{2}:{1}')).toBe('25:01:01');
    // Without {3} the hours count as minutes, 60 + 1 = 61, and only the first {2} is filled.
    expect(DateUtils.fillTimeToStr(90061000, '{4}天{2}分{2}', false)).toBe('1天61分{2}');
  });
});
