import type { LaunchParams } from '#core/AppVars';
import type { Start } from '#server/feature';

/** A player of the local server's, whom nobody else meets: the launch parameters with which the client logs her in. */
export async function startPlayer(start: Start): Promise<{ vars: LaunchParams; leave(): Promise<void> }> {
  // Loaded here, so that a broken server only costs the windows their player.
  const [{ startServer }, { tokenFor }] = await Promise.all([import('#server/index'), import('#server/web/tokens')]);
  const server = await startServer({ testers: 'all' });
  const { game, ports } = server;
  const user = 'look';
  game.create(user, '林小满', start);
  const vars = {
    res: '',
    pf: 'k2pilot',
    phpUrl: `http://127.0.0.1:${ports.web}/`,
    headTextureSevPath: `http://127.0.0.1:${ports.web}/heads/`,
    loadurl: `http://127.0.0.1:${ports.reports}/report?appv=1.0`,
    user,
    pwd: tokenFor(user, game.store.secret),
    srvid: 1,
    serverid: 1,
    srvaddr: '127.0.0.1',
    srvport: ports.socket,
    pfid: 0,
    knowsRepeats: true,
  };
  return { vars, leave: () => server.close() };
}
