import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { TOKEN_PACKS } from '#config/tokenPacks';
import { App } from '#core/App';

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
  if (own) return WeifareConfHelp.getMonthCardBuff(TOKEN_PACKS.bonus, own, TOKEN_PACKS.tenths) || 10;
  const offered =
    WeifareConfHelp.getPrivilegeCardConf(MONTH_CARD)?.bonuses.filter(({ id }) => id === TOKEN_PACKS.bonus) ?? [];
  return offered.reduce((sum, { p }) => sum + p[TOKEN_PACKS.tenths]!, 0) || 10;
}

/** The packs that the player's cards make cheaper each week. */
export function weeklyPacks(): number {
  return WeifareConfHelp.getMonthCardBuff(TOKEN_PACKS.bonus, 0, TOKEN_PACKS.packs);
}
