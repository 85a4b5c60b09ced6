import { Emitter } from '../display/Emitter.ts';

/** The events of a socket; their data stands beside them. */
export const SocketEvent = {
  OPEN: 'open',
  /** One whole message: Uint8Array. */
  MESSAGE: 'message',
  /** The connection failed, or could not be made: a close follows. */
  ERROR: 'error',
  /** The close code: number. */
  CLOSE: 'close',
} as const;

/**
 * One WebSocket connection that carries binary messages. Each attempt is a new client; after `off`, or after its own
 * `close`, it is not heard of again.
 */
export class WebSocketClient extends Emitter {
  private socket: WebSocket | null = null;
  private attempt = 0;

  /** In a page that lacks sockets, and in Node without `net/node`. */
  static get isSupported(): boolean {
    return typeof WebSocket === 'function';
  }

  /** A plain connection. */
  connect(host: string, port: number): void {
    this.connectByUrl(`ws://${host}:${port}`);
  }

  connectByUrl(url: string): void {
    this.close();
    try {
      this.listen(new WebSocket(url));
    } catch {
      // An address that makes no sense fails like one that nobody answers: after the caller has begun to listen.
      const { attempt } = this;
      queueMicrotask(() => {
        if (attempt === this.attempt) this.fail();
      });
    }
  }

  get isOpen(): boolean {
    return this.socket !== null && this.socket.readyState === this.socket.OPEN;
  }

  /** One message. Gives false, and sends nothing, while the connection isn't open. */
  send(bytes: Uint8Array<ArrayBuffer>): boolean {
    if (!this.isOpen) return false;
    this.socket!.send(bytes);
    return true;
  }

  close(): void {
    const { socket } = this;
    this.socket = null;
    this.attempt++;
    socket?.close();
  }

  private listen(socket: WebSocket): void {
    this.socket = socket;
    socket.binaryType = 'arraybuffer';
    const hear = (type: string, data: (event: never) => unknown = () => undefined) =>
      socket.addEventListener(type, event => {
        if (this.socket === socket) this.emit(type, data(event as never));
      });
    hear(SocketEvent.OPEN);
    hear(SocketEvent.MESSAGE, ({ data }: MessageEvent) =>
      typeof data === 'string' ? new TextEncoder().encode(data) : new Uint8Array(data),
    );
    hear(SocketEvent.ERROR);
    hear(SocketEvent.CLOSE, ({ code }: CloseEvent) => code);
  }

  private fail(): void {
    this.emit(SocketEvent.ERROR);
    this.emit(SocketEvent.CLOSE, 1006);
  }
}
