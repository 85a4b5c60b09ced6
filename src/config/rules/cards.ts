import type { table } from '../ConfigUtil.ts';
import type { GuardHeartUpLimitConf } from '../rows/guardHeart.ts';

/** The first memory comes with the story: a card that sleeps once this section has been passed. */
export const FIRST_CARD = { section: 10, id: 10054 };

/** What holds a card back: nothing (0), a personal goal (1), or a section of the story (2), with its number. */
export type UpLimit = GuardHeartUpLimitConf['breakCond'];

/** How far she has come. A goal counts as soon as it is reached, claimed or not. */
export interface Progress {
  hasReached(goal: number): boolean;
  /** The section that is next. */
  section: number;
}

export function isHeldBack([kind, value]: UpLimit, { hasReached, section }: Progress): boolean {
  if (kind === 1) return !hasReached(value);
  return kind === 2 && value >= section;
}

/** The level beyond which no card rises yet. The server goes by it, and the player sees it. */
export function capOfCards(find: typeof table, progress: Progress): number | undefined {
  return Object.values(find('GuardHeartUpLimitConf') ?? {}).find(row => isHeldBack(row.breakCond, progress))?.level;
}
