import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import { readClientFrame, serverFrame } from '#proto/frames';
import type { Fields, MessageType } from '#proto/message';
import { protosById } from '#proto/ProtoMap';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import type { Link } from '../Player.ts';

/** What a connection talks to, from its first frame to its end. */
export interface Visitor {
  /** Gives the reply, or nothing where there is none. */
  receive(entry: RequestEntry, body: object): object | undefined;
  /** The reply has gone out. */
  replied(entry: RequestEntry): void;
  close(): void;
}

/** What a visitor talks to. */
export interface SocketLink extends Link {
  /** For a reply that comes later than its request is handled. */
  reply<R extends object>(entry: RequestEntry<object, R>, body: Fields<R>): void;
}

interface Host {
  connect(link: SocketLink): Visitor;
}

/** How often silent connections are looked for. One that slept through a whole round is gone. */
const PATIENCE = 30_000;
/** No request of the game comes near this size. */
const MAX_FRAME = 1 << 20;

/** The game's end of the sockets. Port 0 takes any free one; `port` tells which. */
export class GameSocket {
  private readonly alive = new WeakSet<WebSocket>();
  private readonly watch: NodeJS.Timeout;
  private readonly sockets: WebSocketServer;

  static async listen(game: Host, port = 0): Promise<GameSocket> {
    const http = createServer((_, response) => response.writeHead(426).end());
    await new Promise<void>((done, fail) => http.once('error', fail).listen(port, '127.0.0.1', done));
    return new GameSocket(http, game);
  }

  private constructor(
    private readonly http: Server,
    game: Host,
  ) {
    this.sockets = new WebSocketServer({ server: http, maxPayload: MAX_FRAME });
    this.sockets.on('connection', socket => this.welcome(socket, game));
    this.watch = setInterval(() => this.dropSilent(), PATIENCE);
  }

  get port(): number {
    return (this.http.address() as AddressInfo).port;
  }

  async close(): Promise<void> {
    clearInterval(this.watch);
    for (const socket of this.sockets.clients) socket.terminate();
    const closed = new Promise(done => this.http.close(done));
    // Also those that have not come as far as a socket.
    this.http.closeAllConnections();
    await closed;
  }

  private welcome(socket: WebSocket, game: Host): void {
    const send = (id: number, type: MessageType, body: object) => socket.send(serverFrame(id, type.encode(body)));
    const link: SocketLink = {
      push: (entry, body) => send(entry.id, entry.response, body),
      reply: (entry, body) => entry.response && send(entry.id, entry.response, body),
      close: () => socket.close(),
    };
    const visitor = game.connect(link);
    this.alive.add(socket);
    socket.on('pong', () => this.alive.add(socket));
    socket.on('close', () => visitor.close());
    // A close follows.
    socket.on('error', () => {});
    socket.on('message', data => {
      if (socket.readyState !== socket.OPEN) return;
      const request = readRequest(new Uint8Array(data as Buffer));
      // Whoever sends anything but requests of the catalogue speaks another language, and is shown out.
      if (!request) return socket.close(1002);
      try {
        const reply = visitor.receive(request.entry, request.body);
        if (!reply || !request.entry.response) return;
        link.reply(request.entry, reply);
        visitor.replied(request.entry);
      } catch (error) {
        // One player's request never ends the game of the others.
        console.error(error);
      }
    });
  }

  private dropSilent(): void {
    for (const socket of this.sockets.clients) {
      if (!this.alive.delete(socket)) socket.terminate();
      else socket.ping();
    }
  }
}

function readRequest(data: Uint8Array): { entry: RequestEntry; body: object } | null {
  const frame = readClientFrame(data);
  const entry = frame && protosById[frame.id];
  if (entry?.type !== 1) return null;
  try {
    return { entry, body: entry.request.decode(frame!.body) };
  } catch {
    return null;
  }
}
