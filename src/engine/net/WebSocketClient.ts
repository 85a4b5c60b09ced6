export interface SocketEvents {
  onOpen(): void;
  /** Nothing follows a close. An error may come first, and stands alone where no connection came about. */
  onClose(code: number): void;
  onError(): void;
  onMessage(data: Uint8Array): void;
}

/** One WebSocket with binary messages. */
export class WebSocketClient {
  private readonly socket: WebSocket;
  private events: SocketEvents | null;

  static get isSupported(): boolean {
    return typeof WebSocket === 'function';
  }

  constructor(url: string, events: SocketEvents) {
    this.events = events;
    this.socket = new WebSocket(url);
    this.socket.binaryType = 'arraybuffer';
    this.socket.onopen = () => this.events?.onOpen();
    this.socket.onclose = event => this.events?.onClose(event.code);
    this.socket.onerror = () => this.events?.onError();
    this.socket.onmessage = event => {
      if (event.data instanceof ArrayBuffer) this.events?.onMessage(new Uint8Array(event.data));
    };
  }

  get isOpen(): boolean {
    return this.socket.readyState === WebSocket.OPEN;
  }

  send(data: Uint8Array<ArrayBuffer>): void {
    if (this.isOpen) this.socket.send(data);
  }

  /** Closes the connection, or gives up an attempt. No event is heard from now on. */
  close(): void {
    this.events = null;
    this.socket.close();
  }
}
