import { BaseModel } from '#core/ctrl/BaseModel';

/** What `ShopModel` tells. */
export class ShopEvents extends BaseModel {
  /** Of the free supplies. */
  static readonly SHOP_INFO_CHANGE = 'SHOP_INFO_CHANGE';
  /** Of the shops' income, or of what can still be bought from a limited group. */
  static readonly SHOP_SPBUFF_CHANGE = 'SHOP_SPBUFF_CHANGE';
  /** Of the daily packs. */
  static readonly SHOP_WISH_INFO_CHANGE = 'SHOP_WISH_INFO_CHANGE';
  /** A purchase in the clothes shop has gone through. */
  static readonly SHOP_CLOTHES_BUY_CHANGE = 'SHOP_CLOTHES_BUY_CHANGE';
}
