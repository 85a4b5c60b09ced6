import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { Item, SUseItem } from '#proto/gen/bag';

/** What `BagModel` tells, most of it with the list of the entries concerned. */
export class BagEvents extends BaseModel {
  static readonly ADD_ITEMS: EventName<[Item[]]> = 'ADD_ITEMS';
  static readonly UPDATE_ITEMS: EventName<[Item[]]> = 'UPDATE_ITEMS';
  /** After a whole bag has come; without the entries. */
  static readonly UPDATE_BAG_LIST = 'UPDATE_BAG_LIST';
  static readonly DEL_ITEM: EventName<[Item[]]> = 'DEL_ITEM';
  /** With what came of it. */
  static readonly USE_ITEM: EventName<[SUseItem]> = 'USE_ITEM';
}
