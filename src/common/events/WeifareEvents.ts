import { BaseModel } from '#core/ctrl/BaseModel';

/** What `WeifareModel` tells. */
export class WeifareEvents extends BaseModel {
  /** With the days that are left of the privilege cards. */
  static readonly ACTOR_PRIVILEGE_CARD_CHANGE = 'ACTOR_PRIVILEGE_CARD_CHANGE';
  /** With what she has bought before. */
  static readonly ACTOR_RECHARGE_STATE_CHANGE = 'ACTOR_RECHARGE_STATE_CHANGE';
  static readonly ACTOR_VIP_INFO_CHANGE = 'ACTOR_VIP_INFO_CHANGE';
  static readonly WELFARE_DAILYAWARD_INFO_CHANGE = 'WELFARE_DAILYAWARD_INFO_CHANGE';
  static readonly WELFARE_SIGNIN_INFO_CHANGE = 'WELFARE_SIGNIN_INFO_CHANGE';
}
