import { ProtoMap } from '#proto/ProtoMap';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';

declare module '../feature.ts' {
  interface PlayerState {
    recollection: RecollectionState;
  }
}

export interface RecollectionState {
  owned: number[];
  /** The picture that is on display. */
  shown: number;
}

/** The pictures that the player remembers, one of which is on display. */
export default feature({
  name: 'recollection',
  create: start => ({ owned: start === 'new' ? [1] : [1, 2, 3], shown: 1 }),
  enter: tell,
  requests: [
    on(ProtoMap.recollectionUpdate, (player, { picId }) => {
      const state = player.state('recollection');
      if (!state.owned.includes(picId)) return;
      state.shown = picId;
      tell(player);
    }),
  ],
});

function tell(player: Player): void {
  const { owned: picList, shown: picId } = player.state('recollection');
  player.push(ProtoMap.recollectionInfo, { picId, picList });
}
