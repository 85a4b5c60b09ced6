import { clock } from '#engine';
import { Conversation, type Host } from '#server/net/Conversation';

interface Parcel {
  frame: Uint8Array<ArrayBuffer>;
  since: number;
}

/**
 * Stands in for the page's `WebSocket`: leads to a game in the same process. Whatever one side says, the other hears
 * with the next tick of the clock, or later.
 */
export class ServerLine {
  /** The game at the other end; without one nobody answers. */
  static game: Host | null = null;
  /** Nothing gets through, and nobody hears of it. */
  static isDead = false;
  /** The server hears all, but nothing of what it says gets through. */
  static isMute = false;
  /** What is said to the server arrives later. */
  static isSlow = false;
  /** Milliseconds each way. */
  static delay = 0;

  readonly OPEN = 1;
  readyState = 0;
  onopen?: () => void;
  onclose?: (event: { code: number }) => void;
  onerror?: () => void;
  onmessage?: (event: { data: ArrayBuffer }) => void;

  private conversation: Conversation | null = null;
  /** Something got lost: as on any line, nothing that comes after it gets through. */
  private readonly isBroken = { toServer: false, toClient: false };
  private sent: Parcel[] = [];
  private coming: Parcel[] = [];

  constructor(readonly url: string) {
    clock.onTick(this.tick, this);
  }

  send(frame: Uint8Array<ArrayBuffer>): void {
    this.sent.push({ frame, since: clock.now });
  }

  close(code = 1000): void {
    if (this.readyState === 3) return;
    this.readyState = 3;
    clock.offTick(this.tick, this);
    this.conversation?.end();
    this.onclose?.({ code });
  }

  private tick(): void {
    if (this.readyState === 0) return ServerLine.isDead || ServerLine.isMute ? undefined : this.connect();
    for (const { frame } of arrived(this.coming)) this.hear(frame);
    if (ServerLine.isSlow) return;
    for (const { frame } of arrived(this.sent)) {
      this.isBroken.toServer ||= ServerLine.isDead;
      if (!this.isBroken.toServer) this.conversation!.receive(frame);
    }
  }

  private connect(): void {
    if (!ServerLine.game) {
      clock.offTick(this.tick, this);
      this.onerror?.();
      return;
    }
    const send = (frame: Uint8Array<ArrayBuffer>) => {
      if (ServerLine.delay) this.coming.push({ frame, since: clock.now });
      else this.hear(frame);
    };
    this.conversation = new Conversation(ServerLine.game, { send, close: code => this.close(code) }, error => {
      throw error;
    });
    this.readyState = 1;
    this.onopen?.();
  }

  private hear({ buffer }: Uint8Array<ArrayBuffer>): void {
    this.isBroken.toClient ||= ServerLine.isDead || ServerLine.isMute;
    if (!this.isBroken.toClient) this.onmessage?.({ data: buffer });
  }
}

/** Takes out what has been long enough on its way. */
function arrived(parcels: Parcel[]): Parcel[] {
  const isComing = parcels.findIndex(({ since }) => clock.now - since < ServerLine.delay);
  return parcels.splice(0, isComing < 0 ? parcels.length : isComing);
}
