/** How many of the thresholds have been reached, and how much of the way to the next one: 0 to 1. */
export function stagesReached(points: number, thresholds: readonly number[]): { reached: number; fraction: number } {
  const reached = thresholds.filter(threshold => points >= threshold).length;
  const next = thresholds[reached];
  const before = thresholds[reached - 1] ?? 0;
  return { reached, fraction: next === undefined ? 0 : (points - before) / (next - before) };
}
