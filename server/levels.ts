export interface Level {
  level: number;
  /** What she has gathered towards the next one. */
  exp: number;
}

/** What is left over counts for the next level; at the last one there is no more to gather. */
export function grow(level: Level, exp: number, rows: Record<number, { exp: number }>): void {
  level.exp += exp;
  for (let next = rows[level.level]!.exp; next && level.exp >= next; next = rows[level.level]!.exp) {
    level.exp -= next;
    level.level++;
  }
  if (!rows[level.level]!.exp) level.exp = 0;
}
