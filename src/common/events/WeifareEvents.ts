import { BaseModel } from '#core/BaseModel';

/** What `WeifareModel` tells. */
export class WeifareEvents extends BaseModel {
  /** With the days that are left of the privilege cards. */
  static readonly ACTOR_PRIVILEGE_CARD_CHANGE = 'ACTOR_PRIVILEGE_CARD_CHANGE';
}
