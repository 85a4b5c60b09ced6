import { BaseModel } from '#core/ctrl/BaseModel';

/** What `ScheduleModel` tells. */
export class ScheduleEvents extends BaseModel {
  static readonly SCHEDULE_INFO_CHANGE = 'SCHEDULE_INFO_CHANGE';
  /** One of the queued trips is another now. */
  static readonly SCHEDULE_TASK_UPDATA_CHANGE = 'SCHEDULE_TASK_UPDATA_CHANGE';
  static readonly SCHEDULE_ADDTASK_CHANGE = 'SCHEDULE_ADDTASK_CHANGE';
  /** A trip has ended. */
  static readonly SCHEDULE_FINISH_CHANGE = 'SCHEDULE_FINISH_CHANGE';
  static readonly SCHEDULE_CANCELTASK_CHANGE = 'SCHEDULE_CANCELTASK_CHANGE';
  static readonly SCHEDULE_TASKACC_CHANGE = 'SCHEDULE_TASKACC_CHANGE';
  static readonly SCHEDULE_UNLOCKINFO_CHANGE = 'SCHEDULE_UNLOCKINFO_CHANGE';
  /** With the themes whose level has risen. */
  static readonly SCHEDULE_THEME_LVUP = 'SCHEDULE_THEME_LVUP';
}
