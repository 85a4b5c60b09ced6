import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { pass } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import type { Start } from '#server/feature';
import type { Game } from '#server/Game';
import type { Player } from '#server/Player';
import { tokenFor } from '#server/tokens';

/** Enters the game with a player of her own. */
export function logIn(game: Game, start: Start): Player {
  const account = `test-${start}`;
  const { actorId } = game.create(account, '林小满', start);
  Object.assign(AppVars, {
    user: account,
    pwd: tokenFor(account, game.store.secret),
    srvid: 1,
    serverid: 1,
    srvaddr: 'game.test',
    srvport: 1,
    pfid: 0,
  });
  const login = App.ctrls.LoginCtrl as { connectLoginServer?(): void } | undefined;
  if (login?.connectLoginServer) login.connectLoginServer();
  else enter(actorId);
  pass(500);
  const player = game.player(actorId);
  if (!player) throw new Error('The login failed');
  return player;
}

/** As long as the login is not built. */
function enter(actorId: number): void {
  const { Session, Socket } = App;
  const { user, pwd } = AppVars;
  Socket.initServer('game.test', 1, Session);
  const connected = () =>
    Session.request(ProtoMap.loginCheckPwd, { srvId: 1, account: user, pwd, returnSelect: 1 }, {}, () =>
      Session.request(ProtoMap.loginEnterGame, { actorId }, {}, () => App.CtrlMgr.onEnterGameCtrl()),
    );
  Session.connect(new CallFunc(connected, {}));
}
