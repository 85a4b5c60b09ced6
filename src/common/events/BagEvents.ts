import { BaseModel } from '#core/ctrl/BaseModel';

/** What `BagModel` tells, most of it with the list of the entries concerned. */
export class BagEvents extends BaseModel {
  static readonly ADD_ITEMS = 'ADD_ITEMS';
  static readonly UPDATE_ITEMS = 'UPDATE_ITEMS';
  /** After a whole bag has come; without the entries. */
  static readonly UPDATE_BAG_LIST = 'UPDATE_BAG_LIST';
  static readonly DEL_ITEM = 'DEL_ITEM';
  /** With what came of it. */
  static readonly USE_ITEM = 'USE_ITEM';
}
