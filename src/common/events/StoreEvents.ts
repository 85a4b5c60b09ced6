import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SDiscountInfo } from '#proto/gen/store';

/** What `StoreModel` tells. */
export class StoreEvents extends BaseModel {
  /** With the store whose goods have come. */
  static readonly UPDATE_STORE_PRICE: EventName<[number]> = 'update_store_price';
  /** With the numbers of discounts that this week has seen. */
  static readonly UPDATE_STORE_DISCOUNT_INFO: EventName<[SDiscountInfo]> = 'UPDATE_STORE_DISCOUNT_INFO';
}
