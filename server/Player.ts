import type { Fields } from '#proto/message';
import type { PushEntry } from '#proto/ProtoMapEntry';
import type { PlayerState } from './feature.ts';
import type { Game } from './Game.ts';
import type { PlayerFile } from './Store.ts';

/** The way to the player's client. */
export interface Link {
  push<P extends object>(entry: PushEntry<P>, body: Fields<P>): void;
  close(code?: number): void;
}

/** A player who is in the game, or one who is away and finds what she was sent when she comes. */
export class Player {
  /** When her file was last written. */
  savedAt = 0;
  /** What she is told once the reply to her request has gone out. */
  afterReply: (() => void)[] = [];
  /** Hears what she is told. */
  overhear: ((entry: PushEntry, body: object) => void) | null = null;
  /**
   * So many beats from now she is told once more how things are; 0 for never. One comes right behind each request, and
   * one each second: set to 2 by each late request, it waits for the last.
   */
  beatsToNews = 0;
  /** The kinds of pushes that have told her all there was as she came. */
  readonly knows = new Set<number>();

  constructor(
    readonly file: PlayerFile,
    readonly link: Link,
    /** The world, with all other players. */
    readonly game: Game,
    /** The number with which she logged in. Her page numbers all that it asks, as long as it is open. */
    readonly login = 0,
  ) {}

  /** Her page has asked for something on a line before, and may still show what came of it. */
  get isBack(): boolean {
    return this.file.done?.some(({ serial }) => serial < this.login) ?? false;
  }

  get actorId(): number {
    return this.file.actorId;
  }

  get isOnline(): boolean {
    return this.game.player(this.actorId) === this;
  }

  /** The feature's part of the player's file; what is changed here is saved after the request. */
  state<K extends keyof PlayerState>(name: K): PlayerState[K] {
    return this.file.state[name] as PlayerState[K];
  }

  push<P extends object>(entry: PushEntry<P>, body: Fields<P>): void {
    this.overhear?.(entry, body);
    this.link.push(entry, body);
  }
}
