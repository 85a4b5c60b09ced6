import { BaseModel } from '#core/ctrl/BaseModel';

/** What `FriendModel` tells. */
export class FriendEvents extends BaseModel {
  static readonly FRIEND_INFO_CHANGE = 'FRIEND_INFO_CHANGE';
  /** Others want to be her friends. */
  static readonly FRIEND_QUERY_LIST = 'FRIEND_QUERY_LIST';
  /** Each with which list it is: found players (1) or recommended ones (2). */
  static readonly FRIEND_SEARCH_LIST = 'FRIEND_SEARCH_LIST';
  static readonly FRIEND_RECOMMEND_CHANGE = 'FRIEND_RECOMMEND_CHANGE';
  /** She has asked somebody. */
  static readonly FRIEND_ADDIDS_CHANGE = 'FRIEND_ADDIDS_CHANGE';
}
