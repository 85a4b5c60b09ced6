import { TARGET } from '#content/ids/targets';
import { did, didToday } from '../deeds.ts';
import { feature } from '../feature.ts';
import type { Player } from '../Player.ts';
import { seconds } from '../time.ts';

declare module '../feature.ts' {
  interface PlayerState {
    deeds: DeedsState;
  }
}

export interface DeedsState {
  /** By the kind of deed; with a parameter as "kind:parameter". */
  totals: Record<string, number>;
  /** The day on which something that counts once a day was last done. */
  days: Record<string, number>;
}

const WEEKS = {
  [TARGET.login]: 40,
  [TARGET.saveOutfit]: 23,
  [TARGET.finishTrips]: 26,
  [TARGET.wishes]: 45,
  [TARGET.earnGold]: 3_400_000,
  [TARGET.earnHeartCoins]: 62_000,
  [TARGET.playTime]: 16_420,
  [TARGET.arenaFights]: 9,
};

/** Until when her time here has been counted. */
const counted = new WeakMap<Player, number>();
/** A beat that comes late makes up for the second in which there was none. */
const LATE = 2;

/** The one counter for all that players do. */
export default feature({
  name: 'deeds',
  order: 900,
  create: start => ({ totals: start === 'new' ? {} : { ...WEEKS }, days: {} }),
  enter: player => didToday(player, TARGET.login),
  newDay: player => didToday(player, TARGET.login),

  /** By the clock, however often her client says that she is here. */
  beat(player) {
    const now = seconds();
    const passed = Math.min(now - (counted.get(player) ?? now - 1), LATE);
    counted.set(player, now);
    if (passed > 0) did(player, TARGET.playTime, passed);
  },

  age(state) {
    for (const kind in state.days) state.days[kind]!--;
  },
});
