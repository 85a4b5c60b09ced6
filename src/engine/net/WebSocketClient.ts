export interface SocketEvents {
  onOpen(): void;
  /** One whole message. */
  onMessage(data: Uint8Array): void;
  /** No connection came about: nothing follows. On an open connection a close follows. */
  onError(): void;
  onClose(code: number): void;
}

/** One WebSocket with binary messages. */
export class WebSocketClient {
  private socket: WebSocket | null = null;
  private events: SocketEvents | null;
  private wasOpen = false;

  /** In browsers, and in Node once `net/node` was imported. */
  static get isSupported(): boolean {
    return typeof WebSocket === 'function';
  }

  constructor(url: string, events: SocketEvents) {
    this.events = events;
    try {
      this.socket = new WebSocket(url);
    } catch {
      // An address that makes no sense fails like one where nobody answers: later.
      queueMicrotask(() => this.fail());
      return;
    }
    this.socket.binaryType = 'arraybuffer';
    this.socket.onopen = () => {
      this.wasOpen = true;
      this.events?.onOpen();
    };
    this.socket.onmessage = event => {
      if (typeof event.data !== 'string') this.events?.onMessage(new Uint8Array(event.data));
    };
    this.socket.onerror = () => this.fail();
    this.socket.onclose = event => (this.wasOpen ? this.events?.onClose(event.code) : this.fail());
  }

  get isOpen(): boolean {
    return this.socket !== null && this.socket.readyState === this.socket.OPEN;
  }

  /** One message; while the connection isn't open, nothing. */
  send(data: Uint8Array<ArrayBuffer>): void {
    if (this.isOpen) this.socket!.send(data);
  }

  /** Closes the connection, or gives up an attempt. No event is heard from now on. */
  close(): void {
    this.events = null;
    this.socket?.close();
  }

  private fail(): void {
    const { events } = this;
    if (!this.wasOpen) this.events = null;
    events?.onError();
  }
}
