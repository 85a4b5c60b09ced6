import { eItemType, eVirtualType } from '#config/itemTypes';
import { goldAnHour, heartCoinsAnHour } from '#config/shops/shopFigures';
import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '../belongings.ts';
import { did } from '../deeds.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';
import { HOUR, MINUTE, seconds } from '../time.ts';

/** The coins that the shops bring, with the player's attribute that tells how many an hour. */
const COINS = [
  { id: eVirtualType.goldCoin, kept: 'goldCoinSpeed', attribute: 8 },
  { id: eVirtualType.starCoin, kept: 'starCoinSpeed', attribute: 3 },
] as const;
type Rate = (typeof COINS)[number]['kept'];

/** While she plays, coins come every so many seconds. */
const EVERY = 10;
/** A line that broke off for a moment is no absence. */
const AWAY = 3 * MINUTE;

/** Pays what the shops have earned since they last did, as far as there is room for it. */
export function collect(player: Player): Record<Rate, number> {
  const state = player.state('business');
  const hours = Math.max(0, seconds() - state.paidAt) / HOUR;
  state.paidAt = seconds();
  state.madeGold = (state.madeGold ?? 0) + player.state('role').goldCoinSpeed * hours;
  const came = { goldCoinSpeed: 0, starCoinSpeed: 0 };
  for (const { id, kept } of COINS) {
    const coins = keepers.get(eItemType.VIRTUAL_MONEY)!;
    const room = Math.max(0, bestOf(player, kept) * table('BusinessCommConf').capacityRadio - coins.count(player, id));
    const made = player.state('role')[kept] * hours + (state.rest[kept] ?? 0);
    // What is less than a coin waits for the next time.
    state.rest[kept] = made % 1;
    came[kept] = Math.floor(Math.min(room, made));
    if (came[kept]) coins.change(player, id, came[kept], true);
    // While she is here, the till rings for the tasks of the day also when her purse is full.
    const lost = Math.floor(made) - came[kept];
    if (lost && kept === 'goldCoinSpeed' && hours * HOUR < AWAY) did(player, TARGET.earnGold, lost);
  }
  return came;
}

/** Her stores are measured by the best income that she has had: a worse one doesn't make them smaller. */
const bestOf = (player: Player, kept: Rate) =>
  Math.floor(Math.max(player.state('business').best?.[kept] ?? 0, player.state('role')[kept]));

export function tellStores(player: Player): void {
  const best = { goldCoinSpeed: bestOf(player, 'goldCoinSpeed'), starCoinSpeed: bestOf(player, 'starCoinSpeed') };
  player.state('business').best = best;
  player.push(ProtoMap.actorUpdateMaxPT, { goldMaxPT: best.goldCoinSpeed, starMaxPT: best.starCoinSpeed });
}

export function collectNowAndThen(player: Player): void {
  if (seconds() - player.state('business').paidAt >= EVERY) collect(player);
}

/** What came while she was away, and the word of it. */
export function collectAfterAbsence(player: Player): void {
  const duration = seconds() - player.state('business').paidAt;
  const { goldCoinSpeed: gold, starCoinSpeed: starCoin } = collect(player);
  if (duration >= AWAY) player.push(ProtoMap.businessOfflineIncome, { duration, gold, starCoin });
}

/** To be called when something about the shops has changed: until now they earned what they did before. */
export function tellIncome(player: Player): void {
  const { shops } = player.state('business');
  const rates: Record<Rate, number> = {
    goldCoinSpeed: shops.reduce((sum, shop) => sum + (goldAnHour(table, shop, shop.level) ?? 0), 0),
    starCoinSpeed: toThousandth(shops.reduce((sum, shop) => sum + heartCoinsAnHour(table, shop), 0)),
  };
  const role = player.state('role');
  const changed = COINS.filter(({ kept }) => role[kept] !== rates[kept]);
  if (!changed.length) return;
  collect(player);
  Object.assign(role, rates);
  const values = changed.map(({ kept, attribute }) => ({ type: attribute, vDouble: rates[kept] }));
  player.push(ProtoMap.actorUpdateProp, { values });
  tellStores(player);
}

const toThousandth = (value: number) => Math.round(value * 1000) / 1000;
