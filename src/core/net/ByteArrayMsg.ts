import type { WebSocketClient } from '#engine/net/WebSocketClient';
import type { Fields } from '#proto/message';
import type { ProtoMapEntry } from '#proto/ProtoMapEntry';
import { MessageCenter } from '../ctrl/MessageCenter.ts';
import { Log } from '../Log.ts';
import { SingtonClass } from '../SingtonClass.ts';

/** What goes out: a catalogue entry and the fields of its request. */
export interface SocketMessage {
  proto: ProtoMapEntry;
  body: Fields<object>;
  /** Where it has been encoded before. */
  frame?: Uint8Array<ArrayBuffer>;
}

/** An event for the bus, made from an arrived frame. */
export interface DecodedEvent {
  key: string;
  body: unknown;
}

/** The codec between the socket's bytes and the client's messages. */
export class ByteArrayMsg extends SingtonClass {
  receive(frame: Uint8Array): void {
    const event = this.decode(frame);
    if (event) MessageCenter.getInstance().dispatch(event.key, event.body);
  }

  send(socket: WebSocketClient, message: SocketMessage): void {
    const frame = this.encode(message);
    if (frame) socket.send(frame);
  }

  decode(_frame: Uint8Array): DecodedEvent | undefined {
    Log.trace('decode需要子类重写，根据项目的协议结构解析');
    return undefined;
  }

  encode(_message: SocketMessage): Uint8Array<ArrayBuffer> | undefined {
    Log.trace('encode需要子类重写，根据项目的协议结构解析');
    return undefined;
  }
}
