import { BaseModel } from '#core/ctrl/BaseModel';

/** What `WishModel` tells. */
export class WishEvents extends BaseModel {
  static readonly ON_WISH_INFO_CHANGED = 'ON_WISH_INFO_CHANGED';
  /** A wish has been made. */
  static readonly ON_LOTTERY_DO = 'ON_LOTTERY_DO';
  /** Other pools are open. */
  static readonly ON_WISH_POOL_CHANGE = 'ON_WISH_POOL_CHANGE';
}
