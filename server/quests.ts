import type { TaskConfig } from '#config/rows/quest';
import type { SQuest } from '#proto/gen/quest';
import { ProtoMap } from '#proto/ProtoMap';
import { possessions, total } from './deeds.ts';
import type { Player } from './Player.ts';
import { table } from './tables.ts';

/** How much had been done when each of the tasks began, by their ids. */
export type Begun = Record<number, number>;

export const questsOf = (line: TaskConfig['taskline']): TaskConfig[] =>
  Object.values(table('TaskConfig')).filter(({ taskline }) => taskline === line);

/** Deeds count from now on. What has been done `ahead` counts too. */
export function begin(player: Player, tasks: readonly TaskConfig[], ahead: Begun = {}): Begun {
  return Object.fromEntries(
    tasks.map(({ id, targets: [target] }) => [id, total(player, target![0], target![1]) - (ahead[id] ?? 0)]),
  );
}

/** Deeds count from the task's beginning, possessions as they are. */
export function doneSince(player: Player, { id, targets: [target] }: TaskConfig, begun: Begun): number {
  const [kind, parameter] = target!;
  const value = total(player, kind, parameter);
  return possessions.has(kind) ? value : value - (begun[id] ?? 0);
}

export function isReached(player: Player, task: TaskConfig, begun: Begun): boolean {
  return doneSince(player, task, begun) >= task.targets[0]![2];
}

export function tellQuests(player: Player, tasks: readonly TaskConfig[], begun: Begun): void {
  const questList = tasks.map((task): SQuest => {
    const target = task.targets[0]![2];
    const progress = { index: 0, value: Math.min(doneSince(player, task, begun), target), target };
    return { id: task.id, progressList: [progress] };
  });
  if (questList.length) player.push(ProtoMap.questInfo, { questList });
}

/** Who has been told all her tasks, and hears of changes from then on: the first word of quests is that of her goals. */
const informed = new WeakSet<Player>();

export function tellAllQuests(player: Player, tasks: readonly TaskConfig[], begun: Begun): void {
  informed.add(player);
  tellQuests(player, tasks, begun);
}

/** After a deed: the unclaimed ones that ask for it. */
export function updateQuests(
  player: Player,
  kind: number,
  tasks: readonly TaskConfig[],
  { begun, claimed }: { begun: Begun; claimed: readonly number[] },
): void {
  const changed = tasks.filter(({ id, targets: [target] }) => target![0] === kind && !claimed.includes(id));
  if (informed.has(player)) tellQuests(player, changed, begun);
}
