import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { award, hasAll, keepers, payAll } from '../belongings.ts';
import { did } from '../deeds.ts';
import { feature, on, type Start } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';
import { copies } from './closet.ts';

declare module '../feature.ts' {
  interface PlayerState {
    drawings: DrawingsState;
  }
}

export interface DrawingsState {
  /** The suits whose drawing she has. */
  suits: number[];
  /** The pieces whose own drawing she has. One waits until that of its suit comes. */
  pieces: number[];
  /** The suits for which she has had the reward. */
  awarded: number[];
}

const suitOf = (pieceId: number) => table('ClosetConf')[pieceId]?.suitId ?? 0;
const recipesOf = (suitId: number) =>
  Object.values(table('MakeClothesConf')).filter(({ clothesId }) => suitOf(clothesId) === suitId);

/** After some weeks: one suit is made, one paid for, two nearly done, and one waits for a last drawing. */
const HELD = [10004, 10009, 10012, 10015, 10016];
const AWARDED = [10009];
const STILL_TO_COME = [100015];

built.add(SystemInfo.CLOTHES_MAKE);

/** Drawings, and the clothes that are made after them. */
export default feature({
  name: 'drawings',
  order: 60,
  create: firstDrawings,

  enter(player) {
    const { suits, awarded } = player.state('drawings');
    tellDrawings(player, [...new Set([...suits, ...awarded])]);
  },

  requests: [
    on(ProtoMap.closetMake, (player, { clothesId }) => {
      const recipe = table('MakeClothesConf')[clothesId];
      const { suits, pieces } = player.state('drawings');
      const isKnown = recipe && suits.includes(suitOf(clothesId)) && pieces.includes(clothesId);
      // The second of two quick taps.
      if (!isKnown || copies(player, clothesId)) return undefined;
      const { costs, otherCosts } = recipe;
      const materials = costs.map(([id, count]) => ({ type: eItemType.CLOTHES, id, count }));
      if (!hasAll(player, [...otherCosts, ...materials])) return undefined;
      payAll(player, otherCosts);
      const clothes = keepers.get(eItemType.CLOTHES)!;
      for (const [id, count] of costs) {
        // The last one stays in her closet: it serves as the pattern.
        const taken = Math.min(count, copies(player, id) - 1);
        if (taken) clothes.change(player, id, -taken, true);
      }
      clothes.change(player, clothesId, 1, false);
      did(player, TARGET.makeClothes);
      return {};
    }),

    on(ProtoMap.closetDrawingAward, (player, { suitId }) => {
      const row = table('SuitDrawingConf')[suitId];
      const { awarded } = player.state('drawings');
      const isDone = row && recipesOf(suitId).every(({ clothesId }) => copies(player, clothesId));
      if (!isDone || awarded.includes(suitId)) return;
      awarded.push(suitId);
      award(player, row.awards);
      tellDrawings(player, [suitId]);
    }),
  ],
});

keepers.set(eItemType.SUIT_DRAWING, {
  count: (player, id) => Number(player.state('drawings').suits.includes(id)),
  change(player, id, by) {
    keep(player.state('drawings').suits, id, by);
    tellDrawings(player, [id]);
  },
});

keepers.set(eItemType.CLOTHES_DRAWING, {
  count: (player, id) => Number(player.state('drawings').pieces.includes(id)),
  change(player, id, by) {
    const { suits, pieces } = player.state('drawings');
    keep(pieces, id, by);
    if (suits.includes(suitOf(id))) tellDrawings(player, [suitOf(id)]);
  },
});

function keep(list: number[], id: number, by: number): void {
  if (by > 0 && !list.includes(id)) list.push(id);
}

/** The client takes any record as "she has the suit's drawing": so there is none for others, unless she was rewarded. */
function tellDrawings(player: Player, suits: readonly number[]): void {
  const { pieces, awarded } = player.state('drawings');
  const drawings = suits.map(suitId => ({
    suitId,
    drawings: pieces.filter(id => suitOf(id) === suitId).map(clothesId => ({ clothesId })),
    isAwarded: Number(awarded.includes(suitId)),
  }));
  player.push(ProtoMap.closetDrawingList, { drawings });
}

function firstDrawings(start: Start): DrawingsState {
  if (start === 'new') return { suits: [], pieces: [], awarded: [] };
  const pieces = HELD.flatMap(recipesOf).map(({ clothesId }) => clothesId);
  return { suits: [...HELD], pieces: pieces.filter(id => !STILL_TO_COME.includes(id)), awarded: [...AWARDED] };
}
