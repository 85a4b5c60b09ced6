import '#engine/net/node';
import { type AddressInfo, createServer, type Socket as Pipe, connect as pipeTo, type Server } from 'node:net';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { MessageCenter } from '#core/ctrl/MessageCenter';
import { Session } from '#core/net/Session';
import { Socket } from '#core/net/Socket';
import { TimerMgr } from '#core/time/TimerMgr';
import { clock } from '#engine';
import { intervalsFollowClock } from '#engine/net/Interval';
import { ProtoMap } from '#proto/ProtoMap';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import { pick, seeded } from '#tools/proto/samples';
import { Game } from '../Game.ts';
import { Store } from '../Store.ts';
import { tokenFor } from '../web/tokens.ts';
import { GameSocket, type SocketLink, type Visitor } from './GameSocket.ts';

/** The network between client and server: it can fall silent, and break off in the middle of a message. */
class Network {
  silent = false;
  /** Bytes until everything breaks off. */
  left = Number.POSITIVE_INFINITY;
  serverPort = 0;
  readonly pipes = new Set<Pipe>();
  private readonly server: Server = createServer(client => {
    const server = pipeTo(this.serverPort, '127.0.0.1');
    this.join(client, server);
    this.join(server, client);
  });

  async open(): Promise<number> {
    await new Promise<void>(done => this.server.listen(0, '127.0.0.1', done));
    return (this.server.address() as AddressInfo).port;
  }

  close(): void {
    this.cut();
    this.server.close();
  }

  cut(): void {
    this.left = Number.POSITIVE_INFINITY;
    for (const pipe of this.pipes) pipe.destroy();
  }

  private join(from: Pipe, to: Pipe): void {
    this.pipes.add(from);
    from.on('error', () => {});
    from.on('close', () => {
      this.pipes.delete(from);
      if (!this.silent) to.destroy();
    });
    from.on('data', data => {
      if (this.silent) return;
      to.write(data.subarray(0, this.left));
      this.left -= data.length;
      if (this.left <= 0) setImmediate(() => this.cut());
    });
  }
}

/** The local game, which now and then answers late, or twice. */
class MoodyGame {
  late = false;
  twice = false;
  readonly store = new Store();
  private game = new Game(this.store, []);
  private held: (() => void)[] = [];

  restart(): void {
    this.game = new Game(this.store, []);
  }

  answerHeld(): void {
    for (const answer of this.held.splice(0)) answer();
  }

  connect(link: SocketLink): Visitor {
    const visitor = this.game.connect(link);
    const receive = (entry: RequestEntry, body: object, serial: number): object | undefined => {
      const reply = visitor.receive(entry, body, serial);
      if (reply && this.twice) link.reply(entry, reply);
      if (!reply || !this.late) return reply;
      this.held.push(() => {
        link.reply(entry, reply);
        visitor.replied(entry);
      });
      return undefined;
    };
    return { receive, replied: entry => visitor.replied(entry), close: () => visitor.close() };
  }
}

const network = new Network();
const game = new MoodyGame();
let port = 0;
let server: GameSocket | null = null;
let session: Session;
let spinning = 0;
let box: CallFunc | null = null;

const startServer = async () => {
  server = await GameSocket.listen(game);
  network.serverPort = server.port;
};
const stopServer = async () => {
  await server?.close();
  server = null;
  game.restart();
};

/** What the login screen does: connect, say who this is, enter. A failed attempt leaves the player there. */
const login = {
  isShown: false,
  open() {
    login.isShown = true;
    Socket.getInstance().initServer('127.0.0.1', port, session);
    session.connect(new CallFunc(result => result === 'SOCKET_CONNECT' && login.CCheckPwd(), login));
  },
  CCheckPwd() {
    const { user: account, pwd } = AppVars;
    session.request(ProtoMap.loginCheckPwd, { account, pwd }, login, () => (login.isShown = false));
  },
};
registerClasses({
  GameEntrace: class {
    static initScene(): void {}
    static gotoLoadingScene(): void {
      App.ctrls.LoginCtrl = login as never;
      login.open();
    }
  },
});

