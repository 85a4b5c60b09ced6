import type { Fields } from '#proto/message';
import type { PushEntry } from '#proto/ProtoMapEntry';
import type { Game } from './Game.ts';
import type { Player } from './Player.ts';
import type { PlayerFile } from './Store.ts';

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
