import { BaseModel, type EventName } from '#core/ctrl/BaseModel';

/** What `QuestModel` tells. */
export class QuestEvents extends BaseModel {
  /** With the goal that has been finished, if it was that. */
  static readonly ON_MAIN_QUEST_DATA_CHANGED: EventName<[finished?: { id: number }]> = 'ON_MAIN_QUEST_DATA_CHANGED';
}
