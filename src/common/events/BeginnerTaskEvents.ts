import { BaseModel } from '#core/ctrl/BaseModel';

/** What `BeginnerTaskModel` tells. */
export class BeginnerTaskEvents extends BaseModel {
  static readonly BEGINNER_QUEST_INFO_CHANGE = 'BEGINNER_QUEST_INFO_CHANGE';
}
