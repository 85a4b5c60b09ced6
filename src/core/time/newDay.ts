import { DateUtils } from './DateUtils.ts';
import { GameLogic } from './GameLogic.ts';

/** Whether a day of the game, which begins at five, has begun since that moment. None (0) counts as long ago. */
export function isNewDaySince(moment: number): boolean {
  const five = DateUtils.getTodaySomeTimeMs(5, 0, 0);
  return !moment || (five > moment && GameLogic.getInstance().serverTime >= five);
}
