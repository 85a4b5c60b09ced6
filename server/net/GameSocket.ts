import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import { Conversation, type Host } from './Conversation.ts';

export type { SocketLink, Visitor } from './Conversation.ts';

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
    const conversation = new Conversation(game, {
      send: frame => socket.send(frame),
      close: code => socket.close(code),
    });
    this.alive.add(socket);
    socket.on('pong', () => this.alive.add(socket));
    socket.on('close', () => conversation.end());
    // A close follows.
    socket.on('error', () => {});
    socket.on('message', data => {
      if (socket.readyState === socket.OPEN) conversation.receive(new Uint8Array(data as Buffer));
    });
  }

  private dropSilent(): void {
    for (const socket of this.sockets.clients) {
      if (!this.alive.delete(socket)) socket.terminate();
      else socket.ping();
    }
  }
}
