import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { SInfo, SQueryList, SRecommend, SSearch } from '#proto/gen/friend';

/** What `FriendModel` tells. */
export class FriendEvents extends BaseModel {
  static readonly FRIEND_INFO_CHANGE: EventName<[info?: SInfo]> = 'FRIEND_INFO_CHANGE';
  /** Others want to be her friends. */
  static readonly FRIEND_QUERY_LIST: EventName<[SQueryList]> = 'FRIEND_QUERY_LIST';
  /** Each with which list it is: found players (1) or recommended ones (2). */
  static readonly FRIEND_SEARCH_LIST: EventName<[[SSearch, number]]> = 'FRIEND_SEARCH_LIST';
  static readonly FRIEND_RECOMMEND_CHANGE: EventName<[[SRecommend, number]]> = 'FRIEND_RECOMMEND_CHANGE';
  /** She has asked somebody. */
  static readonly FRIEND_ADDIDS_CHANGE = 'FRIEND_ADDIDS_CHANGE';
}
