import { MS_PER_DAY, MS_PER_HOUR, MS_PER_MINUTE, MS_PER_SECOND } from './localTime.ts';

export interface DayTime {
  day: number;
  hours: number;
  minute: number;
  second: number;
}

/** In two digits; larger numbers in full. */
export function two(value: number): string {
  return value < 10 ? `0${value}` : `${value}`;
}

export function splitSeconds(seconds: number): DayTime {
  return {
    day: Math.trunc(seconds / 86400),
    hours: Math.trunc(seconds / 3600) % 24,
    minute: Math.trunc(seconds / 60) % 60,
    second: Math.trunc(seconds % 60),
  };
}

/** The length of the units that the placeholders {0} to {4} stand for. */
export const timeArr: readonly number[] = [1, MS_PER_SECOND, MS_PER_MINUTE, MS_PER_HOUR, MS_PER_DAY];

/** Fills "{4}" to "{0}" with days, hours, minutes, seconds and milliseconds. A unit left out counts in the next. */
export function fillTimeToStr(ms: number, template: string, pad = true): string {
  let text = template;
  let left = ms;
  for (let unit = timeArr.length - 1; unit >= 0; unit--) {
    const placeholder = `{${unit}}`;
    if (!text.includes(placeholder)) continue;
    const value = Math.trunc(left / timeArr[unit]!);
    left -= value * timeArr[unit]!;
    text = text.replace(placeholder, pad && unit < 4 && value >= 0 ? two(value) : `${value}`);
  }
  return text;
}

/** How a duration is written. Those with DATE take the seconds since 1970. */
export const TimeFormat = {
  /** "26:05:07" */
  CLOCK: 1,
  DATE_AND_CLOCK: 2,
  /** "05:07", without the hours. */
  MINUTES: 3,
  /** "3天前" */
  AGO: 4,
  /** "2天05小时", below a day "5时07分09秒" */
  DAYS_OR_UNITS: 5,
  SHORT_DATE: 6,
  /** "2天5小时", up to a day the clock */
  DAYS_OR_CLOCK: 7,
  /** Not a text: its units. */
  PARTS: 8,
  DOTTED_DATE: 9,
  /** "3天": the largest unit */
  ROUGH: 10,
  /** "2天", up to 24 whole hours the clock */
  WHOLE_DAYS: 11,
  /** The same, up to a day. */
  WHOLE_DAYS_AFTER_ONE: 12,
  /** "05:07": hours and minutes, or minutes and seconds */
  SHORT_CLOCK: 13,
  DATE: 14,
  /** "26时05分07秒", without what is zero in front */
  UNITS: 15,
  /** "26 时 05 分 07 秒" */
  WIDE: 16,
  /** "65分7秒" */
  MINUTE_UNITS: 17,
  /** "26时05分", at least a minute */
  HOURS_AND_MINUTES: 18,
  /** "2天", "05时07分" */
  DAYS_OR_HOURS: 19,
} as const;
export type TimeFormat = (typeof TimeFormat)[keyof typeof TimeFormat];

type Format = (seconds: number, option?: string | boolean) => string;

function clockText(seconds: number): string {
  return fillTimeToStr(seconds * MS_PER_SECOND, '{3}:{2}:{1}');
}

function date(text: (date: Date) => string): Format {
  return seconds => text(new Date(seconds * MS_PER_SECOND));
}

function wholeHours(seconds: number): number {
  return Math.trunc(seconds / 3600);
}

/** "… days", "… hours" or "… minutes": only the largest unit. */
function rough(seconds: number, days: string, hours: string, minutes: string): string {
  const h = wholeHours(seconds);
  if (h > 24) return `${Math.trunc(h / 24)}${days}`;
  return h >= 1 ? `${h}${hours}` : `${splitSeconds(seconds).minute}${minutes}`;
}

/** All but the one that gives no text. */
type Written = Exclude<TimeFormat, typeof TimeFormat.PARTS>;

