import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { ANY_CARD, eBonus, eCard } from '#config/rules/privilegeCards';
import { TOKEN_PACKS } from '#config/rules/tokenPacks';
import { App } from '#core/App';

/** The card that the player has; with both the month card. */
function ownCard(): eCard | null {
  const { weekCardDays = 0, monthCardDays = 0 } = App.getModel('WeifareModel').getPrivilegeCardInfo() ?? {};
  return monthCardDays > 0 ? eCard.MONTH : weekCardDays > 0 ? eCard.WEEK : null;
}

export const hasCard = () => ownCard() !== null;

/** The card that the discount comes with: without any she is told of the month card. */
export const discountCard = () => ownCard() ?? eCard.MONTH;

/** What is left of a price, in tenths: with the player's own card, else with the month card. 10 when no card helps. */
export function discountTenths(): number {
  const own = ownCard();
  if (own) return WeifareConfHelp.getMonthCardBuff(eBonus.TOKEN_PACKS, own, TOKEN_PACKS.tenths) || 10;
  const offered =
    WeifareConfHelp.getPrivilegeCardConf(eCard.MONTH)?.bonuses.filter(({ id }) => id === eBonus.TOKEN_PACKS) ?? [];
  return offered.reduce((sum, { p }) => sum + p[TOKEN_PACKS.tenths]!, 0) || 10;
}

/** The packs that the player's cards make cheaper each week. */
export function weeklyPacks(): number {
  return WeifareConfHelp.getMonthCardBuff(eBonus.TOKEN_PACKS, ANY_CARD, TOKEN_PACKS.packs);
}
