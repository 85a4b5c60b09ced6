import { clock } from '#engine';
import { tell } from '#engine/assets/files';
import { clientFrame, type Frame, readServerFrame, SERVER_HEADER } from '#proto/frames';
import type { Fields, MessageType } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import type { PushEntry, RequestEntry } from '#proto/ProtoMapEntry';
import { isInPassing, isQuestion, isQuick } from '#proto/requestKinds';
import { App } from '../App.ts';
import type { CallFunc } from '../CallFunc.ts';
import { pushEvent } from '../ctrl/busEvents.ts';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { Log } from '../Log.ts';
import { catchSecondTap } from '../stage/doubleTap.ts';
import { showSlowTap } from '../stage/slowTap.ts';
import { ByteArrayMsg, type SocketMessage } from './ByteArrayMsg.ts';
import { FrozenPushes } from './FrozenPushes.ts';
import { OnTheirWay, type Sent } from './OnTheirWay.ts';
import { began, ended, type PendingRequest, PendingRequests } from './PendingRequests.ts';
import { ProtoMapByID } from './ProtoMapByID.ts';
import { Socket } from './Socket.ts';

/** Which messages are traced: one id, all, or none. */
const PRINT_NONE = -1;
const PRINT_ALL_ID = -999;

/** The session's messages: requests become frames, frames become replies to their requests, or pushes on the bus. */
export class Messenger extends ByteArrayMsg {
  protected _isConnected = false;
  /** The line is being made anew, or she isn't back in the game yet: what she asks for goes out when she is. */
  protected _isAway = false;
  protected readonly _requests = new PendingRequests();
  protected readonly _onTheirWay = new OnTheirWay();
  /** The number of the next frame. It runs on over reconnects and re-logins. */
  private _packetSN = 0;
  private _printProtoSysId = App.GlobalData?.isPrintProto ? PRINT_ALL_ID : PRINT_NONE;
  private readonly _frozenEvents = new FrozenPushes();
  private _requestCallFunc: CallFunc | null = null;
  private _c2sDetectFunc: CallFunc | null = null;

  /** As far as this side knows: a dead line is noticed after some seconds. */
  get isConnected(): boolean {
    return this._isConnected;
  }

  /**
   * Sends a request. The handler gets the reply, and `reqParam` unless that is null; it never hears of a failure.
   * `hasView` asks for the busy sign until the reply is there.
   *
   * What she taps twice is sent once, and what a broken line has swallowed goes out again: nobody needs a guard or a timer
   * of his own. `#proto/requestKinds` names the exceptions.
   */
  request<Q extends object, R extends object, P>(
    entry: RequestEntry<Q, R>,
    body: Fields<Q> | null,
    receiver: object | null,
    handler: ((reply: R, reqParam: P) => void) | null,
    reqParam: P | null = null,
    hasView = false,
  ): void {
    const isHeard = this._isConnected || (this._isAway && !isInPassing(entry));
    if (!isHeard) return Log.trace('服务器连接已断开,准备重连(尚未对接)');
    const asker: PendingRequest | null =
      entry.response && receiver && handler
        ? { pid: entry.id, methodObj: receiver, method: handler, reqParam, time: clock.now, hasView }
        : null;
    if (!isInPassing(entry)) return this._askOnce(entry, entry.request.encode(body ?? {}), asker);
    if (asker) {
      began(asker);
      this._requests.push(asker);
    }
    Socket.getInstance().send({ proto: entry, body: body ?? {} });
  }

  private _askOnce(entry: RequestEntry, body: Uint8Array, asker: PendingRequest | null): void {
    if (!isQuick(entry)) {
      const same = this._onTheirWay.same(entry, body);
      if (same && asker && isQuestion(entry)) same.askers.push(asker);
      if (same) return Log.trace(`on its way already: ${entry.id}`);
      catchSecondTap();
    }
    if (asker) began(asker);
    const frame = this._frame(entry, body);
    const sent = this._onTheirWay.add({ entry, frame, body, askers: asker ? [asker] : [] });
    if (!isQuick(entry)) showSlowTap(() => this._onTheirWay.has(sent));
    if (!this._isAway) this._goOut(sent);
  }

  protected _goOut(sent: Sent): void {
    this._onTheirWay.goesOut(sent);
    Socket.getInstance().send({ proto: sent.entry, body: {}, frame: sent.frame });
    this._beat();
  }

  /** Asks the server for a sign of life, which comes after all that it was asked before. */
  protected _beat(): void {}

  /** Whether such a request is still on its way. */
  isWaitingFor(entry: RequestEntry): boolean {
    if (isInPassing(entry)) return this._requests.has(entry.id);
    return this._onTheirWay.all().some(sent => sent.entry.id === entry.id);
  }

  /**
   * Calls back once the server has dealt with all that it has been asked until now, whether it did it or refused. When a
   * re-login comes first, nobody is called.
   */
  whenOver(callback: () => void): void {
    const latest = this._onTheirWay.all().at(-1);
    if (latest) latest.onOver.push(callback);
    else callback();
  }

