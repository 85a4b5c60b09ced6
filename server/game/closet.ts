import { eItemType } from '#config/itemTypes';
import { canWearPlan } from '#config/rules/privilegeCards';
import { SystemInfo } from '#config/SystemInfo';
import { FIRST_CHARGE, YEAR } from '#content/ids/closetSources';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers, tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { did, possessions } from '../deeds.ts';
import { feature, on, type Start } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';
import { DAY, seconds } from '../time.ts';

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

/** After some weeks: the suits that she has saved, under her own names, and those that she still dreams of. */
const SAVED_SUITS: Record<number, [suitId: number, name: string]> = {
  1: [10020, '花园下午茶'],
  2: [10006, '今天有小测'],
  3: [10009, '去看海'],
  4: [10018, ''],
};
const MISSING_SUITS = [10022, 10024, 10025, 10054];
/** What she still has to make, to buy, to win or to wish for. */
const MISSING_PIECES = [
  // To sew, and the effects that her cards will bring.
  ...[110012, 30015, 100015, 130015, 50016, 130016, 990021, 990022, 990023, 990054],
  // Of suits that the arena sells, and of the swan.
  ...[30013, 90013, 130013, 30027, 130027, 150027, 90028, 170028, 230028, 10017, 60017, 100017],
  // On the boutique's rails.
  ...[19001, 29011, 49008, 59009, 69002, 70015],
  // The sailor's badge, for which she has just enough coins of the course.
  160014,
  // The tower's, and what a wish can still bring.
  ...[19006, 19002, 39012, 159003],
  ...FIRST_CHARGE,
  ...YEAR,
];
/** Second copies that she has by quality; of plainer pieces she has several. */
const SPARE: Record<number, number> = { 3: 12, 4: 4 };

const DRESS = 2;
const TOP = 4;
const BOTTOM = 5;

const conf = () => table('ClosetConf');

built.add(SystemInfo.TUJIAN_CLOTHES);

