/** Times on the wire are whole seconds since local midnight of 1 January 2010. */
const START = new Date(2010, 0, 1).getTime();

/** The one clock of the server. Tests step it with the client's. */
export function seconds(ms = Date.now()): number {
  return Math.floor((ms - START) / 1000);
}

export const MINUTE = 60;
export const HOUR = 3600;
export const DAY = 86_400;

/** A day begins at five in the morning. The first one is a Friday. */
export function dayOf(time = seconds()): number {
  return Math.floor((time - 5 * HOUR) / DAY);
}

const MONDAY = 3;

/** Whether there was a Monday among the days that have begun. */
export function isNewWeek(days: number): boolean {
  return days >= 7 || (dayOf() - MONDAY) % 7 < days;
}