const durations: Record<Written, Format> = {
  [TimeFormat.CLOCK]: clockText,
  [TimeFormat.DATE_AND_CLOCK]: date(d => `${ymd(d, '-')} ${hms(d)}`),
  [TimeFormat.MINUTES]: seconds => `${two(splitSeconds(seconds).minute)}:${two(splitSeconds(seconds).second)}`,
  [TimeFormat.AGO]: seconds => rough(seconds, '天前', '小时前', '分钟前'),
  [TimeFormat.DAYS_OR_UNITS](seconds) {
    if (seconds <= 0) return '';
    const { day, hours, minute, second } = splitSeconds(seconds);
    if (day) return `${day}天${hours ? `${two(hours)}小时` : ''}`;
    const s = second ? `${two(second)}秒` : '';
    if (hours) return `${hours}时${minute ? `${two(minute)}分` : ''}${s}`;
    return minute ? `${minute}分${s}` : s;
  },
  [TimeFormat.SHORT_DATE]: date(d => `${two(d.getMonth() + 1)}-${two(d.getDate())} ${hm(d)}`),
  [TimeFormat.DAYS_OR_CLOCK](seconds) {
    if (seconds <= 86400) return clockText(seconds);
    const hours = Math.round(seconds / 3600);
    return `${Math.trunc(hours / 24)}天${hours % 24}小时`;
  },
  [TimeFormat.DOTTED_DATE]: date(d => ymd(d, '.')),
  [TimeFormat.ROUGH]: (seconds, short) =>
    rough(seconds, '天', short === true ? '时' : '小时', short === true ? '分' : '分钟'),
  [TimeFormat.WHOLE_DAYS]: seconds =>
    wholeHours(seconds) > 24 ? `${splitSeconds(seconds).day}天` : clockText(seconds),
  [TimeFormat.WHOLE_DAYS_AFTER_ONE]: seconds =>
    seconds > 86400 ? `${splitSeconds(seconds).day}天` : clockText(seconds),
  [TimeFormat.SHORT_CLOCK](seconds) {
    const { minute, second } = splitSeconds(seconds);
    const h = wholeHours(seconds);
    return h ? `${two(h)}:${two(minute)}` : `${two(minute)}:${two(second)}`;
  },
  [TimeFormat.DATE]: date(d => `${ymd(d, '-')} ${hm(d)}`),
  [TimeFormat.UNITS](seconds) {
    if (seconds <= 0) return '00秒';
    const { minute, second } = splitSeconds(seconds);
    const h = wholeHours(seconds);
    if (h) return `${h}时${two(minute)}分${two(second)}秒`;
    return minute ? `${minute}分${two(second)}秒` : `${two(second)}秒`;
  },
  [TimeFormat.WIDE](seconds, hours = ' 时 ') {
    const { minute, second } = splitSeconds(seconds);
    return `${two(wholeHours(seconds))}${hours}${two(minute)} 分 ${two(second)} 秒`;
  },
  [TimeFormat.MINUTE_UNITS](seconds) {
    if (seconds <= 0) return '0秒';
    const minutes = Math.trunc(seconds / 60);
    const { second } = splitSeconds(seconds);
    if (!minutes) return `${second}秒`;
    return second ? `${minutes}分${second}秒` : `${minutes}分钟`;
  },
  [TimeFormat.HOURS_AND_MINUTES](seconds, hours = '时') {
    const { minute } = splitSeconds(seconds);
    const h = wholeHours(seconds);
    return h ? `${two(h)}${hours}${two(minute)}分` : minutesAtLeastOne(minute);
  },
  [TimeFormat.DAYS_OR_HOURS](seconds) {
    const { day, hours, minute } = splitSeconds(seconds);
    if (day) return `${day}天`;
    return hours ? `${two(hours)}时${two(minute)}分` : minutesAtLeastOne(minute);
  },
};

const dates: Record<number, Format> = {
  1: date(d => `${two(d.getMonth() + 1)}月${two(d.getDate())}日`),
  2: date(d => `${two(d.getMonth() + 1)}.${two(d.getDate())}`),
  3: date(d => `${d.getFullYear()}.${two(d.getMonth() + 1)}.${two(d.getDate())}`),
  4: date(d => `${d.getFullYear()}年${two(d.getMonth() + 1)}月${two(d.getDate())}日`),
  5: date(hm),
  6: date(d => `${two(d.getMonth() + 1)}.${two(d.getDate())}`),
};

/** A duration in seconds as text; those with DATE take the seconds since 1970. */
export function durationText(seconds: number, format: Written, option?: string | boolean): string {
  return durations[format]?.(seconds, option) ?? '';
}

/** The date of a moment, in seconds since 1970, as text. */
export function dateText(seconds: number, format: number): string {
  return dates[format]?.(seconds) ?? '';
}

function minutesAtLeastOne(minute: number): string {
  return minute > 1 ? `${two(minute)}分` : '01分';
}

function ymd(d: Date, between: string): string {
  return [d.getFullYear(), d.getMonth() + 1, d.getDate()].join(between);
}

function hm(d: Date): string {
  return `${two(d.getHours())}:${two(d.getMinutes())}`;
}

function hms(d: Date): string {
  return `${hm(d)}:${two(d.getSeconds())}`;
}
