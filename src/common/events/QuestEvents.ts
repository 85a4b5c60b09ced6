import { BaseModel } from '#core/ctrl/BaseModel';

/** What `QuestModel` tells. */
export class QuestEvents extends BaseModel {
  /** With the goal that has been finished, if it was that. */
  static readonly ON_MAIN_QUEST_DATA_CHANGED = 'ON_MAIN_QUEST_DATA_CHANGED';
}
