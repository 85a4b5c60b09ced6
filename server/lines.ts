import { type eChat, eMsgType } from '#config/chatTypes';
import type { Game } from './Game.ts';
import { appearance } from './others.ts';
import { seconds } from './time.ts';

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

/** Nothing for a text that is empty or too long. Breaks would lay it over the lines of others. */
export function newLine(game: Game, from: number, said: string): Line | undefined {
  const text = inOneLine(said);
  if (!text || [...said].length > LENGTH) return undefined;
  return { id: ++talk(game).lastId, from, text, at: seconds() };
}

/** With blanks in place of breaks. */
export const inOneLine = (text: string): string => text.replace(/[\p{Cc}\p{Zl}\p{Zp}]+/gu, ' ').trim();

/** The line as clients get it. */
export function lineMessage(game: Game, channel: eChat, { id, from, text, at }: Line, isRead = false) {
  const speaker = game.store.byId(from);
  const { head = 0, headFrame = 1 } = speaker ? appearance(speaker) : {};
  const who = { actorId: from, actorName: speaker?.name ?? '', head, headFrame };
  return { id, channel, msg: text, sendTime: at, isRead, msgType: eMsgType.Chat, ...who };
}
