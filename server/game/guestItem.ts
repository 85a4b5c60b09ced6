import { SystemInfo } from '#config/SystemInfo';
import { LEFT } from '#content/ids/guests';
import { TARGET } from '#content/ids/targets';
import { Item } from '#proto/gen/guest';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { total } from '../deeds.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { isOpen } from '../systems.ts';
import { table } from '../tables.ts';

declare module '../feature.ts' {
  interface PlayerState {
    guestItem: Item[];
  }
}

/** These nobody speaks of: one is found each day, in a shop that is open. */
const FOUND = [LEFT.忘带的伞, LEFT.胶片相机, LEFT.红色发带, LEFT.停走的表, LEFT.帆布袋];

/** What guests have left in the shops. */
export default feature({
  name: 'guestItem',
  create: start =>
    start === 'new' ? [] : FOUND.slice(0, 3).map((id, i) => Item.create({ id, isReward: i === 0, isNew: i === 2 })),

  enter(player) {
    player.push(ProtoMap.guestItemList, { list: player.state('guestItem') });
  },

  /** The first one lies there on the day on which guests begin to come. */
  beat(player) {
    if (!player.state('guestItem').length && isOpen(player, SystemInfo.CUSTOMER)) findNext(player);
  },

  newDay(player) {
    if (isOpen(player, SystemInfo.CUSTOMER)) findNext(player);
  },

  requests: [
    on(ProtoMap.guestShowItem, (player, { ids }) => {
      const seen = player.state('guestItem').filter(item => item.isNew && ids.includes(item.id));
      for (const item of seen) item.isNew = false;
      if (seen.length) player.push(ProtoMap.guestItemList, { list: seen });
    }),

    on(ProtoMap.guestItemReward, (player, { id }) => {
      const item = player.state('guestItem').find(one => one.id === id);
      if (!item || item.isReward) return;
      item.isReward = true;
      player.push(ProtoMap.guestItemList, { list: [item] });
      award(player, table('GuestItemConf')[id]!.reward);
    }),
  ],
});

function findNext(player: Player): void {
  const isInOpenShop = (id: number) => total(player, TARGET.shopLevel, table('GuestItemConf')[id]!.businessId) > 0;
  const next = FOUND.find(id => isInOpenShop(id) && !player.state('guestItem').some(item => item.id === id));
  if (next) find(player, next);
}

/** It comes onto the shelf, whether it has been given back or not. */
export function find(player: Player, id: number, isReturned = false): void {
  const items = player.state('guestItem');
  const known = items.find(item => item.id === id);
  if (known) known.isReturned = isReturned;
  else items.push(Item.create({ id, isNew: true, isReturned }));
  player.push(ProtoMap.guestItemList, { list: items.filter(item => item.id === id) });
}