beforeAll(async () => {
  intervalsFollowClock();
  port = await network.open();
  await startServer();
  vi.stubGlobal('AppVars', { srvid: 1, user: 'lin', pwd: tokenFor('lin', game.store.secret) });
  App.provide({
    DeviceUtils: () => ({ isLocation: true }),
    EasyShowLoading: () => ({ showLoading: () => spinning++, hideLoading: () => spinning && spinning-- }),
    ViewConf: () => ({ NetConnectTipsView: {} }),
    ViewMgr: () => ({
      open: (_: object, [param]: [{ cbOk: CallFunc }]) => (box = param.cbOk),
      getView: () => undefined,
      close: () => {},
      closeAllView: () => {},
    }),
  } as never);
});
afterAll(async () => {
  session.close();
  session.reset();
  network.close();
  await stopServer();
});

/** Some time for the client, and a moment for the bytes under way. */
async function pass(ms: number): Promise<void> {
  clock.step(ms);
  for (let turn = 0; turn < 8; turn++) await new Promise(setImmediate);
}

function heal(): void {
  network.silent = game.late = game.twice = false;
  network.cut();
  game.answerHeld();
}

function leftovers(): object {
  const { dict } = MessageCenter.getInstance() as unknown as { dict: Map<string, { entries: unknown[] }> };
  return {
    listeners: [...dict.values()].reduce((sum, list) => sum + list.entries.length, 0),
    timers: TimerMgr.getInstance().count,
    ticks: clock.listenerCount,
    pipes: network.pipes.size,
    spinning,
  };
}

/** The player taps what there is to tap. */
function tap(): void {
  const lost = box;
  box = null;
  if (lost) lost.exep([]);
  else if (login.isShown) login.open();
}

/** Asks until an answer comes, as the player does: a lost connection means to log in again. */
async function works(): Promise<boolean> {
  for (let tries = 0; tries < 100; tries++) {
    let answered = false;
    session.request(ProtoMap.loginRandomName, null, game, ({ name }) => (answered = name !== ''));
    for (let wait = 0; wait < 3; wait++) {
      await pass(200);
      // The client's time runs faster than the machine's, which may be busy.
      await new Promise(done => setTimeout(done, 1));
    }
    if (answered) return true;
    tap();
  }
  return false;
}

test.each(Array.from({ length: 20 }, (_, seed) => seed))('the connection survives evening %i', async seed => {
  const random = seeded(seed);
  const handled: number[] = [];
  const events: Record<string, () => unknown> = {
    ask() {
      const at = handled.push(0) - 1;
      session.request(ProtoMap.loginRandomName, null, handled, () => handled[at]!++);
    },
    askAgain: () => events.ask!(),
    wait: () => {},
    break: () => (network.left = Math.floor(random() * 60)),
    silence: () => (network.silent = !network.silent),
    late: () => (game.late = !game.late),
    answerHeld: () => game.answerHeld(),
    twice: () => (game.twice = !game.twice),
    server: () => (server ? stopServer() : startServer()),
    reLogin: () => random() < 0.3 && session.reLogin(),
    tap,
  };

  heal();
  box = null;
  TimerMgr.getInstance().clearAll();
  MessageCenter.getInstance().clear();
  session?.reset();
  Socket.getInstance().close();
  Socket.getInstance().setIsNeedReconnect(false);
  session = new Session();
  session.reLogin();
  expect(await works()).toBe(true);
  const before = leftovers();

  for (let step = 0; step < 80; step++) {
    await pick(Object.values(events), random)();
    await pass(random() * 1500);
  }

  heal();
  if (!server) await startServer();
  expect(await works()).toBe(true);
  // What the player left open, and what was still under way, comes to its end.
  for (let wait = 0; wait < 30; wait++) await pass(500);
  expect(await works()).toBe(true);
  expect(leftovers()).toEqual(before);
  expect(Math.max(...handled)).toBeLessThanOrEqual(1);
});
