import type { Player } from './Player.ts';
import { dayOf } from './time.ts';

/**
 * What players do is counted once, by the kinds of content/ids/targets.ts. Features report it in one line,
 * `did(player, TARGET.saveOutfit)`; tasks, achievements and goals hear it as `heardOf` and ask for the `total`.
 */
export function did(player: Player, kind: number, count = 1, parameter = 0): void {
  add(player, kind, count, parameter);
  player.game.heardOf(player, kind);
}

/** As `did`, but they hear of it behind the reply to her request: that opens the show for which their ribbons wait. */
export function didInShow(player: Player, kind: number, count = 1): void {
  add(player, kind, count, 0);
  player.afterReply.push(() => player.game.heardOf(player, kind));
}

function add(player: Player, kind: number, count: number, parameter: number): void {
  const { totals } = player.state('deeds');
  if (count) totals[kind] = (totals[kind] ?? 0) + count;
  if (count && parameter) totals[`${kind}:${parameter}`] = (totals[`${kind}:${parameter}`] ?? 0) + count;
}

/**
 * Kinds that aren't added up but looked up: clothes owned, a shop's level. The feature that knows adds itself, and says
 * `did(player, kind, 0)` when the number has changed.
 */
export const possessions = new Map<number, (player: Player, parameter: number) => number>();

export function total(player: Player, kind: number, parameter = 0): number {
  const owned = possessions.get(kind);
  if (owned) return owned(player, parameter);
  return player.state('deeds').totals[parameter ? `${kind}:${parameter}` : kind] ?? 0;
}

/** Counts something once a day, like coming into the game. */
export function didToday(player: Player, kind: number): void {
  const { days } = player.state('deeds');
  if (days[kind] === dayOf()) return;
  days[kind] = dayOf();
  did(player, kind);
}
