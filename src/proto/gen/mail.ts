// Made from mail.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';
import * as comm from './comm.ts';

export interface Mail {
  /**
   * An int64 field, so it is a bigint and stays exact beyond 9007199254740991. Do not mix it with
   * numbers: 5n === 5 is false, 5n + 1 throws a TypeError, and JSON.stringify throws on a bigint.
   */
  mailId: bigint;
  mailType: number;
  status: number;
  receiveTime: number;
  expiredTime: number;
  title: string;
  content: string;
  attStatus: number;
  attachmentList: comm.Award[];
}
export const Mail: MessageType<Mail> = message('mail.Mail', [
  [1, 'mailId', 'int64'],
  [2, 'mailType', 'int32'],
  [3, 'status', 'int32'],
  [4, 'receiveTime', 'int32'],
  [5, 'expiredTime', 'int32'],
  [6, 'title', 'string'],
  [7, 'content', 'string'],
  [8, 'attStatus', 'int32'],
  [9, 'attachmentList', [() => comm.Award]],
]);

export interface SMailList {
  list: Mail[];
  isClear: boolean;
}
export const SMailList: MessageType<SMailList> = message('mail.SMailList', [
  [1, 'list', [() => Mail]],
  [2, 'isClear', 'bool'],
]);

export interface SDelMail {
  mailIds: bigint[];
}
/**
 * The mailIds rows in this module share int64 with Mail.mailId. An id taken from a Mail can be put
 * into these lists without conversion, and must not pass through Number on the way.
 */
export const SDelMail: MessageType<SDelMail> = message('mail.SDelMail', [
  [1, 'mailIds', ['int64']],
]);

export interface CReadMail {
  mailIds: bigint[];
}
export const CReadMail: MessageType<CReadMail> = message('mail.CReadMail', [
  [1, 'mailIds', ['int64']],
]);

/**
 * The type member travels beside the ids, and CGetMailAtt has the same shape, so the compiler does
 * not tell the two requests apart.
 */
export interface CDeleteMail {
  type: number;
  mailIds: bigint[];
}
export const CDeleteMail: MessageType<CDeleteMail> = message('mail.CDeleteMail', [
  [1, 'type', 'int32'],
  [2, 'mailIds', ['int64']],
]);

export interface CGetMailAtt {
  type: number;
  mailIds: bigint[];
}
export const CGetMailAtt: MessageType<CGetMailAtt> = message('mail.CGetMailAtt', [
  [1, 'type', 'int32'],
  [2, 'mailIds', ['int64']],
]);
