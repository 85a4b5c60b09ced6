/** Times on the wire are whole seconds since local midnight of 1 January 2010, under today's offset, as clients reckon. */
const start = () => Date.UTC(2010, 0, 1) + new Date().getTimezoneOffset() * 60_000;

/** A date as the tables write it, in milliseconds since 1970. */
export const momentOf = (text: string) => new Date(text.replace(' ', 'T')).getTime();

/** The one clock of the server. Tests step it with the client's. */
export function seconds(ms = Date.now()): number {
  return Math.floor((ms - start()) / 1000);
}

export const MINUTE = 60;
export const HOUR = 3600;
export const DAY = 86_400;

/** "01:00:00" */
export const clockText = (time: number) =>
  [time / HOUR, (time % HOUR) / MINUTE, time % MINUTE].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');

/** A day begins at five in the morning. The first one is a Friday. */
export function dayOf(time = seconds()): number {
  const date = dateOf(time);
  return (Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) - Date.UTC(2010, 0, 1)) / (1000 * DAY);
}

/** The calendar's date, of which the first five hours belong to the day before. */
const dateOf = (time: number) => new Date(start() + (time - 5 * HOUR) * 1000);

/** When a day begins. */
export const startOf = (day: number) => seconds(new Date(2010, 0, 1 + day, 5).getTime());

/** Weeks begin with Monday, at the same hour. */
export const weekOf = (day = dayOf()) => Math.floor((day + 4) / 7);

/** Whether there was a Monday among the days that have begun. */
export const isNewWeek = (days: number) => weekOf() > weekOf(dayOf() - days);

/** Months, counted on through the years, begin at that hour too. */
export function monthOf(time = seconds()): number {
  const date = dateOf(time);
  return date.getFullYear() * 12 + date.getMonth();
}
