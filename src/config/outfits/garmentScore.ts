const ATTRIBUTES = ['charm', 'grace', 'lively'] as const;
type Valued = Record<(typeof ATTRIBUTES)[number], number>;

/** What a row is worth for a theme before anything raises it: 1 charm, 2 grace, 3 lively. */
export function themeValue(row: Valued, theme: number): number {
  return row[ATTRIBUTES[theme - 1]!];
}

/**
 * What a garment adds to an outfit's score, for the client as for the server: its raised value, and on top of that what
 * the skills of carried cards make of it. All of them are percents.
 */
export function garmentScore(row: Valued, theme: number, raise: number, skills: readonly number[] = []): number {
  const value = Math.floor((raise / 100 + 1) * themeValue(row, theme));
  return skills.reduce((sum, percent) => sum + skillShare(value, percent), value);
}

/** What one skill makes of a garment that is worth so much. */
export const skillShare = (value: number, percent: number) => Math.floor((percent / 100) * value);
