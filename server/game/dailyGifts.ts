/*
 * Hands out the gifts of the weekday, each once a day. A gift is free while its window is open;
 * afterwards it is made up by paying, with the month card, or through an advert. All ways look the
 * gift up with `waiting` and end in `give`, which notes it, tells the client and then awards it.
 * The counters of paid and free make-ups lie in the same state as the ids taken, and the new day
 * clears them together.
 */
import { AdType } from '#config/AdType';
import type { DailyAwardConf } from '#config/rows/welfare';
import { eGiftClaim, eGiftState, giftStateAt, weekdayOf } from '#config/rules/dailyGifts';
import { eBonus, eCard } from '#config/rules/privilegeCards';
import { discounted } from '#config/rules/tokenPacks';
import { SystemInfo } from '#config/SystemInfo';
import type { SDailyAwardInfo } from '#proto/gen/welfare';
import { ProtoMap } from '#proto/ProtoMap';
import { award, pay, tell } from '../belongings.ts';
import { cardBonus } from '../cardBonus.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built, isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { adverts } from './comm.ts';
import { pleaseFavourite } from './fetter.ts';

declare module '../feature.ts' {
  interface PlayerState {
    dailyGifts: SDailyAwardInfo;
  }
}

/**
 * A function, so that each player and each day gets a new `awardedIds`; `give` pushes into that
 * list.
 */
const nothingYet = (): SDailyAwardInfo => ({ awardedIds: [], freeAwardCnt: 0, costAwardCnt: 0 });

built.add(SystemInfo.WEIFARE_DAILY_GIFT);

/** Three gifts a day at the window, each for some hours; missed ones can be made up until the day ends. */
export default feature({
  name: 'dailyGifts',
  create: nothingYet,
  enter: tellGifts,

  newDay(player) {
    Object.assign(player.state('dailyGifts'), nothingYet());
    tellGifts(player);
  },

  requests: [
    on(ProtoMap.welfareGetAward, (player, { type, dailyAwardId: id }) => {
      if (type === eGiftClaim.IN_TIME) {
        const gift = waiting(player, id, eGiftState.OPEN);
        if (!gift) return refuse(player, id);
        give(player, gift);
        // Only a gift taken in time pleases the favourite; one made up later doesn't.
        pleaseFavourite(player, gift.fetter);
      } else if (type === eGiftClaim.LATER) {
        const gift = waiting(player, id, eGiftState.OVER);
        if (!gift) return refuse(player, id);
        // Paid before it is given: when `payFor` fails it has already told her why.
        if (payFor(player, gift)) give(player, gift);
      }
    }),
  ],
});

adverts.set(AdType.DAILY_GIFT, (player, [id]) => {
  const state = player.state('dailyGifts');
  const gift = waiting(player, Number(id), eGiftState.OVER);
  // False keeps a coupon from being spent when nothing is waiting or the day's free make-ups are
  // used up.
  if (!gift || state.freeAwardCnt >= table('WelfareMiscConf').freeAwardCnt) return false;
  // Counted before `give`, which sends the state to the client.
  state.freeAwardCnt++;
  give(player, gift);
  return true;
});

/**
 * Looks only in today's row, so a gift missed yesterday can't be reached by its id.
 */
const giftOf = (id: number) => table('DailyAwardConf')[weekdayOf(new Date())]?.[id];

/** One of today's gifts that she hasn't taken, if that is how it stands at this hour. */
function waiting(player: Player, id: number, state: eGiftState): DailyAwardConf | undefined {
  const gift = giftOf(id);
  if (!gift || !isOpen(player, SystemInfo.WEIFARE_DAILY_GIFT)) return undefined;
  if (player.state('dailyGifts').awardedIds.includes(id)) return undefined;
  return giftStateAt(Date.now(), gift) === state ? gift : undefined;
}

/** A window may close while she is still being asked something. */
const WHY_NOT = {
  [eGiftState.EARLY]: '未到规定时间',
  [eGiftState.OPEN]: '现在不用补领，直接领就好',
  [eGiftState.OVER]: '时间过了，可以补领',
};

/**
 * Silent for an unknown gift or one already taken, as after a second tap.
 */
function refuse(player: Player, id: number): void {
  const gift = giftOf(id);
  const isTaken = player.state('dailyGifts').awardedIds.includes(id);
  if (gift && !isTaken) tell(player, WHY_NOT[giftStateAt(Date.now(), gift)]);
}

/** The month card pays for all of them. */
function payFor(player: Player, { cost: [price] }: DailyAwardConf): boolean {
  const state = player.state('dailyGifts');
  // With the month card neither the price nor the daily limit is looked at, and the counter stays
  // as it is.
  if (player.state('privilegeCards').monthCardDays > 0) return true;
  // The price in tenths: no bonus gives 0, which becomes 10, the full price.
  const tenths = cardBonus(player, eBonus.MISSED_GIFTS, eCard.WEEK) || 10;
  // The limit comes before `pay`, so nothing is taken from her for a make-up that she can't have.
  if (!price || state.costAwardCnt >= table('WelfareMiscConf').costAwardCnt) tell(player, '次数不足');
  else if (!pay(player, { ...price, count: discounted(price.count, tenths) })) tell(player, '余额不足');
  else {
    state.costAwardCnt++;
    return true;
  }
  return false;
}

/** Told first, so that the client knows whose points to show after the gift. */
function give(player: Player, { dailyAwardId, awards }: DailyAwardConf): void {
  player.state('dailyGifts').awardedIds.push(dailyAwardId);
  tellGifts(player);
  award(player, awards);
}

function tellGifts(player: Player): void {
  player.push(ProtoMap.welfareDailyAwardInfo, player.state('dailyGifts'));
}
