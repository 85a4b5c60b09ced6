import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';

/** The privilege cards' bonus for wish tokens: packs of ten a week, and what they cost in tenths of the price. */
const BONUS = 7;
const PACKS = 0;
const TENTHS = 1;
const WEEK_CARD = 1;
const MONTH_CARD = 2;

/** A week or month card is running. */
export function hasCard(): boolean {
  const { weekCardDays = 0, monthCardDays = 0 } = App.getModel('WeifareModel').getPrivilegeCardInfo() ?? {};
  return weekCardDays > 0 || monthCardDays > 0;
}

/** What is left of a price, in tenths: with the player's own card, else with the month card. 10 when no card helps. */
export function discountTenths(): number {
  const { weekCardDays = 0, monthCardDays = 0 } = App.getModel('WeifareModel').getPrivilegeCardInfo() ?? {};
  const own = monthCardDays > 0 ? MONTH_CARD : weekCardDays > 0 ? WEEK_CARD : null;
  if (own) return WeifareConfHelp.getMonthCardBuff(BONUS, own, TENTHS) || 10;
  const offered = WeifareConfHelp.getPrivilegeCardConf(MONTH_CARD)?.bonuses.filter(({ id }) => id === BONUS) ?? [];
  return offered.reduce((sum, { p }) => sum + p[TENTHS]!, 0) || 10;
}

/** The packs that the player's cards make cheaper each week. */
export function weeklyPacks(): number {
  return WeifareConfHelp.getMonthCardBuff(BONUS, 0, PACKS);
}

/** Whole coins, rounded up. In tenths, since a fraction such as 0.3 is never quite exact. */
export function discounted(price: number, tenths: number): number {
  return Math.ceil((price * tenths) / 10);
}
