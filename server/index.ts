import type { AddressInfo } from 'node:net';
import { loadFeatures } from './features.ts';
import { Game } from './Game.ts';
import { GameSocket } from './net/GameSocket.ts';
import { Store } from './Store.ts';
import { type Addresses, reportServer, webServer } from './web/pages.ts';

export interface ServerSettings extends Partial<Addresses> {
  /** Where players are kept; without it they end with the process. */
  data?: string;
  /** The accounts whose lines on the command channel are commands: nobody's without this setting. */
  testers?: 'all' | readonly string[];
}

export interface RunningServer {
  readonly game: Game;
  readonly ports: Addresses;
  close(): Promise<void>;
}

/** Starts everything that the client talks to: the game, the web back end and the reports. Port 0 takes any free one. */
export async function startServer({ data, testers = [], ...wished }: ServerSettings = {}): Promise<RunningServer> {
  const game = new Game(
    new Store(data),
    await loadFeatures(),
    account => testers === 'all' || testers.includes(account),
  );
  const ports: Addresses = { web: 0, reports: 0, socket: 0, ...wished };
  const web = webServer(game, ports);
  const reports = reportServer();
  const socket = await GameSocket.listen(game, ports.socket);
  ports.socket = socket.port;
  const listen = async (name: 'web' | 'reports', server: typeof web) => {
    await new Promise<void>((done, fail) => server.once('error', fail).listen(ports[name], '127.0.0.1', done));
    ports[name] = (server.address() as AddressInfo).port;
  };
  await listen('web', web);
  await listen('reports', reports);
  return {
    game,
    ports,
    async close() {
      for (const server of [web, reports]) {
        server.closeAllConnections();
        server.close();
      }
      await socket.close();
    },
  };
}
