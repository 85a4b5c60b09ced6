import { BaseModel } from '#core/BaseModel';

/** What `DayTaskModel` tells. */
export class DayTaskEvents extends BaseModel {
  static readonly QUEST_DAILYQUESTINFO_CHANGE = 'QUEST_DAILYQUESTINFO_CHANGE';
}
