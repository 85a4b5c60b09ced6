import { DateUtils } from './DateUtils.ts';
import { GameLogic } from './GameLogic.ts';

/** Whether a day of the game, which begins at five, has begun since that moment. None (0) counts as long ago. */
export function isNewDaySince(moment: number): boolean {
  const five = DateUtils.getTodaySomeTimeMs(5, 0, 0);
  return !moment || (five > moment && GameLogic.getInstance().serverTime >= five);
}

/** When the game's day began to which a moment belongs: at five, that morning or the one before. */
export function dayStart(moment: number): number {
  const five = new Date(moment).setHours(5, 0, 0, 0);
  return moment < five ? five - DateUtils.MS_PER_DAY : five;
}
