// Made from fetter.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface Man {
  id: number;
  fetter: number;
  fetterRewarded: number[];
  storyRewarded: number[];
  chatIds: number[];
  /**
   * Kept as a separate list beside chatIds. The type does not promise that each id here also
   * occurs there.
   */
  readChatIds: number[];
  storyIds: number[];
  sentGifts: number[];
}
/**
 * The numbers jump from 5 to 7. Do not close the gap: with readChatIds moved to 6, a peer still
 * writing it under 7 would have its data read as the next field, storyIds.
 */
export const Man: MessageType<Man> = message('fetter.Man', [
  [1, 'id', 'int32'],
  [2, 'fetter', 'int32'],
  [3, 'fetterRewarded', ['int32']],
  [4, 'storyRewarded', ['int32']],
  [5, 'chatIds', ['int32']],
  [7, 'readChatIds', ['int32']],
  [8, 'storyIds', ['int32']],
  [9, 'sentGifts', ['int32']],
]);

export interface SList {
  list: Man[];
  likeId: number;
  touchCount: number;
}
export const SList: MessageType<SList> = message('fetter.SList', [
  [1, 'list', [() => Man]],
  [2, 'likeId', 'int32'],
  [3, 'touchCount', 'int32'],
]);

export interface CGift {
  itemId: number;
  manId: number;
  count: number;
}
export const CGift: MessageType<CGift> = message('fetter.CGift', [
  [1, 'itemId', 'int32'],
  [2, 'manId', 'int32'],
  [3, 'count', 'int32'],
]);

/**
 * Repeats the three fields of CGift, so the gift, the man and the count can be read from this
 * message without remembering what was sent.
 */
export interface SSendGiftSucc {
  itemId: number;
  manId: number;
  count: number;
}
export const SSendGiftSucc: MessageType<SSendGiftSucc> = message('fetter.SSendGiftSucc', [
  [1, 'itemId', 'int32'],
  [2, 'manId', 'int32'],
  [3, 'count', 'int32'],
]);

export interface CFetterReward {
  manId: number;
  level: number;
}
export const CFetterReward: MessageType<CFetterReward> = message('fetter.CFetterReward', [
  [1, 'manId', 'int32'],
  [2, 'level', 'int32'],
]);

/**
 * Unlike CFetterReward, which names a man and a level, this carries a single id and no manId.
 */
export interface CStoryReward {
  id: number;
}
export const CStoryReward: MessageType<CStoryReward> = message('fetter.CStoryReward', [
  [1, 'id', 'int32'],
]);

export interface CLikeMan {
  id: number;
}
export const CLikeMan: MessageType<CLikeMan> = message('fetter.CLikeMan', [
  [1, 'id', 'int32'],
]);

/**
 * The chat module also exports a CChat, with channel, msg and actorId. The full names keep the two
 * apart on the wire, but imports of both need an alias.
 */
export interface CChat {
  chatId: number;
}
export const CChat: MessageType<CChat> = message('fetter.CChat', [
  [1, 'chatId', 'int32'],
]);

export interface CTouch {
  manId: number;
}
export const CTouch: MessageType<CTouch> = message('fetter.CTouch', [
  [1, 'manId', 'int32'],
]);
