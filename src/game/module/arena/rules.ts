import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { eBonus } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';

const base = () => App.getModel('ArenaModel').getArenaInfo()?.base;

export const challengeCap = () =>
  ArenaConfHelp.getArenaCommConf().challengeCountMax + WeifareConfHelp.getMonthCardBuff(eBonus.LADDER_CHALLENGES);

/** Challenges of today that still bring coins. None are owed when the card has ended that gave her more. */
export function awardsLeft(): number {
  const { challengeAwardCount } = ArenaConfHelp.getArenaCommConf();
  const mostAwards = challengeAwardCount + WeifareConfHelp.getMonthCardBuff(eBonus.LADDER_PRIZES);
  return Math.max(0, mostAwards - (base()?.awardCount ?? 0));
}

export const freeRefreshesLeft = () => ArenaConfHelp.getArenaCommConf().freeRefreshCount - (base()?.refreshCount ?? 0);

/** Neither a week nor a season is being settled. */
export const isArenaOpen = () => {
  const info = base();
  return !!info && !info.isEnd && !info.weekEnding;
};

/** Who has been here often enough may leave the shows out. */
export const isFastOffered = () =>
  isArenaOpen() && (base()?.totalChallengeCount ?? 0) >= ArenaConfHelp.getArenaCommConf().challengeLock;

/** "2027.01.05", as the windows write the first and the last day of a season. */
export function dateOf(moment: string): string {
  const date = DateUtils.getDatas(moment);
  const two = (value: number) => App.DateUtils.fullDoubleNum(value);
  return `${date.getFullYear()}.${two(date.getMonth() + 1)}.${two(date.getDate())}`;
}
