import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SDailyQuestFinishAll, SDailyQuestInfo } from '#proto/gen/quest';

/** What `DayTaskModel` tells. */
export class DayTaskEvents extends BaseModel {
  static readonly QUEST_DAILYQUESTINFO_CHANGE: EventName<[SDailyQuestInfo]> = 'QUEST_DAILYQUESTINFO_CHANGE';
  /** With the tasks that were claimed all at once. */
  static readonly QUESTDAILY_QUESTFINISHALL_CHANGE: EventName<[SDailyQuestFinishAll]> =
    'QUESTDAILY_QUESTFINISHALL_CHANGE';
  /** Something may wait, or wait no more. */
  static readonly DAYTASK_UPDATA_RED = 'DAYTASK_UPDATA_RED';
}
