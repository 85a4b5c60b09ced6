import { BaseModel } from '#core/BaseModel';

/** What `BusinessModel` tells. */
export class BusinessEvents extends BaseModel {
  static readonly BUSINESS_LIST_CHANGE = 'BUSINESS_LIST_CHANGE';
  static readonly BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE = 'BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE';
}
