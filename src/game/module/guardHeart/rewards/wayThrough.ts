/**
 * How far a level has come along the rewards, which stand in the middle of equal parts of the way: at the second of three
 * it is 1.5. What lies behind the last one leads to the highest level.
 */
export function wayThrough(rewards: readonly { level: number }[], level: number, most: number): number {
  const next = rewards.findIndex(reward => level <= reward.level);
  const last = rewards.length - 1;
  if (next === 0) return (0.5 * level) / rewards[0]!.level;
  const from = rewards[next < 0 ? last : next - 1]!.level;
  if (next < 0) return last + 0.5 + (0.5 * (level - from)) / (most - from);
  return next - 0.5 + (level - from) / (rewards[next]!.level - from);
}
