import type { Game } from '../Game.ts';

/**
 * Accounts for trying things out. Any other name is that of a new player, who begins with her name; every name that
 * begins with "played" has a player of her own.
 */
export const ACCOUNTS: Readonly<Record<string, string>> = {
  played: 'has played for weeks',
  new: 'has still to give herself a name, like every account that is not listed here',
  banned: 'is frozen',
  wrong: 'comes with a wrong password',
  crowded: 'finds a server that is full',
  repair: 'finds a server under maintenance',
  closed: 'finds no server at all',
  guest: 'has not said how old she is, and is asked',
  'limit1 to limit6': 'meets a limit for minors',
};

/** What the game server answers to an account's right token, where that isn't "come in". */
export const REFUSALS: ReadonlyMap<string, number> = new Map([['crowded', 4]]);

/** Gives the account "played", and every one that begins so, its player. */
export function preparePlayer(game: Game, account: string): void {
  if (!account.startsWith('played') || game.store.ofAccount(account).length) return;
  let name = '林小满';
  for (let i = 2; game.store.isNameTaken(name); i++) name = `林小满${i}`;
  game.create(account, name, 'played');
}
