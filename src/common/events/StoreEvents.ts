import { BaseModel } from '#core/ctrl/BaseModel';

/** What `StoreModel` tells. */
export class StoreEvents extends BaseModel {
  /** With the store whose goods have come. */
  static readonly UPDATE_STORE_PRICE = 'update_store_price';
  /** With the numbers of discounts that this week has seen. */
  static readonly UPDATE_STORE_DISCOUNT_INFO = 'UPDATE_STORE_DISCOUNT_INFO';
}
