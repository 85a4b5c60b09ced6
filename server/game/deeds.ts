import { TARGET } from '#content/ids/targets';
import { did, didToday } from '../deeds.ts';
import { feature } from '../feature.ts';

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
  [TARGET.earnGold]: 3_400_000,
  [TARGET.earnHeartCoins]: 62_000,
  [TARGET.playTime]: 16_420,
};

/** The one counter for all that players do. */
export default feature({
  name: 'deeds',
  order: 900,
  create: start => ({ totals: start === 'new' ? {} : { ...WEEKS }, days: {} }),
  enter: player => didToday(player, TARGET.login),
  newDay: player => didToday(player, TARGET.login),
  beat: player => did(player, TARGET.playTime),
  age(state) {
    for (const kind in state.days) state.days[kind]!--;
  },
});
