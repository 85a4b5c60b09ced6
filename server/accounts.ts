import type { Game } from './Game.ts';

/**
 * Accounts for trying things out: "played", and every name that begins so, has a player who has played for weeks. Any
 * other account, "new" for one, begins with the story of a new player.
 */
export function preparePlayer(game: Game, account: string): void {
  if (!account.startsWith('played') || game.store.ofAccount(account).length) return;
  let name = '林小满';
  for (let i = 2; game.store.isNameTaken(name); i++) name = `林小满${i}`;
  game.create(account, name, 'played');
}
