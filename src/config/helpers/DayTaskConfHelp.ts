import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import type { SQuest } from '#proto/gen/quest';
import { table } from '../ConfigUtil.ts';
import { isReached } from '../questProgress.ts';
import type { DailyQuestStageConf, VoucherConf } from '../rows/days.ts';
import type { TaskConfig } from '../rows/quest.ts';

const DAILY = 2;

/** The tasks of the day, their chests, and the coupons for their points. */
export class DayTaskConfHelp {
  /** A goal or a task of any kind. */
  static getTaskConfig(id: number): TaskConfig | undefined {
    return table('TaskConfig')?.[id];
  }

  static getTaskTypeConf(type: number): object | undefined {
    return table('TaskTypeConf')?.[type];
  }

  static getDailyQuestStageConf(stage: number): DailyQuestStageConf | undefined {
    return table('DailyQuestStageConf')?.[stage];
  }

  static getDailyQuestStageList(): DailyQuestStageConf[] {
    return Object.values(table('DailyQuestStageConf') ?? {});
  }

  static getMaxactivityExp(): number {
    return Math.max(0, ...DayTaskConfHelp.getDailyQuestStageList().map(row => row.activityExp));
  }

  static getVoucherConf(id: number): VoucherConf | undefined {
    return table('VoucherConf')?.[id];
  }

  static getVoucherConfs(): VoucherConf[] {
    return Object.values(table('VoucherConf') ?? {});
  }

  /** Those that can be claimed come first, those that have been last. */
  static getDayTaskList(): SQuest[] {
    const quests = App.getModel('QuestModel');
    if (!quests.bInitData) return [];
    const groups: [reached: SQuest[], open: SQuest[], claimed: SQuest[]] = [[], [], []];
    for (const { id, taskline } of Object.values(table('TaskConfig'))) {
      const quest = taskline === DAILY ? quests.getDailyQuestData(id) : undefined;
      if (quest) groups[day().getIsQuestFinish(id) ? 2 : isReached(quest) ? 0 : 1].push(quest);
    }
    return groups.flat();
  }

  // ---- what waits

  /** A task can be claimed. */
  static getIsRedPoind(): boolean {
    return DayTaskConfHelp.getDayTaskList().some(quest => !day().getIsQuestFinish(quest.id) && isReached(quest));
  }

  /** A chest of the day can be claimed. */
  static getIsRewardRed(): boolean {
    return DayTaskConfHelp.getDailyQuestStageList().some(
      ({ stage, activityExp }) => day().getAllActivity() >= activityExp && !day().getIsAwarded(stage),
    );
  }

  /** A chest or a task can be. */
  static getIsAllRedPoint(): boolean {
    return DayTaskConfHelp.getIsRedPoind() || DayTaskConfHelp.getIsRewardRed();
  }

  /** Coupons can be had for the points of the day. */
  static getVoucherRed(): boolean {
    const achieve = App.getModel('AchieveModel');
    return DayTaskConfHelp.getVoucherConfs().some(
      ({ id, exp }) => day().getAllActivity() >= exp && achieve.getVoucherIsAwarded(id),
    );
  }
}

const day = () => App.getModel('DayTaskModel');

registerClasses({ DayTaskConfHelp });
