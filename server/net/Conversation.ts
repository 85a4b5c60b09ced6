import { readClientFrame, serverFrame } from '#proto/frames';
import type { Fields, MessageType } from '#proto/message';
import { protosById } from '#proto/ProtoMap';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import type { Link } from '../Player.ts';

/** What a connection talks to, from its first frame to its end. */
export interface Visitor {
  /** Gives the reply, or nothing where there is none. `serial` is the client's number for it. */
  receive(entry: RequestEntry, body: object, serial: number): object | undefined;
  /** The reply has gone out. */
  replied(entry: RequestEntry): void;
  close(): void;
}

/** What a visitor talks to. */
export interface SocketLink extends Link {
  /** For a reply that comes later than its request is handled. */
  reply<R extends object>(entry: RequestEntry<object, R>, body: Fields<R>): void;
}

export interface Host {
  connect(link: SocketLink): Visitor;
}

/** What carries the frames to the client. */
export interface Wire {
  send(frame: Uint8Array<ArrayBuffer>): void;
  close(code?: number): void;
}

/** One client's frames in, the game's frames out, whatever carries them. */
export class Conversation {
  private readonly link: SocketLink;
  private readonly visitor: Visitor;

  constructor(
    game: Host,
    private readonly wire: Wire,
    /** One player's request never ends the game of the others. */
    private readonly report: (error: unknown) => void = console.error,
  ) {
    const send = (id: number, type: MessageType, body: object) => wire.send(serverFrame(id, type.encode(body)));
    this.link = {
      push: (entry, body) => send(entry.id, entry.response, body),
      reply: (entry, body) => entry.response && send(entry.id, entry.response, body),
      close: code => wire.close(code),
    };
    this.visitor = game.connect(this.link);
  }

  receive(frame: Uint8Array): void {
    const request = readRequest(frame);
    // Whoever sends anything but requests of the catalogue speaks another language, and is shown out.
    if (!request) return this.wire.close(1002);
    try {
      const reply = this.visitor.receive(request.entry, request.body, request.serial);
      if (!reply || !request.entry.response) return;
      this.link.reply(request.entry, reply);
      this.visitor.replied(request.entry);
    } catch (error) {
      this.report(error);
    }
  }

  end(): void {
    try {
      this.visitor.close();
    } catch (error) {
      this.report(error);
    }
  }
}

function readRequest(data: Uint8Array): { entry: RequestEntry; body: object; serial: number } | null {
  const frame = readClientFrame(data);
  const entry = frame && protosById[frame.id];
  if (entry?.type !== 1) return null;
  try {
    return { entry, body: entry.request.decode(frame!.body, true), serial: frame!.serial };
  } catch {
    return null;
  }
}
