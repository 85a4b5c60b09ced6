import { BaseModel } from '#core/ctrl/BaseModel';

/** What `BeginnerLoginModel` tells. */
export class BeginnerLoginEvents extends BaseModel {
  static readonly BEGINNER_LOGIN_INFO_CHANGE = 'BEGINNER_LOGIN_INFO_CHANGE';
}
