import type { FetterConf } from '../rows/fetter.ts';

/** The level of a bond with so many points, by the rows of its character. */
export function levelAt(levels: Record<number, FetterConf>, points: number): FetterConf {
  const rows = Object.values(levels);
  return rows.find(({ nextFetter }) => nextFetter > points) ?? rows.at(-1)!;
}

/** Talks and stories open with a level. Those without one are given to the player. */
export const isUnlocked = (limit: number, level: number, isGiven: boolean) => (limit > 0 ? level >= limit : isGiven);

/** How much larger than in a story people stand before her when she visits them. */
export const CLOSE_UP = 1.616;
