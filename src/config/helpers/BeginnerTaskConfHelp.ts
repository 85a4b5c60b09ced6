import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { DateUtils } from '#core/time/DateUtils';
import { derived, table } from '../ConfigUtil.ts';
import { isOpen } from '../openSystems.ts';
import { prizeSuit } from '../outfits/prizeSuit.ts';
import { isReached } from '../questProgress.ts';
import type { BeginnerQuestCommConf, BeginnerQuestGroupConf, BeginnerQuestStageConf } from '../rows/days.ts';
import type { TaskConfig } from '../rows/quest.ts';
import { SystemInfo } from '../SystemInfo.ts';
import { QuestConfHelp } from './QuestConfHelp.ts';

/** What there is to do in the first week, and what can be claimed. */
export class BeginnerTaskConfHelp {
  static getBeginnerQuestGroupConf(questId: number): BeginnerQuestGroupConf | undefined {
    return table('BeginnerQuestGroupConf')?.[questId];
  }

  static getBeginnerQuestStageConf(stage: number): BeginnerQuestStageConf | undefined {
    return table('BeginnerQuestStageConf')?.[stage];
  }

  static getBeginnerQuestStageConfs(): BeginnerQuestStageConf[] {
    return Object.values(table('BeginnerQuestStageConf') ?? {});
  }

  static getBeginnerQuestCommConf(): BeginnerQuestCommConf {
    return table('BeginnerQuestCommConf');
  }

  /** The day's tasks: first those that can be claimed, last those that have been. */
  static getBeginnerQuestList(day: number): TaskConfig[] {
    const list = tasksByDay().get(day) ?? [];
    if (!info()) return list;
    const place = ({ id }: TaskConfig) => (isClaimed(id) ? 2 : BeginnerTaskConfHelp.getQuestRed(id) ? 0 : 1);
    return list.sort((a, b) => place(a) - place(b));
  }

  /** The player's day, from 1; each begins at five. 0 before she has one. */
  static getBeginnerQuestDay(): number {
    const { openTime = 0 } = info() ?? {};
    if (!openTime) return 0;
    const five = DateUtils.getTodaySomeTimeMs(5, 0, 0);
    const begun = Math.ceil((five - DateUtils.formatClientTime(openTime)) / DateUtils.MS_PER_DAY);
    return App.GameLogic.serverTime < five ? begun : begun + 1;
  }

  /** How long they go on, in milliseconds. */
  static getTaskTime(): number {
    const week = info();
    if (!week) {
      console.warn('getTaskTime has not init data');
      return 0;
    }
    const duration = BeginnerTaskConfHelp.getBeginnerQuestCommConf().duration * DateUtils.MS_PER_SECOND;
    return DateUtils.getLastTime(DateUtils.formatClientTime(week.openTime), duration);
  }

  // ---- what waits

  static getQuestRed(questId: number): boolean {
    const quest = App.getModel('QuestModel').getBeginnerQuestData(questId);
    return info() !== undefined && !isClaimed(questId) && quest !== undefined && isReached(quest);
  }

  static getQuestDayRed(day: number): boolean {
    const { getTaskTime, getBeginnerQuestDay, getQuestRed } = BeginnerTaskConfHelp;
    if (!info() || !getTaskTime() || day > getBeginnerQuestDay()) return false;
    return (tasksByDay().get(day) ?? []).some(({ id }) => getQuestRed(id));
  }

  static getQuestDayNotFinished(day: number): boolean {
    if (!info() || day > BeginnerTaskConfHelp.getBeginnerQuestDay()) return false;
    return (tasksByDay().get(day) ?? []).some(({ id }) => !isClaimed(id));
  }

  /** A task or a chest can be claimed: a chest also when the week is over. */
  static getQuestAllRed(): boolean {
    const week = isOpen(SystemInfo.BEGINNER_TASK) ? info() : undefined;
    if (!week) return false;
    const stages = BeginnerTaskConfHelp.getBeginnerQuestStageConfs();
    const waits = stages.some(
      ({ stage, activityExp }) => week.activityExp >= activityExp && !week.awardedStages.includes(stage),
    );
    return waits || days().some(BeginnerTaskConfHelp.getQuestDayRed);
  }

  /** The place of the day that has most to say to the player. */
  static getTabIdx(): number {
    const { getQuestDayRed, getQuestDayNotFinished } = BeginnerTaskConfHelp;
    const day = days().find(getQuestDayRed) ?? days().find(getQuestDayNotFinished) ?? 1;
    return day - 1;
  }

  static getSuitId(): number | undefined {
    if (!isOpen(SystemInfo.BEGINNER_TASK) || !info()) return undefined;
    return prizeSuit(BeginnerTaskConfHelp.getBeginnerQuestStageConfs().flatMap(row => row.award));
  }
}

const info = () => App.getModel('BeginnerTaskModel').getInfoData();
const isClaimed = (questId: number) => info()?.finishQidList.includes(questId) ?? false;
const days = () => [...tasksByDay().keys()].sort((a, b) => a - b);

const tasksByDay = derived(() => {
  const groups = new Map<number, TaskConfig[]>();
  for (const { id, day } of Object.values(table('BeginnerQuestGroupConf') ?? {})) {
    const task = QuestConfHelp.getQuestConf(id);
    if (task) groups.set(day, [...(groups.get(day) ?? []), task]);
  }
  return groups;
});

registerClasses({ BeginnerTaskConfHelp });
