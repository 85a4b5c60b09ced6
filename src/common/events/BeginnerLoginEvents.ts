import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SLoginInfo } from '#proto/gen/beginner';

/** What `BeginnerLoginModel` tells. */
export class BeginnerLoginEvents extends BaseModel {
  static readonly BEGINNER_LOGIN_INFO_CHANGE: EventName<[SLoginInfo]> = 'BEGINNER_LOGIN_INFO_CHANGE';
}
