import { BaseModel, type EventName } from '#core/ctrl/BaseModel';

/** What `LoginModel` tells. */
export class LoginEvents extends BaseModel {
  static readonly S_ACTOR_LIST = 'S_ACTOR_LIST';
  /** With the name. */
  static readonly LOGIN_RANDOM_NAME: EventName<[string]> = 'LOGIN_RANDOM_NAME';
  static readonly CREATE_STEP_CHANGE = 'CREATE_STEP_CHANGE';
}
