import type { SystemInfo } from '#config/SystemInfo';
import type { Fields } from '#proto/message';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import type { Game } from './Game.ts';
import type { Player } from './Player.ts';
import { mayUse } from './systems.ts';

/** What a player's file holds: every feature adds its own part, `interface PlayerState { mail: MailState }`. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface PlayerState {}

/** What belongs to nobody alone, each part in a file of its own: `interface WorldState { guilds: GuildsState }`. */
export interface WorldState {
  /** The day that the world has last seen begin. */
  calendar: { day: number };
}

/** A fresh account, or one that has played for weeks, so that every window has something to show. */
export type Start = 'new' | 'played';

/** One file of server/game: the feature's part of the player's file, its pushes at entry, its requests, what it hears. */
export interface Feature<K extends keyof PlayerState = keyof PlayerState> {
  name: K;
  create(start: Start): PlayerState[K];
  /** Told when the player enters the game, features with a lower `order` (0) first. */
  enter?(player: Player): void;
  order?: number;
  requests?: Answer[];
  /** She has gone, or her line has broken off. */
  leave?(player: Player): void;
  /** Each second while she plays, and more often while she does much: go by the clock. */
  beat?(player: Player): void;
  /**
   * Five in the morning. Who is away then hears it when she comes, once, before `enter`: nothing is pushed then, since
   * `enter` tells all.
   */
  newDay?(player: Player, days: number): void;
  /** Moves the dates in her part back, as if so many seconds had passed. */
  age?(part: PlayerState[K], seconds: number): void;
  /** She has done something that counts: a number of content/ids/targets.ts. */
  heardOf?(player: Player, kind: number): void;
  /** Once, before anybody comes. */
  begin?(game: Game): void;
  /** Five in the morning for what belongs to nobody alone, before the players hear it. */
  worldDay?(game: Game, days: number): void;
}

export interface Answer {
  entry: RequestEntry;
  handle(player: Player, request: object): object | undefined;
}

export function feature<K extends keyof PlayerState>(definition: Feature<K>): Feature<K> {
  return definition;
}

/**
 * What a feature does about a request. Several may hear the same one. Where the request has a reply, `undefined` leaves
 * it to the others, or unanswered. `entry.request.has(request, 'field')` tells what was sent from what wasn't.
 */
export function on<Q extends object, R extends object>(
  entry: RequestEntry<Q, R>,
  handle: (player: Player, request: Q) => [R] extends [never] ? void : Fields<R> | undefined,
): Answer {
  return { entry, handle: handle as Answer['handle'] };
}

/** As `on`, for those to whom the system is open. */
export function whenOpen<Q extends object, R extends object>(
  system: SystemInfo,
  entry: RequestEntry<Q, R>,
  handle: Parameters<typeof on<Q, R>>[1],
): Answer {
  const answer = (player: Player, request: Q) => (mayUse(player, system) ? handle(player, request) : undefined);
  return on(entry, answer as typeof handle);
}
