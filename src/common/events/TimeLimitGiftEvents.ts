import { BaseModel } from '#core/ctrl/BaseModel';

/** What `TimeLimitGiftModel` tells. */
export class TimeLimitGiftEvents extends BaseModel {
  static readonly ACTOR_TIME_LIMIT_GIFT_CHANGE = 'ACTOR_TIME_LIMIT_GIFT_CHANGE';
}
