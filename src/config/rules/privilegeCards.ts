import type { table } from '../ConfigUtil.ts';

/** The two cards that can run side by side. */
export enum eCard {
  WEEK = 1,
  MONTH = 2,
}

/** What the cards bring all over the town: the ids of `PrivilegeBonusTypeConf`. */
export enum eBonus {
  OUTFITS = 1,
  LADDER_PRIZES = 5,
  WISH_ADVERTS = 6,
  TOKEN_PACKS = 7,
  TRIAL_CHALLENGES = 9,
  MAKE_UP_DAYS = 10,
  LADDER_CHALLENGES = 11,
  /** More energy for the gift game. */
  ENERGY_ADVERTS = 12,
  TRIPS = 13,
  DOUBLED_DAYS = 14,
  TOUCHES = 15,
  /** What a missed gift of the day costs, in tenths of its price. */
  MISSED_GIFTS = 16,
}

export interface CardDays {
  weekCardDays: number;
  monthCardDays: number;
}

/** The outfits that come with a card, for as long as it runs. All others can always be worn. */
const PLANS: Readonly<Record<number, keyof CardDays>> = { 101: 'weekCardDays', 102: 'monthCardDays' };

export function canWearPlan(planId: number, cards: CardDays | undefined): boolean {
  const days = PLANS[planId];
  return !days || (cards?.[days] ?? 0) > 0;
}

/** The client reads "no card in particular" as this. */
export const ANY_CARD = 0;

/**
 * What the running cards add to a limit: the sum of one parameter of that bonus, of both cards or of one. The server
 * goes by it and the player sees it: each brings its own tables.
 */
export function bonusOfCards(
  find: typeof table,
  cards: CardDays | undefined,
  bonusId: eBonus,
  only: eCard | typeof ANY_CARD = ANY_CARD,
  parameter = 0,
): number {
  const days = { [eCard.WEEK]: cards?.weekCardDays ?? 0, [eCard.MONTH]: cards?.monthCardDays ?? 0 };
  return [eCard.WEEK, eCard.MONTH]
    .filter(card => days[card] > 0 && (only === ANY_CARD || only === card))
    .flatMap(card => find('PrivilegeCardConf')?.[card]?.bonuses ?? [])
    .reduce((sum, { id, p }) => sum + (id === bonusId ? (p[parameter] ?? 0) : 0), 0);
}
