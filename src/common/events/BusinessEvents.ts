import { BaseModel } from '#core/ctrl/BaseModel';

/** What `BusinessModel` tells of the shops. */
export class BusinessEvents extends BaseModel {
  /** With the shops that have come or changed. */
  static readonly BUSINESS_LIST_CHANGE = 'BUSINESS_LIST_CHANGE';
  static readonly BUSINESS_EXPAND_CHANGE = 'BUSINESS_EXPAND_CHANGE';
  /** With the product. */
  static readonly PRODUCT_UPDATE_CHANGE = 'PRODUCT_UPDATE_CHANGE';
  /** With the place for promoted products, and its shop's id. */
  static readonly PROMOTEPOS_UPDATE_CHANGE = 'PROMOTEPOS_UPDATE_CHANGE';
  /** What the public likes has been found out. */
  static readonly ANALYSE_STATUS_UPDATE_CHANGE = 'ANALYSE_STATUS_UPDATE_CHANGE';
  /** How often that can still be done today. */
  static readonly BUSINESS_INFO = 'BUSINESS_INFO';
  static readonly LINKAGE_DATA_CHANGE = 'LINKAGE_DATA_CHANGE';
  static readonly TASK_LIST_CHANGE = 'TASK_LIST_CHANGE';
  /** The player has looked at a shop's promoted products. */
  static readonly BUSINESS_RECOMMEND_RED = 'BUSINESS_RECOMMEND_RED';
  static readonly BUSINESS_UPGRADE_RED = 'BUSINESS_UPGRADE_RED';
  /** With the shop whose promoted products have been shown, which is known for the day. */
  static readonly SET_OPENED_RECOMMEND_TIPS_VIEW = 'SET_OPENED_RECOMMEND_TIPS_VIEW';
  static readonly BUSINESS_CLOSE_NEWID_CHANGE = 'BUSINESS_CLOSE_NEWID_CHANGE';
  static readonly BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE = 'BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE';
  /** Whether anything in the shops is counting down. */
  static readonly BUSINESS_SCENE_STATE_LISTEN_CHANGE = 'BUSINESS_SCENE_STATE_LISTEN_CHANGE';
}
