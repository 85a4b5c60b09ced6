/*
 * Keeps a guild's chat: a line is stored first, then sent to the members who are there.
 */
import type { Game } from '../Game.ts';
import { newLine } from '../lines.ts';
import type { Guild } from './guilds.ts';
import { present, tellLines } from './tell.ts';

const LINES = 100;

export function say(game: Game, guild: Guild, from: number, text: string): void {
  const line = newLine(game, from, text);
  if (!line) return;
  // With 100 lines kept, the next pushes out the oldest.
  guild.lines = [...guild.lines, line].slice(-LINES);
  tellLines(game, guild, present(game, guild), [line]);
}
