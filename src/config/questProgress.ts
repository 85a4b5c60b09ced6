import type { SQuest } from '#proto/gen/quest';
import { QuestConfHelp } from './helpers/QuestConfHelp.ts';

/** How far the player is with a goal or a task, and how far she has to come. */
export function questProgress({ id, progressList: [progress] }: SQuest): { value: number; target: number } {
  const asked = QuestConfHelp.getQuestConf(id)?.targets[0]?.[2] ?? 0;
  return { value: progress?.value ?? 0, target: progress?.target || asked };
}

export function isReached(quest: SQuest): boolean {
  const { value, target } = questProgress(quest);
  return value >= target;
}
