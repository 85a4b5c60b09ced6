import type { ArenaAwardConf } from '../rows/arena.ts';
import type { Award } from '../rows/award.ts';

/** The place of whoever has none on the ladder. */
export const UNRANKED = 268_435_455;

/** What a settlement brings, for the client as for the server: the first row that holds the rank. */
export function awardsFor(rows: Record<number, ArenaAwardConf> | undefined, rank: number): readonly Award[] {
  const holds = ({ range: [from, to] }: ArenaAwardConf) => from > to || (from <= rank && rank <= to);
  return Object.values(rows ?? {}).find(holds)?.awards ?? [];
}
