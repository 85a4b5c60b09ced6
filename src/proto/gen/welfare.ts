// Made from welfare.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface SSignInInfo {
  signInDays: number;
  freeSignInCnt: number;
  costSignInCnt: number;
  isTodaySigned: boolean;
}
export const SSignInInfo: MessageType<SSignInInfo> = message('welfare.SSignInInfo', [
  [1, 'signInDays', 'int32'],
  [2, 'freeSignInCnt', 'int32'],
  [3, 'costSignInCnt', 'int32'],
  [4, 'isTodaySigned', 'bool'],
]);

export interface CSignIn {
  type: number;
}
export const CSignIn: MessageType<CSignIn> = message('welfare.CSignIn', [
  [1, 'type', 'int32'],
]);

export interface SDailyAwardInfo {
  awardedIds: number[];
  freeAwardCnt: number;
  costAwardCnt: number;
}
export const SDailyAwardInfo: MessageType<SDailyAwardInfo> = message('welfare.SDailyAwardInfo', [
  [1, 'awardedIds', ['int32']],
  [2, 'freeAwardCnt', 'int32'],
  [3, 'costAwardCnt', 'int32'],
]);

export interface CGetAward {
  type: number;
  dailyAwardId: number;
}
export const CGetAward: MessageType<CGetAward> = message('welfare.CGetAward', [
  [1, 'type', 'int32'],
  [2, 'dailyAwardId', 'int32'],
]);
