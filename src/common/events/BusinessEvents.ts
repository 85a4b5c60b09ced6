import { BaseModel } from '#core/BaseModel';

/** What `BusinessModel` tells of the shops. */
export class BusinessEvents extends BaseModel {
  /** With the shops that have come or changed. */
  static readonly BUSINESS_LIST_CHANGE = 'BUSINESS_LIST_CHANGE';
  static readonly BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE = 'BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE';
}
