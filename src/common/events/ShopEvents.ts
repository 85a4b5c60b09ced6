import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { RechargeItem, SClothesBuy, ShopItem, SInfo, SpShopBusinessBuff } from '#proto/gen/shop';

/** What `ShopModel` tells. */
export class ShopEvents extends BaseModel {
  /** Of the free supplies. */
  static readonly SHOP_INFO_CHANGE: EventName<[readonly ShopItem[]]> = 'SHOP_INFO_CHANGE';
  /** Of the shops' income, or of what can still be bought from a limited group. */
  static readonly SHOP_SPBUFF_CHANGE: EventName<[SpShopBusinessBuff | SInfo]> = 'SHOP_SPBUFF_CHANGE';
  /** Of the daily packs. */
  static readonly SHOP_WISH_INFO_CHANGE: EventName<[readonly RechargeItem[]]> = 'SHOP_WISH_INFO_CHANGE';
  /** A purchase in the clothes shop has gone through. */
  static readonly SHOP_CLOTHES_BUY_CHANGE: EventName<[SClothesBuy]> = 'SHOP_CLOTHES_BUY_CHANGE';
}
