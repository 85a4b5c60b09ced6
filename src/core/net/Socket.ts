import { clock } from '#engine';
import { WebSocketClient } from '#engine/net/WebSocketClient';
import { CAME_ELSEWHERE } from '#proto/frames';
import { App } from '../App.ts';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { Log } from '../Log.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { TimerMgr } from '../time/TimerMgr.ts';
import type { ByteArrayMsg, SocketMessage } from './ByteArrayMsg.ts';

declare module '#core/App' {
  interface Services {
    Socket: Socket;
  }
}

/** What the socket tells on the bus. */
export const SocketConst = {
  SOCKET_CONNECT: 'SOCKET_CONNECT',
  SOCKET_RECONNECT: 'SOCKET_RECONNECT',
  SOCKET_START_RECONNECT: 'SOCKET_START_RECONNECT',
  SOCKET_CLOSE: 'SOCKET_CLOSE',
  SOCKET_NOCONNECT: 'SOCKET_NOCONNECT',
} as const;

/** An attempt that follows the last one within this time waits a moment, so that a struggling server gets its breath. */
const CALM = 5000;

/** Owns the one connection to the game server, and tries again when it is lost. */
export class Socket extends SingtonClass {
  private _host = '';
  private _port = 0;
  private _msg: ByteArrayMsg | null = null;
  private _socket: WebSocketClient | null = null;
  /** A connection has been open since the last `close`, or a manual reconnect is under way. */
  private _connectFlag = false;
  /** A reconnect has been attempted in this run. It stays so: from then on errors and closes are reported otherwise. */
  private _needReconnect = false;
  private readonly _maxReconnectCount = 3;
  private _reconnectCount = 0;
  /** The connection is open. */
  private _isConnecting = false;
  private _lastAttempt = Number.NEGATIVE_INFINITY;
  /** The server said so as it closed the last connection. */
  cameElsewhere = false;

  initServer(host: string, port: number, codec: ByteArrayMsg): void {
    this._host = host;
    this._port = port;
    this._msg = codec;
  }

  connect(): void {
    if (!WebSocketClient.isSupported) return Log.trace('不支持WebSocket');
    this._lastAttempt = clock.now;
    const secure = globalThis.AppVars?.hasSDK || !App.DeviceUtils?.isLocation;
    const address = `${this._host}:${this._port}`;
    Log.trace(secure ? `wss://: ${address}` : `WebSocket: ${address}`);
    this._socket = new WebSocketClient(`${secure ? 'wss' : 'ws'}://${address}`, {
      onOpen: () => this.onSocketOpen(),
      onClose: code => this.onSocketClose(code),
      onError: () => this.onSocketError(),
      onMessage: data => this._msg?.receive(data),
    });
  }

  send(message: SocketMessage): void {
    if (this._socket?.isOpen) this._msg?.send(this._socket, message);
  }

  /** Gives a connection up and makes a new one: at once when `atOnce`, however short ago the last attempt was. */
  manualReconnect(atOnce = false): void {
    this._reconnectCount = 0;
    this._connectFlag = true;
    if (atOnce) this._lastAttempt = Number.NEGATIVE_INFINITY;
    this.reconnect();
  }

  /** The next attempt, or the end of them. */
  reconnect(): void {
    this.closeCurrentSocket();
    this._reconnectCount++;
    Log.trace(`socket  reconnect:--- ${this._reconnectCount}`);
    if (this._reconnectCount < this._maxReconnectCount) {
      this._needReconnect = true;
      const pause = clock.now - this._lastAttempt < CALM ? 1000 + Math.random() * 2000 : 0;
      if (pause) TimerMgr.getInstance().doTimer(pause, 1, this.connect, this);
      else this.connect();
      return;
    }
    this._reconnectCount = 0;
    tell(this._connectFlag ? SocketConst.SOCKET_CLOSE : SocketConst.SOCKET_NOCONNECT);
  }

  close(): void {
    this._connectFlag = false;
    this.closeCurrentSocket();
  }

  /** Nothing more is heard of the connection, its own end included. */
  closeCurrentSocket(): void {
    Log.trace('socket--closeCurrentSocket--------!!!');
    TimerMgr.getInstance().remove(this.connect, this);
    this._socket?.close();
    this._socket = null;
    this._isConnecting = false;
  }

  setIsNeedReconnect(flag: boolean): void {
    this._needReconnect = flag;
  }

  isConnecting(): boolean {
    return this._isConnecting;
  }

  private onSocketOpen(): void {
    Log.trace('onSocketOpen!!---');
    this._reconnectCount = 0;
    this._isConnecting = true;
    const again = this._connectFlag && this._needReconnect;
    // Set first: a listener may close the connection again.
    this._connectFlag = true;
    tell(again ? SocketConst.SOCKET_RECONNECT : SocketConst.SOCKET_CONNECT);
  }

  private onSocketClose(code: number): void {
    Log.trace('onSocketClose!!---', code);
    this._isConnecting = false;
    this.cameElsewhere = code === CAME_ELSEWHERE;
    tell(this._needReconnect ? SocketConst.SOCKET_START_RECONNECT : SocketConst.SOCKET_CLOSE);
  }

  private onSocketError(): void {
    Log.trace('onSocketError!!---');
    this._isConnecting = false;
    if (this._needReconnect) this.reconnect();
    else tell(SocketConst.SOCKET_NOCONNECT);
  }
}

function tell(event: string): void {
  MessageCenter.getInstance().dispatch(event);
}
