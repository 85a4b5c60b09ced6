import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type {
  Business,
  Product,
  SAnalyseHotProduct,
  SBusinessLink,
  SInfo,
  SSetPromotePos,
  STargetList,
} from '#proto/gen/business';

/** What `BusinessModel` tells of the shops. */
export class BusinessEvents extends BaseModel {
  /** With the shops that have come or changed. */
  static readonly BUSINESS_LIST_CHANGE: EventName<[readonly Business[]]> = 'BUSINESS_LIST_CHANGE';
  static readonly BUSINESS_EXPAND_CHANGE: EventName<[Business[]]> = 'BUSINESS_EXPAND_CHANGE';
  /** With the product. */
  static readonly PRODUCT_UPDATE_CHANGE: EventName<[Product]> = 'PRODUCT_UPDATE_CHANGE';
  /** With the place for promoted products, and its shop's id. */
  static readonly PROMOTEPOS_UPDATE_CHANGE: EventName<[SSetPromotePos]> = 'PROMOTEPOS_UPDATE_CHANGE';
  /** What the public likes has been found out. */
  static readonly ANALYSE_STATUS_UPDATE_CHANGE: EventName<[SAnalyseHotProduct]> = 'ANALYSE_STATUS_UPDATE_CHANGE';
  /** How often that can still be done today. */
  static readonly BUSINESS_INFO: EventName<[SInfo]> = 'BUSINESS_INFO';
  static readonly LINKAGE_DATA_CHANGE: EventName<[SBusinessLink]> = 'LINKAGE_DATA_CHANGE';
  static readonly TASK_LIST_CHANGE: EventName<[STargetList]> = 'TASK_LIST_CHANGE';
  /** The player has looked at a shop's promoted products. */
  static readonly BUSINESS_RECOMMEND_RED = 'BUSINESS_RECOMMEND_RED';
  static readonly BUSINESS_UPGRADE_RED: EventName<[number]> = 'BUSINESS_UPGRADE_RED';
  /** With the shop whose promoted products have been shown, which is known for the day. */
  static readonly SET_OPENED_RECOMMEND_TIPS_VIEW: EventName<[number]> = 'SET_OPENED_RECOMMEND_TIPS_VIEW';
  static readonly BUSINESS_CLOSE_NEWID_CHANGE = 'BUSINESS_CLOSE_NEWID_CHANGE';
  static readonly BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE = 'BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE';
  /** Whether anything in the shops is counting down. */
  static readonly BUSINESS_SCENE_STATE_LISTEN_CHANGE: EventName<[boolean]> = 'BUSINESS_SCENE_STATE_LISTEN_CHANGE';
}
