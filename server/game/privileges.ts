import { eCharge } from '#config/chargeTypes';
import { type CardDays, eCard } from '#config/rules/privilegeCards';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award, tell } from '../belongings.ts';
import { cardBonus, dailyShares } from '../cardBonus.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';
import { dayOf, monthOf, startOf } from '../time.ts';
import { products } from './charges.ts';
import { takeOffPlan } from './closet.ts';
import { lendFrame, takeFrame } from './profile.ts';

declare module '../feature.ts' {
  interface PlayerState {
    privilegeCards: PrivilegesState;
  }
}

export interface PrivilegesState extends CardDays {
  isWeekCardAwarded: boolean;
  isMonthCardAwarded: boolean;
  /** The months, of all years, whose extra award she has taken. */
  exAwards: number[];
}

built.add(SystemInfo.WEIFARE_MONTH_CARD);

/** Where a card's state is kept, and what can be worn while it runs. */
const CARDS = {
  [eCard.WEEK]: { days: 'weekCardDays', isAwarded: 'isWeekCardAwarded', plan: 101, frame: 8 },
  [eCard.MONTH]: { days: 'monthCardDays', isAwarded: 'isMonthCardAwarded', plan: 102, frame: 9 },
} as const;
const kinds = Object.values(CARDS);

/** The two privilege cards: a gift each day, one more in each month, and bonuses all over the town. */
export default feature({
  name: 'privilegeCards',
  create: () => ({
    weekCardDays: 0,
    isWeekCardAwarded: false,
    monthCardDays: 0,
    isMonthCardAwarded: false,
    exAwards: [],
  }),

  enter: tellCards,

  newDay(player, days) {
    const state = player.state('privilegeCards');
    for (const card of kinds) {
      const wasRunning = state[card.days] > 0;
      state[card.days] = Math.max(0, state[card.days] - days);
      state[card.isAwarded] = false;
      if (!wasRunning || state[card.days]) continue;
      takeFrame(player, card.frame);
      takeOffPlan(player, card.plan);
    }
    tellCards(player);
  },

  requests: [
    on(ProtoMap.actorPrivilegeCardAward, (player, { type }) => {
      const card = CARDS[type as eCard];
      const state = player.state('privilegeCards');
      if (!card || !state[card.days]) return tell(player, '这张卡还没有生效');
      if (state[card.isAwarded]) return;
      state[card.isAwarded] = true;
      tellCards(player);
      award(player, table('PrivilegeCardConf')[type]!.awards);
    }),
    on(ProtoMap.actorPrivilegeExAward, (player, { month }) => {
      const state = player.state('privilegeCards');
      const now = monthOf();
      const row = table('PrivilegeExAwardConf')[month];
      if (!row || month !== calendarMonth(now)) return tell(player, '每个月只能领当月的赠礼');
      if (!state.monthCardDays) return tell(player, '星耀卡还没有生效');
      if (state.exAwards.includes(now)) return;
      state.exAwards.push(now);
      tellCards(player);
      award(player, row.award);
    }),
  ],
});

const calendarMonth = (month: number) => (month % 12) + 1;
const yearOf = (month: number) => Math.floor(month / 12);

function tellCards(player: Player): void {
  const { exAwards, ...cards } = player.state('privilegeCards');
  const thisYear = exAwards.filter(month => yearOf(month) === yearOf(monthOf()));
  player.push(ProtoMap.actorPrivilegeCard, { ...cards, exAwardedMonths: thisYear.map(calendarMonth) });
}

const cardOf = (chargeId: number) =>
  Object.values(table('PrivilegeCardConf')).find(card => card.chargeId === chargeId)!;

products.set(eCharge.CARD, {
  isGone(player, { id }) {
    const { type, maxDay } = cardOf(id);
    return player.state('privilegeCards')[CARDS[type as eCard].days] >= maxDay;
  },
  sold(player, { id }) {
    const { type, days } = cardOf(id);
    const card = CARDS[type as eCard];
    const state = player.state('privilegeCards');
    const isNew = !state[card.days];
    state[card.days] += days;
    lendFrame(player, card.frame, startOf(dayOf() + state[card.days]));
    tellCards(player);
    if (isNew) for (const [bonus, add] of dailyShares) add(player, cardBonus(player, bonus, type));
  },
});
