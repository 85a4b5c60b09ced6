import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SBeginnerQuestInfo } from '#proto/gen/quest';

/** What `BeginnerTaskModel` tells. */
export class BeginnerTaskEvents extends BaseModel {
  static readonly BEGINNER_QUEST_INFO_CHANGE: EventName<[SBeginnerQuestInfo]> = 'BEGINNER_QUEST_INFO_CHANGE';
}
