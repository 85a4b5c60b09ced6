import { eCharge } from '#config/chargeTypes';
import type { TimeLimitGiftConf } from '#config/rows/welfare';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { feature } from '../feature.ts';
import type { Player } from '../Player.ts';
import { isOpen } from '../systems.ts';
import { table } from '../tables.ts';
import { DAY, dayOf, seconds } from '../time.ts';
import { products } from './charges.ts';

declare module '../feature.ts' {
  interface PlayerState {
    limitedGifts: LimitedGiftsState;
  }
}

interface Offer {
  id: number;
  /** 0 for none. */
  endTime: number;
}

export interface LimitedGiftsState {
  /** The day on which she could first buy anything. */
  firstDay: number;
  /** Those that lie there now, and all that have ever done. */
  gifts: Offer[];
  offered: number[];
}

/** Gifts for money, each of which is offered once, some of them not for long. */
export default feature({
  name: 'limitedGifts',
  create: () => ({ firstDay: 0, gifts: [], offered: [] }),

  age(state, seconds) {
    if (state.firstDay) state.firstDay -= Math.round(seconds / DAY);
    for (const gift of state.gifts) if (gift.endTime) gift.endTime -= seconds;
  },

  /** Whole, also when it is empty: what comes later counts as new. */
  enter(player) {
    change(player);
    tellGifts(player);
  },

  /** Only what has changed is told: each time the client notes it as seen or not. */
  beat(player) {
    if (change(player)) tellGifts(player);
  },
});

/** Takes away what is over, and lays down what is due. */
function change(player: Player): boolean {
  if (!isOpen(player, SystemInfo.WEIFARE_RECHARGE)) return false;
  const state = player.state('limitedGifts');
  const now = seconds();
  state.firstDay ||= dayOf();
  const left = state.gifts.filter(({ endTime }) => !endTime || endTime > now);
  const isDue = ({ id, day }: TimeLimitGiftConf) => !state.offered.includes(id) && dayOf() >= state.firstDay + day;
  const due = Object.values(table('TimeLimitGiftConf')).filter(isDue);
  const hasChanged = left.length < state.gifts.length || due.length > 0;
  state.gifts = [...left, ...due.map(({ id, lasts }) => ({ id, endTime: lasts && now + lasts }))];
  state.offered.push(...due.map(({ id }) => id));
  return hasChanged;
}

function tellGifts(player: Player): void {
  player.push(ProtoMap.actorTimeLimitGift, { gifts: player.state('limitedGifts').gifts });
}

const giftOf = (chargeId: number) => Object.values(table('TimeLimitGiftConf')).find(gift => gift.chargeId === chargeId);

products.set(eCharge.LIMITED_GIFT, {
  isGone(player, { id }) {
    const offer = player.state('limitedGifts').gifts.find(gift => gift.id === giftOf(id)?.id);
    return !offer || (offer.endTime > 0 && offer.endTime <= seconds());
  },
  awards: (_player, { id }) => giftOf(id)?.awards ?? [],
  sold(player, { id }) {
    const state = player.state('limitedGifts');
    state.gifts = state.gifts.filter(gift => gift.id !== giftOf(id)?.id);
    tellGifts(player);
  },
});
