// Made from chat.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface CChat {
  channel: number;
  msg: string;
  /**
   * Actor ids travel as double, so they are plain numbers and exact only up to 9007199254740991. A
   * double and an int32 are also encoded differently on the wire, so the kind must match on both
   * ends.
   */
  actorId: number;
}
export const CChat: MessageType<CChat> = message('chat.CChat', [
  [1, 'channel', 'int32'],
  [2, 'msg', 'string'],
  [3, 'actorId', 'double'],
]);

export interface Msg {
  id: number;
  channel: number;
  msg: string;
  actorId: number;
  sendTime: number;
  isRead: boolean;
  toActorId: number;
  actorName: string;
  head: number;
  headFrame: number;
  msgType: number;
  notice: Msg_Notice | null;
}
/**
 * Msg_Notice is a const declared below, so the arrow function is needed to keep this table from
 * reading it too early.
 */
export const Msg: MessageType<Msg> = message('chat.Msg', [
  [1, 'id', 'int32'],
  [2, 'channel', 'int32'],
  [3, 'msg', 'string'],
  [4, 'actorId', 'double'],
  [5, 'sendTime', 'int32'],
  [6, 'isRead', 'bool'],
  [7, 'toActorId', 'double'],
  [8, 'actorName', 'string'],
  [9, 'head', 'int32'],
  [10, 'headFrame', 'int32'],
  [11, 'msgType', 'int32'],
  [12, 'notice', () => Msg_Notice],
]);

export interface Msg_Notice {
  noticeId: number;
  params: Msg_Notice_NoticeParam[];
}
/**
 * Notice is nested in Msg, hence the dots in the full name. An identifier cannot contain dots, so
 * the TypeScript name uses underscores.
 */
export const Msg_Notice: MessageType<Msg_Notice> = message('chat.Msg.Notice', [
  [1, 'noticeId', 'int32'],
  [2, 'params', [() => Msg_Notice_NoticeParam]],
]);

export interface Msg_Notice_NoticeParam {
  name: string;
  /**
   * Parameters are text even when they hold digits: "10" + 1 gives "101", so convert before doing
   * arithmetic.
   */
  value: string;
}
export const Msg_Notice_NoticeParam: MessageType<Msg_Notice_NoticeParam> = message('chat.Msg.Notice.NoticeParam', [
  [1, 'name', 'string'],
  [2, 'value', 'string'],
]);

export interface SChat {
  msgList: Msg[];
}
export const SChat: MessageType<SChat> = message('chat.SChat', [
  [1, 'msgList', [() => Msg]],
]);

export interface CMsgRead {
  ids: number[];
}
export const CMsgRead: MessageType<CMsgRead> = message('chat.CMsgRead', [
  [1, 'ids', ['int32']],
]);
