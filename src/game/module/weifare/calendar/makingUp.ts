import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { clientTime, MS_PER_DAY } from '#core/time/localTime';

/** How often days can still be made up this month, of how many times. */
type Left = [left: number, total: number];

/** A card that has ended takes its share along: who has used it has nothing left, not less than that. */
export function makeUps(): { paid: Left; free: Left } {
  const { costSignInCnt = 0, freeSignInCnt = 0 } = App.getModel('WeifareModel').getSignInData() ?? {};
  const left = (total: number, used: number): Left => [Math.max(0, total - used), total];
  return {
    paid: left(WeifareConfHelp.getSignInReplenishAllCount(), costSignInCnt),
    free: left(WeifareConfHelp.getWelfareMiscConf().freeSignInCnt, freeSignInCnt),
  };
}

/** The day that can be made up now: the next one, once today's is signed, unless it lies before her. */
export function missedDay(): number | undefined {
  const { isTodaySigned = false, signInDays = 0 } = App.getModel('WeifareModel').getSignInData() ?? {};
  const { paid, free } = makeUps();
  const next = signInDays + 1;
  return isTodaySigned && paid[0] + free[0] > 0 && next <= daysHere() ? next : undefined;
}

/** The days since her first morning, the one that has begun included. */
function daysHere(): number {
  const first = clientTime(Number(App.getModel('RoleModel').attrValue(AttrEnum.openServerTime) ?? 0));
  return Math.ceil((App.GameLogic.serverTime - first) / MS_PER_DAY);
}
