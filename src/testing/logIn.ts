import { App } from '#core/App';
import { pass } from '#engine';
import type { Start } from '#server/feature';
import type { Game } from '#server/Game';
import type { Player } from '#server/Player';
import { tokenFor } from '#server/web/tokens';

/** Enters the game with a player of her own, or with the one who has been here before. */
export function logIn(game: Game, start: Start): Player {
  const account = `test-${start}`;
  const { actorId } = game.store.ofAccount(account)[0] ?? game.create(account, '林小满', start);
  Object.assign(AppVars, {
    user: account,
    pwd: tokenFor(account, game.store.secret),
    srvid: 1,
    serverid: 1,
    srvaddr: 'game.test',
    srvport: 1,
    pfid: 0,
    knowsRepeats: true,
  });
  App.getCtrl('LoginCtrl').connectLoginServer();
  pass(500);
  const player = game.player(actorId);
  if (!player) throw new Error('The login failed');
  return player;
}
