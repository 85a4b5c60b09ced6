import { AdType } from '#config/AdType';
import { DOUBLING_CARDS, type SignInConf } from '#config/rows/welfare';
import { eBonus } from '#config/rules/privilegeCards';
import { SystemInfo } from '#config/SystemInfo';
import type { SSignInInfo } from '#proto/gen/welfare';
import { ProtoMap } from '#proto/ProtoMap';
import { award, pay, tell, times } from '../belongings.ts';
import { cardBonus } from '../cardBonus.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { dayOf, monthOf } from '../time.ts';
import { giveLook } from './airship.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    signIn: SignInState;
  }
}

export interface SignInState extends SSignInInfo {
  /** The month that the days which she has made up belong to. */
  month: number;
}

/** Today's day, or the next one that she has missed. */
enum eSignIn {
  TODAY = 1,
  MISSED = 2,
}

built.add(SystemInfo.WEIFARE).add(SystemInfo.WEIFARE_SIGN_IN);

/** A day of the calendar for every day on which she comes. Some that she has missed can be made up each month. */
export default feature({
  name: 'signIn',
  create: start => ({
    signInDays: start === 'new' ? 0 : 34,
    freeSignInCnt: 0,
    costSignInCnt: 0,
    isTodaySigned: false,
    month: monthOf(),
  }),

  enter: tellDays,

  newDay(player) {
    player.state('signIn').isTodaySigned = false;
    tellDays(player);
  },

  requests: [
    on(ProtoMap.welfareSignIn, (player, { type }) => {
      if (type === eSignIn.TODAY) signToday(player);
      else if (type !== eSignIn.MISSED) return;
      else if (!hasMissed(player)) tell(player, '现在没有要补签的日子');
      else if (payForDay(player)) sign(player);
    }),
  ],
});

adverts.set(AdType.SIGN_IN, player => {
  const state = thisMonth(player);
  if (!hasMissed(player) || state.freeSignInCnt >= table('WelfareMiscConf').freeSignInCnt) return false;
  state.freeSignInCnt++;
  sign(player);
  return true;
});

function signToday(player: Player): void {
  const state = player.state('signIn');
  if (!isOpen(player, SystemInfo.WEIFARE_SIGN_IN)) return tell(player, '签到还没有开放');
  if (state.isTodaySigned) return;
  if (!nextDay(player)) return tell(player, '整床被子都缝满了');
  state.isTodaySigned = true;
  sign(player);
}

/** Each costs more than the one before. */
function payForDay(player: Player): boolean {
  const state = thisMonth(player);
  const [price] = table('SignInReplenishConf')[state.costSignInCnt + 1]?.cost ?? [];
  const most = table('WelfareMiscConf').costSignInCnt + cardBonus(player, eBonus.MAKE_UP_DAYS);
  if (!price || state.costSignInCnt >= most) tell(player, '次数不足');
  else if (!pay(player, price)) tell(player, '余额不足');
  else {
    state.costSignInCnt++;
    return true;
  }
  return false;
}

const nextDay = (player: Player) => table('SignInConf')[player.state('signIn').signInDays + 1];

/** Missed days begin to count once today's is signed. */
function hasMissed(player: Player): boolean {
  const { isTodaySigned, signInDays } = player.state('signIn');
  const daysHere = dayOf() - dayOf(player.file.createdAt) + 1;
  return isTodaySigned && signInDays < daysHere && nextDay(player) !== undefined;
}

function sign(player: Player): void {
  const row = nextDay(player)!;
  player.state('signIn').signInDays++;
  award(player, times(row.awards, isDoubled(player, row) ? 2 : 1));
  if (nextDay(player)?.month !== row.month) giveLook(player);
  tellDays(player);
}

function isDoubled(player: Player, { doubleType = 0 }: SignInConf): boolean {
  return DOUBLING_CARDS[doubleType].some(card => cardBonus(player, eBonus.DOUBLED_DAYS, card) > 0);
}

/** With what she has made up in this month. */
function thisMonth(player: Player): SignInState {
  const state = player.state('signIn');
  const month = monthOf();
  if (state.month !== month) Object.assign(state, { month, freeSignInCnt: 0, costSignInCnt: 0 });
  return state;
}

function tellDays(player: Player): void {
  player.push(ProtoMap.welfareSignInInfo, thisMonth(player));
}
