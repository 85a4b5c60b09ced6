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

/** When a day begins. */
export const startOf = (day: number) => day * DAY + 5 * HOUR;

/** Weeks begin with Monday, at the same hour. */
export const weekOf = (day = dayOf()) => Math.floor((day + 4) / 7);

/** Whether there was a Monday among the days that have begun. */
export const isNewWeek = (days: number) => weekOf() > weekOf(dayOf() - days);

/** Months, counted on through the years, begin at that hour too. */
export function monthOf(time = seconds()): number {
  const date = new Date(START + (time - 5 * HOUR) * 1000);
  return date.getFullYear() * 12 + date.getMonth();
}
