import { BaseModel, type EventName } from '#core/ctrl/BaseModel';

/** What `AchieveModel` tells, some of which concerns the whole player. */
export class AchieveEvents extends BaseModel {
  /** A new day has begun, at five in the morning. */
  static readonly NEW_DAY = 'NEW_DAY';
  /** The player has got her voucher, or has lost it. */
  static readonly ACTOR_VOUCHER = 'ACTOR_VOUCHER';
  /** Her stores are measured by other incomes. */
  static readonly ACTOR_UPDATA_MAXPT = 'ACTOR_UPDATA_MAXPT';
  /** With the achievements whose progress has come. */
  static readonly UPDATE_ACHIEVE_LIST = 'update_achieve_list';
  /** One can be claimed now that couldn't before. */
  static readonly ACHIEVE_NEW_FINISH = 'ACHIEVE_NEW_FINISH';
  /** The last stage of one has been claimed. */
  static readonly PLAY_ADD_STAR: EventName<[number]> = 'play_add_star';
}
