import { clock } from '#engine';
import { Conversation, type Host } from '#server/net/Conversation';

/**
 * Stands in for the page's `WebSocket`: leads to a game in the same process. Whatever one side says, the other hears
 * with the next tick of the clock.
 */
export class ServerLine {
  /** The game at the other end; without one nobody answers. */
  static game: Host | null = null;
  /** Nothing gets through, and nobody hears of it. */
  static isDead = false;
  /** What is said to the server arrives later. */
  static isSlow = false;

  readonly OPEN = 1;
  readyState = 0;
  onopen?: () => void;
  onclose?: (event: { code: number }) => void;
  onerror?: () => void;
  onmessage?: (event: { data: ArrayBuffer }) => void;

  private conversation: Conversation | null = null;
  private sent: Uint8Array[] = [];

  constructor(readonly url: string) {
    clock.onTick(this.tick, this);
  }

  send(frame: Uint8Array): void {
    this.sent.push(frame);
  }

  close(code = 1000): void {
    if (this.readyState === 3) return;
    this.readyState = 3;
    clock.offTick(this.tick, this);
    this.conversation?.end();
    this.onclose?.({ code });
  }

  private tick(): void {
    if (this.readyState === 0) return ServerLine.isDead ? undefined : this.connect();
    if (ServerLine.isSlow) return;
    const { sent } = this;
    this.sent = [];
    if (ServerLine.isDead) return;
    for (const frame of sent) this.conversation!.receive(frame);
  }

  private connect(): void {
    if (!ServerLine.game) {
      clock.offTick(this.tick, this);
      this.onerror?.();
      return;
    }
    const deliver = ({ buffer }: Uint8Array<ArrayBuffer>) => {
      if (!ServerLine.isDead) this.onmessage?.({ data: buffer });
    };
    this.conversation = new Conversation(ServerLine.game, { send: deliver, close: code => this.close(code) }, error => {
      throw error;
    });
    this.readyState = 1;
    this.onopen?.();
  }
}
