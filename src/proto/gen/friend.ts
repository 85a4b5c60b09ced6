// Made from friend.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

/**
 * One record serves the friend list, search results, recommendations and the query list. The type
 * does not show which fields, such as reqTime, are filled in for which list.
 */
export interface Actor {
  /**
   * A double, so ids are ordinary numbers and stay exact only up to 9007199254740991.
   */
  actorId: number;
  name: string;
  head: number;
  collectionCount: number;
  isOnline: boolean;
  logoutTime: number;
  reqTime: number;
  headFrame: number;
}
export const Actor: MessageType<Actor> = message('friend.Actor', [
  [1, 'actorId', 'double'],
  [2, 'name', 'string'],
  [3, 'head', 'int32'],
  [4, 'collectionCount', 'int32'],
  [5, 'isOnline', 'bool'],
  [6, 'logoutTime', 'int32'],
  [7, 'reqTime', 'int32'],
  [8, 'headFrame', 'int32'],
]);

/**
 * The expsummary module exports an empty CInfo as well. The types are interchangeable for the
 * compiler, so importing the wrong constant gives no type error but a different full name.
 */
export type CInfo = Record<never, never>;
export const CInfo: MessageType<CInfo> = message('friend.CInfo');

export interface SInfo {
  friendList: Actor[];
}
export const SInfo: MessageType<SInfo> = message('friend.SInfo', [
  [1, 'friendList', [() => Actor]],
]);

export interface CDelFriend {
  actorId: number;
}
export const CDelFriend: MessageType<CDelFriend> = message('friend.CDelFriend', [
  [1, 'actorId', 'double'],
]);

/**
 * Only the id is carried, so a held friend list is updated by dropping the Actor with this
 * actorId.
 */
export interface SDelFriend {
  actorId: number;
}
export const SDelFriend: MessageType<SDelFriend> = message('friend.SDelFriend', [
  [1, 'actorId', 'double'],
]);

export interface CSearch {
  /**
   * Text even when it consists of digits. Convert it before comparing it with an actorId, because
   * "12" === 12 is false.
   */
  searchStr: string;
}
export const CSearch: MessageType<CSearch> = message('friend.CSearch', [
  [1, 'searchStr', 'string'],
]);

export interface SSearch {
  list: Actor[];
}
export const SSearch: MessageType<SSearch> = message('friend.SSearch', [
  [1, 'list', [() => Actor]],
]);

export interface SRecommend {
  list: Actor[];
  refreshTime: number;
}
export const SRecommend: MessageType<SRecommend> = message('friend.SRecommend', [
  [1, 'list', [() => Actor]],
  [2, 'refreshTime', 'int32'],
]);

export type CRefreshRecommend = Record<never, never>;
export const CRefreshRecommend: MessageType<CRefreshRecommend> = message('friend.CRefreshRecommend');

export interface CAddReq {
  actorId: number;
}
export const CAddReq: MessageType<CAddReq> = message('friend.CAddReq', [
  [1, 'actorId', 'double'],
]);

export interface SAddReqResult {
  isAccepted: boolean;
  actorId: number;
}
/**
 * The flag has number 1 and actorId has 2, whereas CAddReq and the delete messages give actorId
 * number 1. Do not copy rows between these tables without checking the numbers.
 */
export const SAddReqResult: MessageType<SAddReqResult> = message('friend.SAddReqResult', [
  [1, 'isAccepted', 'bool'],
  [2, 'actorId', 'double'],
]);

export interface SQueryList {
  list: Actor[];
}
export const SQueryList: MessageType<SQueryList> = message('friend.SQueryList', [
  [1, 'list', [() => Actor]],
]);

/**
 * Same fields and numbers as SAddReqResult, so the compiler cannot tell a value of one from the
 * other.
 */
export interface CAddResp {
  isAccepted: boolean;
  actorId: number;
}
export const CAddResp: MessageType<CAddResp> = message('friend.CAddResp', [
  [1, 'isAccepted', 'bool'],
  [2, 'actorId', 'double'],
]);
