import { DayTaskEvents } from '#common/events/DayTaskEvents';
import type { SDailyQuestFinishAll, SDailyQuestInfo } from '#proto/gen/quest';

declare module '#core/App' {
  interface Models {
    DayTaskModel: DayTaskModel;
  }
}

/** What the player has claimed today. How far she is with a task, `QuestModel` knows. */
export class DayTaskModel extends DayTaskEvents {
  private readonly claimed = new Set<number>();
  private readonly stages = new Set<number>();
  private activity: number | undefined;

  /** Lists only grow, until an empty one begins the new day. */
  onQuestDailyQuestInfoChange(info: SDailyQuestInfo): void {
    take(this.claimed, info.finishQidList);
    take(this.stages, info.awardedStages);
    this.activity = info.activityExp;
    this.dispatch(DayTaskEvents.QUEST_DAILYQUESTINFO_CHANGE, info);
    this.upDayTaskRed();
  }

  onQuestDailyQuestFinishAll(reply: SDailyQuestFinishAll): void {
    this.dispatch(DayTaskEvents.QUESTDAILY_QUESTFINISHALL_CHANGE, reply);
  }

  getIsQuestFinish(id: number): boolean {
    return this.claimed.has(id);
  }

  getAllActivity(): number {
    return this.activity ?? 0;
  }

  getIsAwarded(stage: number): boolean {
    return this.stages.has(stage);
  }

  upDayTaskRed(): void {
    this.dispatch(DayTaskEvents.DAYTASK_UPDATA_RED);
  }
}

function take(known: Set<number>, told: readonly number[]): void {
  if (!told.length) known.clear();
  for (const id of told) known.add(id);
}
