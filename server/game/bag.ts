import { eBagType, eItemType } from '#config/itemTypes';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers, tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';

declare module '../feature.ts' {
  interface PlayerState {
    bag: BagState;
  }
}

interface Entry {
  /** Its own number in the bag. */
  series: number;
  id: number;
  count: number;
}

export interface BagState {
  entries: Entry[];
  lastSeries: number;
}

/** What items do when they are used from the bag: the feature that they serve adds it, and refuses with false. */
export const uses = new Map<number, (player: Player, count: number) => boolean>();

const OWNED = {
  new: { 1010: 2, 1015: 1 },
  played: {
    ...{ 1010: 12, 1011: 1, 1015: 3, 1016: 4 },
    ...{
      2001: 128,
      2002: 64,
      2003: 12,
      2004: 6,
      2014: 18,
      2016: 9,
      2017: 16,
      2018: 4,
      2020: 1,
      2032: 12,
      2034: 5,
      2041: 36,
    },
    ...{ 2061: 60, 2062: 20, 2063: 3, 2064: 8 },
    ...{ 2102: 8, 2106: 5, 2111: 3, 2117: 2, 2121: 2, 2123: 1, 2131: 1, 2141: 1 },
    // A drawing that a shop can make something from.
    10106: 1,
  },
};

/** The items of the bag. */
export default feature({
  name: 'bag',
  create(start) {
    const owned = Object.entries(OWNED[start]).filter(([id]) => isItem(Number(id)));
    const entries = owned.map(([id, count], i) => ({ series: i + 1, id: Number(id), count }));
    return { entries, lastSeries: entries.length };
  },

  enter(player) {
    player.push(ProtoMap.bagList, { bagType: eBagType.ipBag, items: player.state('bag').entries.map(message) });
  },

  requests: [
    on(ProtoMap.bagUseItem, (player, { series, count }) => {
      const entry = player.state('bag').entries.find(e => e.series === Number(series));
      if (!entry || !(count >= 1) || count > entry.count) return;
      if (!uses.get(entry.id)?.(player, count)) return tell(player, '现在还用不上');
      change(player, entry.id, -count);
      player.push(ProtoMap.bagSUseItem, { itemId: entry.id, status: 0 });
    }),
  ],
});

keepers.set(eItemType.ITEM, {
  count: (player, id) => player.state('bag').entries.find(e => e.id === id)?.count ?? 0,
  change,
});

commands.set('bag', (player, [action, id, count]) => {
  if (action === 'add') change(player, Number(id), Math.trunc(Number(count)) || 1);
});

/** All items of one kind lie together. */
function change(player: Player, id: number, by: number): void {
  const bag = player.state('bag');
  const bagType = eBagType.ipBag;
  const entry = bag.entries.find(e => e.id === id);
  if (entry) {
    entry.count += by;
    if (entry.count > 0) return player.push(ProtoMap.bagChangeItem, { bagType, item: message(entry) });
    bag.entries.splice(bag.entries.indexOf(entry), 1);
    player.push(ProtoMap.bagDelItem, { bagType, series: BigInt(entry.series) });
  } else if (by > 0 && isItem(id)) {
    const added = { series: ++bag.lastSeries, id, count: by };
    bag.entries.push(added);
    player.push(ProtoMap.bagAddItem, { bagType, item: message(added) });
  }
}

function isItem(id: number): boolean {
  return id in table('ItemConf');
}

function message({ series, id, count }: Entry) {
  return { series: BigInt(series), id, count };
}
