import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SPrivilegeCard, SRechargeState, SVipInfo } from '#proto/gen/actor';
import type { SDailyAwardInfo, SSignInInfo } from '#proto/gen/welfare';

/** What `WeifareModel` tells. */
export class WeifareEvents extends BaseModel {
  /** With the days that are left of the privilege cards. */
  static readonly ACTOR_PRIVILEGE_CARD_CHANGE: EventName<[SPrivilegeCard]> = 'ACTOR_PRIVILEGE_CARD_CHANGE';
  /** With what she has bought before. */
  static readonly ACTOR_RECHARGE_STATE_CHANGE: EventName<[SRechargeState]> = 'ACTOR_RECHARGE_STATE_CHANGE';
  static readonly ACTOR_VIP_INFO_CHANGE: EventName<[SVipInfo]> = 'ACTOR_VIP_INFO_CHANGE';
  static readonly WELFARE_DAILYAWARD_INFO_CHANGE: EventName<[SDailyAwardInfo]> = 'WELFARE_DAILYAWARD_INFO_CHANGE';
  static readonly WELFARE_SIGNIN_INFO_CHANGE: EventName<[SSignInInfo]> = 'WELFARE_SIGNIN_INFO_CHANGE';
}
