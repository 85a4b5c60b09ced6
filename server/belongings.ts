import { eItemType, eVirtualType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { coinsOfIncome, type IncomeCoin } from '#config/shops/shopFigures';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { did } from './deeds.ts';
import type { Player } from './Player.ts';
import { table } from './tables.ts';

/** How one kind of things is kept. A change tells the client. */
export interface Keeper {
  count(player: Player, id: number): number;
  /** Less than nothing takes away. `silent` things come without popups of their own. */
  change(player: Player, id: number, by: number, silent: boolean): void;
}

/** By `eItemType`. The feature that keeps a kind adds it. */
export const keepers = new Map<number, Keeper>();

/** Gives the player these things and shows them to her, unless told otherwise. */
export function award(player: Player, awards: readonly Award[], show = true): void {
  const kept = awards.filter(({ type }) => keepers.has(type));
  // First, so that what a new piece of clothing or a new character shows waits until the awards have been seen.
  if (show && kept.length) player.push(ProtoMap.commAwardList, { list: kept });
  for (const { type, id, count } of kept) keepers.get(type)!.change(player, id, count, !show);
}

/**
 * Gives what she earns at a place that shows her pay itself. A new garment has a popup of its own, so the awards' lists only
 * what is left; where nothing is, its empty list still begins the popups of what is new.
 */
export function awardOnTheSpot(player: Player, awards: readonly Award[]): void {
  const kept = awards.filter(({ type }) => keepers.has(type));
  const isNewGarment = ({ type, id, count }: Award) =>
    type === eItemType.CLOTHES && count === 1 && !keepers.get(type)!.count(player, id);
  const list = kept.filter(one => one.type !== eItemType.VIRTUAL_MONEY && !isNewGarment(one));
  for (const { type, id, count } of kept) keepers.get(type)!.change(player, id, count, false);
  player.push(ProtoMap.commAwardList, { list });
}

/** Takes the price, if the player has it. */
export function pay(player: Player, price: Award): boolean {
  if (!has(player, price)) return false;
  const { type, id, count } = price;
  if (count) keepers.get(type)!.change(player, id, -count, true);
  return true;
}

/** Takes all of it, or says what is wrong and takes nothing. */
export function payAll(player: Player, prices: readonly Award[]): boolean {
  return hasAll(player, prices) && prices.every(price => pay(player, price));
}

/** Where the player lacks something, she hears it. */
export function hasAll(player: Player, prices: readonly Award[]): boolean {
  const isEnough = sumUp(prices).every(price => has(player, price));
  if (!isEnough) tell(player, '材料不足');
  return isEnough;
}

function has(player: Player, { type, id, count }: Award): boolean {
  const keeper = keepers.get(type);
  return keeper !== undefined && count >= 0 && keeper.count(player, id) >= count;
}

/** Everything so many times. */
export function times(awards: readonly Award[], factor: number): Award[] {
  return awards.map(one => ({ ...one, count: one.count * factor }));
}

/** Everything once, with all that there is of it. */
export function sumUp(awards: readonly Award[]): Award[] {
  const sums = new Map<string, Award>();
  for (const one of awards) {
    const key = `${one.type}:${one.id}`;
    sums.set(key, { ...one, count: one.count + (sums.get(key)?.count ?? 0) });
  }
  return [...sums.values()];
}

/** Says a short text. A request that is refused with it has no reply: `return tell(player, '余额不足')`. */
export function tell(player: Player, text: string): undefined {
  player.push(ProtoMap.commTipmsg, { type: 1, msg: text });
}

/** With the player's attributes that hold them. */
const CURRENCIES = {
  [eVirtualType.diamond]: { name: 'diamond', attribute: 1 },
  [eVirtualType.starCoin]: { name: 'starCoin', attribute: 2 },
  [eVirtualType.goldCoin]: { name: 'goldCoin', attribute: 7 },
  [eVirtualType.redDiamond]: { name: 'redDiamond', attribute: 11 },
} as const;
const currency = (id: number) => CURRENCIES[id as eVirtualType] as (typeof CURRENCIES)[eVirtualType] | undefined;

keepers.set(eItemType.VIRTUAL_MONEY, {
  count(player, id) {
    const kept = currency(id);
    return kept ? player.state('role')[kept.name] : 0;
  },
  change(player, id, by) {
    const kept = currency(id);
    if (!kept) return;
    const value = player.state('role')[kept.name] + by;
    player.state('role')[kept.name] = value;
    const deed = { goldCoin: TARGET.earnGold, starCoin: TARGET.earnHeartCoins }[kept.name as string];
    if (deed && by > 0) did(player, deed, by);
    // Gold coins may become more than a whole number on the wire can hold.
    const amount = kept.name === 'goldCoin' ? { vDouble: value } : { value };
    player.push(ProtoMap.actorUpdateProp, { values: [{ type: kept.attribute, ...amount }] });
  },
});

/** The income of some time, paid out at once. */
keepers.set(eItemType.MONEY_PT, {
  count: () => 0,
  change(player, id, by, silent) {
    const { goldCoinSpeed, starCoinSpeed } = player.state('role');
    const anHour = id === eVirtualType.goldCoin ? goldCoinSpeed : starCoinSpeed;
    const coins = coinsOfIncome(table, id as IncomeCoin, by, anHour);
    keepers.get(eItemType.VIRTUAL_MONEY)!.change(player, id, coins, silent);
  },
});
