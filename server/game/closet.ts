import { ProtoMap } from '#proto/ProtoMap';
import type { ClosetConf } from '../../src/config/rows/ClosetConf.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { tables } from '../tables.ts';
import { seconds } from '../time.ts';

declare module '../feature.ts' {
  interface PlayerState {
    closet: ClosetState;
  }
}

/** A piece as it is stored and sent. The two states are 1 while the player hasn't tried it on, or seen it, yet. */
interface Piece {
  id: number;
  count: number;
  dressUpStatus: number;
  addTime: number;
  illuStatus: number;
}

interface Plan {
  id: number;
  suitName: string;
  clotheIds: number[];
}

export interface ClosetState {
  pieces: Piece[];
  plans: Plan[];
  /** The plan that she wears at home. */
  worn: number;
}

/** What a new player has: the clothes of the first evening, and what the story shows her. */
const FIRST_PIECES = [10052, 40052, 50052, 70052, 29003, 49007, 59007];
const FIRST_OUTFIT = [10052, 40052, 50052, 70052];
/** 101 and 102 come with the privilege cards. */
const PLAN_IDS = [1, 2, 3, 4, 101, 102];

const DRESS = 2;
const TOP = 4;
const BOTTOM = 5;

const conf = (): Record<number, ClosetConf> => tables().ClosetConf as Record<number, ClosetConf>;

/** Owned clothes and saved outfits. */
export default feature({
  name: 'closet',
  order: 50,
  create: start => {
    const ids = start === 'new' ? FIRST_PIECES : Object.keys(conf()).map(Number);
    const pieces = ids.filter(id => conf()[id]).map(id => piece(id, start === 'new' ? 1 : 0));
    const plans = PLAN_IDS.map(id => ({ id, suitName: '', clotheIds: id === 1 ? FIRST_OUTFIT : [] }));
    return { pieces, plans, worn: 1 };
  },

  enter(player) {
    player.push(ProtoMap.closetInitList, { list: player.state('closet').pieces });
  },

  requests: [
    on(ProtoMap.closetUseClothe, (player, { id }) => {
      const owned = find(player, id);
      if (!owned) return;
      owned.dressUpStatus = 0;
      player.push(ProtoMap.closetUpdate, owned);
    }),

    on(ProtoMap.closetIllustrationCheckClothe, (player, { clotheId }) => {
      const owned = find(player, clotheId);
      if (owned) owned.illuStatus = 0;
    }),

    on(ProtoMap.closetUseSuit, (player, { id }) => {
      const closet = player.state('closet');
      if (!usable(id)) return;
      closet.worn = id;
      player.push(ProtoMap.closetDressUpInfo, { suitId: id });
    }),

    on(ProtoMap.closetUpdateSuit, (player, { id, suitName, clotheIds }) => {
      const plan = player.state('closet').plans.find(p => p.id === id);
      if (!plan || !usable(id)) return;
      const renamed = suitName !== '' && suitName !== plan.suitName;
      const changed = clotheIds.join() !== plan.clotheIds.join();
      if (changed && !wearable(player, clotheIds)) return;
      if (renamed) plan.suitName = suitName.slice(0, 12);
      plan.clotheIds = clotheIds;
      // The client takes one thing from each push: a new name, or new pieces.
      if (renamed && changed) player.push(ProtoMap.closetDressUpInfo, { suitList: [plan] });
      player.push(ProtoMap.closetDressUpInfo, { suitList: [plan] });
    }),
  ],
});

/** Tells of all saved outfits: the last thing at entry, since the client's home screen waits for it. */
export function pushPlans(player: Player): void {
  const { worn, plans } = player.state('closet');
  player.push(ProtoMap.closetDressUpInfo, { suitId: worn, suitList: plans });
}

/** How the client shows a new piece. */
export const Source = { Popup: 0, SuitToast: 11, Silent: 15 } as const;

export function givePiece(player: Player, id: number, source: number = Source.Popup): void {
  if (!conf()[id]) return;
  const owned = find(player, id);
  if (owned) {
    owned.count++;
    player.push(ProtoMap.closetUpdate, owned);
    return;
  }
  const clothe = piece(id, 1);
  player.state('closet').pieces.push(clothe);
  player.push(ProtoMap.closetNew, { clothe, source });
}

function piece(id: number, fresh: number): Piece {
  return { id, count: 1, dressUpStatus: fresh, addTime: seconds(), illuStatus: fresh };
}

function find(player: Player, id: number): Piece | undefined {
  return player.state('closet').pieces.find(p => p.id === id);
}

function usable(planId: number): boolean {
  return planId >= 1 && planId <= 4;
}

/** Owned pieces, one a slot, and something decent to wear. */
function wearable(player: Player, ids: number[]): boolean {
  const slots = new Set<number>();
  for (const id of ids) {
    const row = conf()[id];
    if (!row || !find(player, id) || slots.has(row.slot)) return false;
    slots.add(row.slot);
  }
  return slots.has(DRESS) ? !slots.has(TOP) && !slots.has(BOTTOM) : slots.has(TOP) && slots.has(BOTTOM);
}
