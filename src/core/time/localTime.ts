export const MS_PER_SECOND = 1000;
export const MS_PER_MINUTE = 60 * MS_PER_SECOND;
export const MS_PER_HOUR = 60 * MS_PER_MINUTE;
export const MS_PER_DAY = 24 * MS_PER_HOUR;

/** The server counts its seconds from here: local midnight of 1 January 2010, under today's offset. */
export const MINI_DATE_TIME_BASE = Date.UTC(2010, 0, 1) + new Date().getTimezoneOffset() * MS_PER_MINUTE;

export function clientTime(serverSeconds: number): number {
  return MINI_DATE_TIME_BASE + (serverSeconds & 0x7fffffff) * MS_PER_SECOND;
}

/** The given time of day on the local date of a moment, with the milliseconds of that moment. */
export function timeOfDay(moment: number, hours: number, minutes: number, seconds: number): number {
  return new Date(moment).setHours(hours, minutes, seconds);
}

export function startOfDay(moment: number): number {
  return new Date(moment).setHours(0, 0, 0, 0);
}

/** Reads "2024-3-5 08:07:09"; "-", " ", ":" and "/" all separate. */
export function readDate(text: string): Date {
  const [year, month, day, hour, minute, second] = text.split(/[- :/]/).map(Number);
  return new Date(year!, month! - 1, day, hour, minute, second);
}
