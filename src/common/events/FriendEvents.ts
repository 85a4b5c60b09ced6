import { BaseModel } from '#core/BaseModel';

/** What `FriendModel` tells. */
export class FriendEvents extends BaseModel {
  static readonly FRIEND_INFO_CHANGE = 'FRIEND_INFO_CHANGE';
  /** Others want to be her friends. */
  static readonly FRIEND_QUERY_LIST = 'FRIEND_QUERY_LIST';
}
