import { BaseModel } from '#core/ctrl/BaseModel';

/** What `GuestItemModel` tells of the things that guests have left. */
export class GuestItemEvents extends BaseModel {
  /** The server knows now that the player has seen this one. */
  static readonly GUESTITEM_LIST_ADD = 'GUESTITEM_LIST_ADD';
  /** Another one has been found. */
  static readonly GUESTITEM_LIST_ADDNEW = 'GUESTITEM_LIST_ADDNEW';
  static readonly GUESTITEM_LIST_CHANGE = 'GUESTITEM_LIST_CHANGE';
}
