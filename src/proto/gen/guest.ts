// Made from guest.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface SMessage {
  id: number;
  time: number;
  option: number;
  clotheIds: number[];
  /**
   * Held as int32, not bool, so it can carry more than two values. Compare it with a number: in
   * TypeScript a strict comparison with true does not compile, and 1 === true is false at run
   * time.
   */
  isCorrect: number;
  disabledOpts: number[];
}
export const SMessage: MessageType<SMessage> = message('guest.SMessage', [
  [1, 'id', 'int32'],
  [2, 'time', 'int32'],
  [3, 'option', 'int32'],
  [4, 'clotheIds', ['int32']],
  [5, 'isCorrect', 'int32'],
  [6, 'disabledOpts', ['int32']],
]);

/**
 * Topics own their messages by nesting: SInfo holds STopic entries, and each of those holds its
 * SMessage list. Protobuf keeps the order of repeated entries, so positions in messageList survive
 * the transfer.
 */
export interface STopic {
  id: number;
  messageList: SMessage[];
  exitTime: number;
}
export const STopic: MessageType<STopic> = message('guest.STopic', [
  [1, 'id', 'int32'],
  [2, 'messageList', [() => SMessage]],
  [3, 'exitTime', 'int32'],
]);

export interface SInfo {
  topicList: STopic[];
}
export const SInfo: MessageType<SInfo> = message('guest.SInfo', [
  [1, 'topicList', [() => STopic]],
]);

export interface CExitTopic {
  topicId: number;
}
export const CExitTopic: MessageType<CExitTopic> = message('guest.CExitTopic', [
  [1, 'topicId', 'int32'],
]);

/**
 * Both option and clotheIds are required by the type, so a sender that has no clothes to name
 * passes an empty array rather than leaving the member out.
 */
export interface CSendMessage {
  messageId: number;
  option: number;
  clotheIds: number[];
}
export const CSendMessage: MessageType<CSendMessage> = message('guest.CSendMessage', [
  [1, 'messageId', 'int32'],
  [2, 'option', 'int32'],
  [3, 'clotheIds', ['int32']],
]);

export interface CMessageAcc {
  messageId: number;
}
export const CMessageAcc: MessageType<CMessageAcc> = message('guest.CMessageAcc', [
  [1, 'messageId', 'int32'],
]);

export interface SRecallMessage {
  /**
   * A single nested message is typed with null, so test it before reading its members. The
   * property name does not clash with the imported message function, since a property is reached
   * through its object.
   */
  message: SMessage | null;
}
export const SRecallMessage: MessageType<SRecallMessage> = message('guest.SRecallMessage', [
  [1, 'message', () => SMessage],
]);

export interface Item {
  id: number;
  isReward: boolean;
  isNew: boolean;
  isReturned: boolean;
}
export const Item: MessageType<Item> = message('guest.Item', [
  [1, 'id', 'int32'],
  [2, 'isReward', 'bool'],
  [3, 'isNew', 'bool'],
  [4, 'isReturned', 'bool'],
]);

export interface SItemList {
  list: Item[];
}
export const SItemList: MessageType<SItemList> = message('guest.SItemList', [
  [1, 'list', [() => Item]],
]);

export interface CItemReward {
  id: number;
}
export const CItemReward: MessageType<CItemReward> = message('guest.CItemReward', [
  [1, 'id', 'int32'],
]);

export interface CShowItem {
  ids: number[];
}
export const CShowItem: MessageType<CShowItem> = message('guest.CShowItem', [
  [1, 'ids', ['int32']],
]);
