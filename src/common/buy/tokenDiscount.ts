import { helper, model } from '../neighbours.ts';

/** The privilege cards' bonus for wish tokens: packs of ten a week, and what they cost in tenths of the price. */
const BONUS = 7;
const PACKS = 0;
const TENTHS = 1;
const WEEK_CARD = 1;
const MONTH_CARD = 2;

/** A week or month card is running. */
export function hasCard(): boolean {
  const { weekCardDays = 0, monthCardDays = 0 } = model('WeifareModel').getPrivilegeCardInfo?.() ?? {};
  return weekCardDays > 0 || monthCardDays > 0;
}

/** The discount in tenths: of the player's own card, else the one that the month card would give. */
export function discountTenths(): number {
  const cards = helper('WeifareConfHelp');
  const { weekCardDays = 0, monthCardDays = 0 } = model('WeifareModel').getPrivilegeCardInfo?.() ?? {};
  if (monthCardDays > 0) return cards.getMonthCardBuff?.(BONUS, MONTH_CARD, TENTHS) ?? 0;
  if (weekCardDays > 0) return cards.getMonthCardBuff?.(BONUS, WEEK_CARD, TENTHS) ?? 0;
  const offered = cards.getPrivilegeCardConf?.(MONTH_CARD)?.bonuses.filter(({ id }) => id === BONUS) ?? [];
  return offered.reduce((sum, { p }) => sum + p[TENTHS]!, 0);
}

/** The packs that the player's cards make cheaper each week. */
export function weeklyPacks(): number {
  return helper('WeifareConfHelp').getMonthCardBuff?.(BONUS, 0, PACKS) ?? 0;
}

/** Whole coins, rounded up. In tenths, since a fraction such as 0.3 is never quite exact. */
export function discounted(price: number, tenths: number): number {
  return Math.ceil((price * tenths) / 10);
}
