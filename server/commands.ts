import type { Player } from './Player.ts';

/**
 * What testers can have done by a line on the command channel: "@closet add 20014" runs the command "closet" with the
 * words that follow it. Features add theirs.
 */
export const commands = new Map<string, (player: Player, words: readonly string[]) => void>([
  ['newday', (player, [days]) => player.game.skipDay(player, Math.max(1, Math.trunc(Number(days)) || 1))],
]);
