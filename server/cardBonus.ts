import { bonusOfCards, type eBonus, type eCard } from '#config/rules/privilegeCards';
import type { Player } from './Player.ts';
import { table } from './tables.ts';

/**
 * What her privilege cards add to a limit, as the client reckons it: `touchMax + cardBonus(player, eBonus.TOUCHES)`. 0 without a
 * card. Some bonuses have a second parameter, and a few count for one card alone.
 */
export function cardBonus(player: Player, bonus: eBonus, only?: eCard, parameter?: number): number {
  return bonusOfCards(table, player.state('privilegeCards'), bonus, only, parameter);
}

/** What each day begins with is raised by these bonuses: a card that she buys adds its share on the same day. */
export const dailyShares = new Map<eBonus, (player: Player, more: number) => void>();
