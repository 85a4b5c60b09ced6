import { SingtonClass } from '../SingtonClass.ts';
import {
  type DayTime,
  dateText,
  durationText,
  fillTimeToStr,
  splitSeconds,
  TimeFormat,
  timeArr,
  two,
} from './dateTexts.ts';
import { GameLogic } from './GameLogic.ts';
import * as time from './localTime.ts';

declare module '#core/App' {
  interface Services {
    DateUtils: DateUtils;
  }
}

/** Times in milliseconds since 1970, in the device's time zone; "now" is always the server's clock. */
export class DateUtils extends SingtonClass {
  static readonly MS_PER_SECOND = time.MS_PER_SECOND;
  static readonly MS_PER_MINUTE = time.MS_PER_MINUTE;
  static readonly MS_PER_HOUR = time.MS_PER_HOUR;
  static readonly MS_PER_DAY = time.MS_PER_DAY;
  static readonly MINI_DATE_TIME_BASE = time.MINI_DATE_TIME_BASE;
  static readonly timeArr = timeArr;
  static readonly fillTimeToStr = fillTimeToStr;

  /** The server's seconds since 2010 as client time. */
  static readonly formatClientTime = time.clientTime;

  static readonly getDatas = time.readDate;

  static formatServerTime(ms: number): number {
    return (ms - time.MINI_DATE_TIME_BASE) / time.MS_PER_SECOND;
  }

  /** What is left of a span that began at `start`: 0 once it has passed. */
  static getLastTime(start: number, duration: number): number {
    return Math.max(0, DateUtils.getLeftTime(start + duration));
  }

  /** The time until `end`; negative once it has passed. */
  static getLeftTime(end: number): number {
    return end - serverTime();
  }

  /** The time from a moment to the next local midnight. */
  static getDayLeftTimeMs(moment: number): number {
    const d = new Date(moment);
    const passed =
      d.getHours() * time.MS_PER_HOUR +
      d.getMinutes() * time.MS_PER_MINUTE +
      d.getSeconds() * time.MS_PER_SECOND +
      d.getMilliseconds();
    return time.MS_PER_DAY - passed;
  }

  /** That time of today, with the milliseconds that the server's clock shows at present. */
  static getTodaySomeTimeMs(hours: number, minutes: number, seconds: number): number {
    return time.timeOfDay(serverTime(), hours, minutes, seconds);
  }

  /** A duration, in seconds. */
  getFormatBySecond(seconds: number, format: typeof TimeFormat.PARTS): DayTime;
  getFormatBySecond(seconds: number, format?: TimeFormat, option?: string | boolean): string;
  getFormatBySecond(
    seconds: number,
    format: TimeFormat = TimeFormat.CLOCK,
    option?: string | boolean,
  ): DayTime | string {
    return format === TimeFormat.PARTS ? splitSeconds(seconds) : durationText(seconds, format, option);
  }

  /** The date of a moment, in seconds since 1970, in one of the formats 1 to 6. */
  getFormatByTimeStamp(seconds: number, format = 1): string {
    return dateText(seconds, format);
  }

  fullDoubleNum(value: number): string {
    return two(value);
  }
}

function serverTime(): number {
  return GameLogic.getInstance().serverTime;
}
