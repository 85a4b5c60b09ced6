import type { Fields } from '#proto/message';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import type { Player } from './Player.ts';

/** What a player's file holds: every feature adds its own part, `interface PlayerState { mail: MailState }`. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface PlayerState {}

/** A fresh account, or one that has played for weeks, so that every window has something to show. */
export type Start = 'new' | 'played';

/** One file of server/game: the feature's part of the player's file, its pushes at entry, its requests. */
export interface Feature<K extends keyof PlayerState = keyof PlayerState> {
  name: K;
  create(start: Start): PlayerState[K];
  /** Told when the player enters the game, features with a lower `order` (0) first. */
  enter?(player: Player): void;
  order?: number;
  requests?: Answer[];
}

export interface Answer {
  entry: RequestEntry;
  handle(player: Player, request: object): object | undefined;
}

export function feature<K extends keyof PlayerState>(definition: Feature<K>): Feature<K> {
  return definition;
}

/** A request that the client only sends: what it changes comes back as pushes. */
export function on<Q extends object, R extends object>(
  entry: RequestEntry<Q, R>,
  handle: (player: Player, request: Q) => [R] extends [never] ? void : Fields<R>,
): Answer {
  return { entry, handle: handle as Answer['handle'] };
}
