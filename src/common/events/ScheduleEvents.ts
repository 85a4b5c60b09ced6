import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SAddTask, SInfo, SUnlockInfo, Task } from '#proto/gen/schedule';

/** What `ScheduleModel` tells. */
export class ScheduleEvents extends BaseModel {
  static readonly SCHEDULE_INFO_CHANGE: EventName<[SInfo]> = 'SCHEDULE_INFO_CHANGE';
  /** One of the queued trips is another now. */
  static readonly SCHEDULE_TASK_UPDATA_CHANGE: EventName<[Task]> = 'SCHEDULE_TASK_UPDATA_CHANGE';
  static readonly SCHEDULE_ADDTASK_CHANGE: EventName<[SAddTask]> = 'SCHEDULE_ADDTASK_CHANGE';
  /** A trip has ended. */
  static readonly SCHEDULE_FINISH_CHANGE: EventName<[SInfo]> = 'SCHEDULE_FINISH_CHANGE';
  static readonly SCHEDULE_CANCELTASK_CHANGE: EventName<[SInfo]> = 'SCHEDULE_CANCELTASK_CHANGE';
  static readonly SCHEDULE_TASKACC_CHANGE: EventName<[Task]> = 'SCHEDULE_TASKACC_CHANGE';
  static readonly SCHEDULE_UNLOCKINFO_CHANGE: EventName<[SUnlockInfo]> = 'SCHEDULE_UNLOCKINFO_CHANGE';
  /** With the themes whose level has risen. */
  static readonly SCHEDULE_THEME_LVUP: EventName<[number[]]> = 'SCHEDULE_THEME_LVUP';
}