  /** Holds back the pushes of one kind, or only the newest of them. */
  freezeEvent(entry: PushEntry, keepLast = false): void {
    this._frozenEvents.freeze(entry.id, keepLast);
  }

  /** Delivers what was held back, or throws it away. */
  unfreezeEvent(entry: PushEntry, discard = false): void {
    const pushes = this._frozenEvents.release(entry.id);
    if (!discard) for (const push of pushes) MessageCenter.getInstance().dispatch(pushEvent(entry.id), push);
  }

  /** Called once, with the catalogue's entry, when the next reply has been handled. */
  setRequestCallBack(callback: CallFunc | null): void {
    this._requestCallFunc = callback;
  }

  /** Called once, with the next reply that reaches its handler. */
  setC2SDetectFunc(callback: CallFunc | null): void {
    this._c2sDetectFunc = callback;
  }

  /** Writes the frames of one message, or of all, to the log: 1 switches on, anything else off. */
  traceProto(on: number, name = ''): void {
    const entry = Object.hasOwn(ProtoMap, name) ? ProtoMap[name as keyof typeof ProtoMap] : undefined;
    const target = name ? (entry?.id ?? PRINT_NONE) : PRINT_ALL_ID;
    this._printProtoSysId = on === 1 ? target : PRINT_NONE;
  }

  override encode({ proto, body, frame }: SocketMessage): Uint8Array<ArrayBuffer> | undefined {
    if (proto.type !== 1) return undefined;
    return frame ?? this._frame(proto, proto.request.encode(body));
  }

  private _frame(proto: RequestEntry, body: Uint8Array): Uint8Array<ArrayBuffer> {
    const frame = clientFrame(this._packetSN++, proto.id, body);
    if (this._isTraced(proto.id)) {
      Log.traceEx('socket', `发送请求：[${proto.id} ${proto.request.typeName}  len: ${frame.length}]`);
    }
    return frame;
  }

  override decode(data: Uint8Array): undefined {
    const frame = readServerFrame(data);
    if (!frame) {
      Log.trace(`error in decode for msg len too short msg.bytesAvailable=${data.length}`);
      return;
    }
    const proto = ProtoMapByID.getInstance().getProtosByID(frame.id);
    if (!proto) {
      Log.trace(`没有此proto!!!---msgID = ${frame.id}`);
    } else if (proto.type === 1) {
      this._dispatchC2S(proto, frame);
    } else if (proto.type === 2) {
      this._dispatchS2C(proto, frame);
    } else {
      Log.trace(`the msg of %d id is invalid${frame.id}`);
      Socket.getInstance().close();
    }
  }

  private _dispatchC2S(proto: RequestEntry, frame: Frame): void {
    const sent = this._onTheirWay.answered(frame.id);
    sent?.askers.forEach(ended);
    const asker = sent ? undefined : this._requests.pop(frame.id);
    try {
      this._tellAskers(sent?.askers ?? (asker ? [asker] : []), proto, frame);
    } finally {
      if (sent) this._over([sent]);
    }
  }

  protected _over(requests: readonly Sent[]): void {
    for (const { onOver } of requests) onOver.forEach(tell);
  }

  private _tellAskers(askers: PendingRequest[], proto: RequestEntry, frame: Frame): void {
    if (!askers.length) return Log.trace(`the response has not matched request, proto:${frame.id}`);
    const reply = this._decodeBody(proto.response!, frame, '收到数据', '  ');
    if (!reply) return;
    for (const { method, methodObj, reqParam } of askers) {
      Reflect.apply(method, methodObj, reqParam === null ? [reply] : [reply, reqParam]);
    }
    const { _c2sDetectFunc: detect, _requestCallFunc: callback } = this;
    this._c2sDetectFunc = this._requestCallFunc = null;
    detect?.exep([reply]);
    callback?.exep([proto]);
  }

  private _dispatchS2C(proto: PushEntry, frame: Frame): void {
    const push = this._decodeBody(proto.response, frame, '收到服务器主推数据', ' ');
    if (!push) return;
    if (this._frozenEvents.hold(frame.id, push)) Log.trace(`recieved frozen event id = ${frame.id}`);
    else MessageCenter.getInstance().dispatch(pushEvent(frame.id), push);
  }

  /** Null when the bytes are no such message: the frame is dropped, and the next one starts afresh. */
  private _decodeBody(type: MessageType, { id, body }: Frame, label: string, gap: string): object | null {
    try {
      const message = type.decode(body);
      if (this._isTraced(id)) {
        const length = body.length + SERVER_HEADER;
        Log.traceEx('socket', `${label}：[${id} ${type.typeName}  ${toText(message)}${gap}len: ${length}]`);
      }
      return message;
    } catch (error) {
      Log.trace(`no ${type.typeName} in the frame of id ${id}:`, error);
      return null;
    }
  }

  private _isTraced(id: number): boolean {
    return this._printProtoSysId === id || this._printProtoSysId === PRINT_ALL_ID;
  }
}

/** 64-bit numbers have no place in JSON. */
function toText(message: object): string {
  return JSON.stringify(message, (_, value) => (typeof value === 'bigint' ? String(value) : value));
}
