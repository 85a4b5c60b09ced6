import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { award, keepers, sumUp, times } from '../belongings.ts';
import { did } from '../deeds.ts';
import { feature, on } from '../feature.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';
import { copies } from './closet.ts';

declare module '../feature.ts' {
  interface PlayerState {
    salvage: null;
  }
}

built.add(SystemInfo.CLOTHES_DECOMPOSE);

/** Spare copies of clothes become scraps. One of each stays: what she wears, and what her suits count, is never taken. */
export default feature({
  name: 'salvage',
  create: () => null,
  requests: [
    on(ProtoMap.closetDecompose, (player, { list }) => {
      const rows = table('ClosetConf');
      const isFair = ({ id, count }: { id: number; count: number }) =>
        Boolean(rows[id]?.decomposable) && count >= 1 && count < copies(player, id);
      const ids = new Set(list.map(({ id }) => id));
      if (!list.length || ids.size < list.length || !list.every(isFair)) return { status: 0 };
      for (const { id, count } of list) {
        keepers.get(eItemType.CLOTHES)!.change(player, id, -count, true);
        did(player, TARGET.salvageClothes, count);
      }
      award(player, sumUp(list.flatMap(({ id, count }) => times(rows[id]!.decomposeGet ?? [], count))));
      return { status: 1 };
    }),
  ],
});
