import type { RequestEntry } from '#proto/ProtoMapEntry';
import type { PendingRequest } from './PendingRequests.ts';

/** A request that the server may not have dealt with yet. */
export interface Sent {
  entry: RequestEntry;
  /** With its number, by which the server knows it again. */
  frame: Uint8Array<ArrayBuffer>;
  body: Uint8Array;
  /** Who waits for the reply. */
  askers: PendingRequest[];
  /** By the device's clock: that of the page may stand still while it sleeps. */
  since: number;
  /** Its place in the order of what went out on this line; 0 while it hasn't. */
  place: number;
  /** How often it has gone out. */
  times: number;
  /** To be called when it is over. */
  onOver: (() => void)[];
}

/** What is older may not be what she wants now: she may have played on another phone. */
const LASTS = 10 * 60_000;
/** A request that breaks the line each time would never let her back into the game. */
const MOST_TIMES = 3;

/**
 * The requests that are on their way. A heartbeat goes out right behind each of them, and the server answers in order: once
 * that beat is answered the request is over, also one that has no reply, or was refused.
 */
export class OnTheirWay {
  private list: Sent[] = [];
  private placesGiven = 0;
  /** Those without an answer yet, each with the last place before it. */
  private beats: { last: number; isTick: boolean }[] = [];

  add(request: Pick<Sent, 'entry' | 'frame' | 'body' | 'askers'>): Sent {
    const sent = { ...request, since: Date.now(), place: 0, times: 0, onOver: [] };
    this.list.push(sent);
    return sent;
  }

  has(sent: Sent): boolean {
    return this.list.includes(sent);
  }

  /** The same request, unless something else was asked of the same kind since: one may choose this, that, and this again. */
  same({ id }: RequestEntry, body: Uint8Array): Sent | undefined {
    const latest = this.list.findLast(sent => sent.entry.id === id);
    return latest && isEqual(latest.body, body) ? latest : undefined;
  }

  /** The request to which a reply of this id belongs. It is over. */
  answered(id: number): Sent | undefined {
    const at = this.list.findIndex(sent => sent.entry.id === id && sent.place > 0);
    return at < 0 ? undefined : this.list.splice(at, 1)[0];
  }

  goesOut(sent: Sent): void {
    sent.place = ++this.placesGiven;
    sent.times++;
  }

  /** `isTick`: it is one of those that go out each second. */
  beatGoesOut(isTick: boolean): void {
    this.beats.push({ last: this.placesGiven, isTick });
  }

  /** Gives the requests that are over with it. */
  beatAnswered(): { isTick: boolean; over: Sent[] } {
    const { last, isTick } = this.beats.shift() ?? { last: 0, isTick: true };
    const isOver = ({ place }: Sent) => place > 0 && place <= last;
    const over = this.list.filter(isOver);
    this.list = this.list.filter(sent => !isOver(sent));
    return { isTick, over };
  }

  /** What was said on that line may not have arrived, and its answers will not. */
  lineLost(): void {
    for (const sent of this.list) sent.place = 0;
    this.beats = [];
  }

  /** Nobody waits any more for what comes of them. */
  dropAskers(): void {
    for (const sent of this.list) [sent.askers, sent.onOver] = [[], []];
  }

  /** Keeps those for which it makes sense to go out once more, and gives the others. */
  keep(isWorth: (sent: Sent) => boolean): Sent[] {
    const isKept = (sent: Sent) => isWorth(sent) && sent.times < MOST_TIMES && Date.now() - sent.since < LASTS;
    const lost = this.list.filter(sent => !isKept(sent));
    this.list = this.list.filter(isKept);
    return lost;
  }

  /** The oldest first. */
  all(): readonly Sent[] {
    return this.list;
  }

  clear(): void {
    this.list = [];
  }
}

function isEqual(one: Uint8Array, other: Uint8Array): boolean {
  return one.length === other.length && one.every((byte, i) => byte === other[i]);
}