/** Owned clothes and saved outfits. */
export default feature({
  name: 'closet',
  order: 50,
  create: start => ({ pieces: firstPieces(start), plans: PLAN_IDS.map(id => firstPlan(start, id)), worn: 1 }),

  age({ pieces }, seconds) {
    for (const piece of pieces) piece.addTime -= seconds;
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
      if (!usable(player, id)) return;
      closet.worn = id;
      player.push(ProtoMap.closetDressUpInfo, { suitId: id });
    }),

    on(ProtoMap.closetUpdateSuit, (player, { id, suitName, clotheIds }) => {
      const plan = player.state('closet').plans.find(p => p.id === id);
      if (!plan || !usable(player, id)) return;
      const renamed = suitName !== '' && suitName !== plan.suitName;
      const changed = clotheIds.join() !== plan.clotheIds.join();
      if (changed && !isDecent(player, clotheIds)) return tell(player, '这套搭配还不能保存');
      if (renamed) plan.suitName = suitName.slice(0, 12);
      plan.clotheIds = clotheIds;
      did(player, TARGET.saveOutfit);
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

/** How the client shows a new piece: by itself, not again since whoever gave it has shown it, or with the next ones. */
const Source = { Popup: 0, Shown: 11, Silent: 15 } as const;

keepers.set(eItemType.CLOTHES, {
  count: (player, id) => find(player, id)?.count ?? 0,
  change: (player, id, by, silent) => change(player, id, by, silent ? Source.Silent : Source.Popup),
});

/** A piece that she has seen already: it rose from the wishing pool. */
export const addShown = (player: Player, id: number) => change(player, id, 1, Source.Shown);

function change(player: Player, id: number, by: number, source: number): void {
  if (!conf()[id]) return;
  const { pieces } = player.state('closet');
  const owned = find(player, id);
  const clothe = owned ?? { id, count: 0, dressUpStatus: 1, addTime: seconds(), illuStatus: 1 };
  clothe.count += by;
  if (!owned) pieces.push(clothe);
  for (const kind of owned ? [] : [TARGET.ownClothes, TARGET.ownSuits]) did(player, kind, 0);
  if (by > 0) player.push(ProtoMap.closetNew, { clothe, source });
  else player.push(ProtoMap.closetUpdate, clothe);
}

possessions.set(TARGET.ownClothes, (player, quality) => {
  const { pieces } = player.state('closet');
  return quality ? pieces.filter(({ id }) => conf()[id]?.quality === quality).length : pieces.length;
});
possessions.set(TARGET.ownSuits, player => {
  const suits = new Set(Object.values(conf()).map(row => row.suitId));
  return [...suits].filter(id => id && isSuitComplete(player, id)).length;
});

commands.set('closet', (player, [action, id]) => {
  if (action === 'add') keepers.get(eItemType.CLOTHES)!.change(player, Number(id), 1, false);
});

/** How many copies she has. */
export const copies = (player: Player, id: number) => find(player, id)?.count ?? 0;

export function isSuitComplete(player: Player, suitId: number): boolean {
  const pieces = suitPieces().get(suitId);
  return Boolean(pieces?.every(id => copies(player, id)));
}

let piecesOfSuits: Map<number, number[]> | undefined;
function suitPieces(): Map<number, number[]> {
  if (piecesOfSuits) return piecesOfSuits;
  piecesOfSuits = new Map();
  for (const { id, suitId } of Object.values(conf())) {
    piecesOfSuits.set(suitId, [...(piecesOfSuits.get(suitId) ?? []), id]);
  }
  return piecesOfSuits;
}

function firstPieces(start: Start): Piece[] {
  if (start === 'new') {
    const ids = FIRST_PIECES.filter(id => conf()[id]);
    return ids.map(id => ({ id, count: 1, dressUpStatus: 1, addTime: seconds(), illuStatus: 1 }));
  }
  const rows = Object.values(conf()).filter(
    ({ id, suitId }) => !MISSING_SUITS.includes(suitId) && !MISSING_PIECES.includes(id),
  );
  const spare = { ...SPARE };
  return rows.map(({ id, quality }) => {
    // Some come from today.
    const days = (id * 7) % 23;
    const isNew = Number(days === 0);
    const count = quality < 3 ? 1 + (id % 4) : 1 + Number((spare[quality] ?? 0) > 0);
    if (count > 1) spare[quality]!--;
    return { id, count, dressUpStatus: isNew, addTime: seconds() - days * DAY, illuStatus: isNew };
  });
}

function firstPlan(start: Start, id: number): Plan {
  const [suitId, suitName] = (start === 'played' && SAVED_SUITS[id]) || [0, ''];
  const suit = Object.values(conf()).filter(row => suitId && row.suitId === suitId);
  return { id, suitName, clotheIds: suit.length ? suit.map(row => row.id) : id === 1 ? FIRST_OUTFIT : [] };
}

function find(player: Player, id: number): Piece | undefined {
  return player.state('closet').pieces.find(p => p.id === id);
}

function usable(player: Player, planId: number): boolean {
  return PLAN_IDS.includes(planId) && canWearPlan(planId, player.state('privilegeCards'));
}

/** The outfit can't be worn any more: she wears her first one. */
export function takeOffPlan(player: Player, planId: number): void {
  const closet = player.state('closet');
  if (closet.worn !== planId) return;
  [closet.worn] = PLAN_IDS as [number];
  player.push(ProtoMap.closetDressUpInfo, { suitId: closet.worn });
}

/** Pieces of her own, one a slot. */
export function isOutfit(player: Player, ids: readonly number[]): boolean {
  const slots = new Set(ids.map(id => find(player, id) && conf()[id]?.slot));
  return slots.size === ids.length && !slots.has(undefined);
}

/** An outfit that she can go out in. */
export function isDecent(player: Player, ids: readonly number[]): boolean {
  const slots = new Set(ids.map(id => conf()[id]?.slot));
  const isDressed = slots.has(DRESS) ? !slots.has(TOP) && !slots.has(BOTTOM) : slots.has(TOP) && slots.has(BOTTOM);
  return isDressed && isOutfit(player, ids);
}
