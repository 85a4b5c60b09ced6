import { type eChat, eMsgType } from '#config/chatTypes';
import type { Fields } from '#proto/message';
import type { PushEntry } from '#proto/ProtoMapEntry';
import type { Game } from './Game.ts';
import type { Player } from './Player.ts';
import type { PlayerFile } from './Store.ts';
import { seconds } from './time.ts';

/** How a player appears in the lists of others. */
export function appearance({ actorId, state }: PlayerFile) {
  const { head = 0, headFrame = 1 } = state.role ?? {};
  return { actorId, head, headFrame, collectionCount: state.closet?.pieces.length ?? 0 };
}

/** When she was last in the game; 0 while she is there. */
export function lastSeen(game: Game, file: PlayerFile): number {
  return game.player(file.actorId) ? 0 : lastHere(file);
}

/** When she last played, be it a moment ago. */
export const lastHere = ({ state, createdAt }: PlayerFile) => state.friend?.seenAt ?? createdAt;

/** Tells somebody who is there. Whoever is away is told all when she comes. */
export function tellNow<P extends object>(player: Player | undefined, entry: PushEntry<P>, body: Fields<P>): void {
  if (player?.isOnline) player.push(entry, body);
}

/** By what two players know each other well enough to write: friendship, a guild. Each feature adds its own. */
export const bonds = new Set<(player: Player, other: number) => boolean>();

/** Nobody writes to herself. */
export const areClose = (player: Player, other: number) =>
  other !== player.actorId && [...bonds].some(bond => bond(player, other));

/** A line as every channel stores it. */
export interface Line {
  id: number;
  from: number;
  text: string;
  at: number;
}

declare module './feature.ts' {
  interface WorldState {
    talk: TalkState;
  }
}

interface TalkState {
  lastId: number;
  /** What was said to everybody. */
  world: Line[];
}

export const talk = (game: Game) => game.world('talk', () => ({ lastId: 0, world: [] }));

/** The client's field takes as many, and its rows have room for no more. */
const LENGTH = 60;

/** Nothing for a text that is empty or too long. A line is one line: breaks would lay it over those of others. */
export function newLine(game: Game, from: number, said: string): Line | undefined {
  const text = inOneLine(said);
  if (!text || [...said].length > LENGTH) return undefined;
  return { id: ++talk(game).lastId, from, text, at: seconds() };
}

const inOneLine = (text: string) => text.replace(/[\p{Cc}\p{Zl}\p{Zp}]+/gu, ' ').trim();

/** The line as clients get it. */
export function lineMessage(game: Game, channel: eChat, { id, from, text, at }: Line, isRead = false) {
  const speaker = game.store.byId(from);
  const { head = 0, headFrame = 1 } = speaker ? appearance(speaker) : {};
  const who = { actorId: from, actorName: speaker?.name ?? '', head, headFrame };
  return { id, channel, msg: text, sendTime: at, isRead, msgType: eMsgType.Chat, ...who };
}
