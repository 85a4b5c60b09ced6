import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SInfo, SMessage, SRecallMessage, STopic } from '#proto/gen/guest';

/** What `CustomerModel` tells of the guests' conversations. */
export class CustomerEvents extends BaseModel {
  /** With the message that has come, been answered or become due. */
  static readonly GUEST_MESSAGE_CHANGE: EventName<[SMessage]> = 'GUEST_MESSAGE_CHANGE';
  static readonly GUEST_TOPIC_CHANGE: EventName<[STopic]> = 'GUEST_TOPIC_CHANGE';
  /** All conversations have been told. */
  static readonly GUEST_INFO_CHANGE: EventName<[SInfo]> = 'GUEST_INFO_CHANGE';
  /** A message can be answered once more, and what followed it is gone. */
  static readonly GUEST_RECALL_MESSAGE_CHANGE: EventName<[SRecallMessage]> = 'GUEST_RECALL_MESSAGE_CHANGE';
  /** With the guests whom the player hasn't looked up yet. */
  static readonly GUEST_GUEST_NEW_CHANGE: EventName<[number[]]> = 'GUEST_GUEST_NEW_CHANGE';
}
