import { timeOfDay } from '#core/time/localTime';
import type { DailyAwardConf } from '../rows/welfare.ts';

/** A gift lies at the window for some hours; afterwards it can be made up. Server and client go by the same hours. */
export enum eGiftState {
  EARLY = 1,
  OPEN = 2,
  OVER = 3,
}

/** How one is fetched. */
export enum eGiftClaim {
  IN_TIME = 1,
  LATER = 2,
}

/** A day begins at five. */
const DAWN = 5;

/** Monday is 1, Sunday 7. */
export function weekdayOf(moment: Date): number {
  const day = moment.getDay() - (moment.getHours() < DAWN ? 1 : 0);
  return day > 0 ? day : day + 7;
}

/** At a moment in milliseconds. From midnight until the day begins, yesterday's gifts are all over. */
export function giftStateAt(moment: number, { startTime, endTime }: DailyAwardConf): eGiftState {
  if (moment < timeOfDay(moment, DAWN, 0, 0) || moment > at(moment, endTime)) return eGiftState.OVER;
  return moment < at(moment, startTime) ? eGiftState.EARLY : eGiftState.OPEN;
}

function at(moment: number, time: string): number {
  const [hours, minutes, seconds] = time.split(':').map(Number);
  return timeOfDay(moment, hours!, minutes!, seconds!);
}
