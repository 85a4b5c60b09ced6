import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { Item } from '#proto/gen/guest';

/** What `GuestItemModel` tells of the things that guests have left. */
export class GuestItemEvents extends BaseModel {
  /** The server knows now that the player has seen this one. */
  static readonly GUESTITEM_LIST_ADD: EventName<[Item]> = 'GUESTITEM_LIST_ADD';
  /** Another one has been found. */
  static readonly GUESTITEM_LIST_ADDNEW: EventName<[Item]> = 'GUESTITEM_LIST_ADDNEW';
  static readonly GUESTITEM_LIST_CHANGE: EventName<[readonly Item[]]> = 'GUESTITEM_LIST_CHANGE';
}
