// Made from login.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface CActorList {
  bornSrvId: number;
}
export const CActorList: MessageType<CActorList> = message('login.CActorList', [
  [1, 'bornSrvId', 'int32'],
]);

export interface SActorList {
  last: number;
  list: SActorList_Actor[];
}
/**
 * SActorList_Actor is initialised after this constant, so the arrow is needed: it postpones the
 * read until the whole module has been evaluated.
 */
export const SActorList: MessageType<SActorList> = message('login.SActorList', [
  [1, 'last', 'int32'],
  [2, 'list', [() => SActorList_Actor]],
]);

export interface SActorList_Actor {
  /**
   * Declared as double in the descriptor, like actorId in the other login messages. Narrowing one
   * of them to int32 would change its wire format and cut off ids above 2147483647.
   */
  actorId: number;
  name: string;
  head: number;
  level: number;
  fight: number;
  headFrame: number;
}
export const SActorList_Actor: MessageType<SActorList_Actor> = message('login.SActorList.Actor', [
  [1, 'actorId', 'double'],
  [2, 'name', 'string'],
  [3, 'head', 'int32'],
  [4, 'level', 'int32'],
  [5, 'fight', 'int32'],
  [6, 'headFrame', 'int32'],
]);

export interface CCreateActor {
  name: string;
  sex: number;
  head: number;
  pf: number;
  srvId: number;
}
export const CCreateActor: MessageType<CCreateActor> = message('login.CCreateActor', [
  [1, 'name', 'string'],
  [2, 'sex', 'int32'],
  [3, 'head', 'int32'],
  [4, 'pf', 'int32'],
  [5, 'srvId', 'int32'],
]);

/**
 * Success data and errorCode share one shape, so actorId is present in the type even when creation
 * failed. Look at errorCode before using the id.
 */
export interface SCreateActor {
  actorId: number;
  time: number;
  errorCode: number;
}
export const SCreateActor: MessageType<SCreateActor> = message('login.SCreateActor', [
  [1, 'actorId', 'double'],
  [2, 'time', 'int32'],
  [3, 'errorCode', 'int32'],
]);

export interface CDeleteActor {
  actorId: number;
}
export const CDeleteActor: MessageType<CDeleteActor> = message('login.CDeleteActor', [
  [1, 'actorId', 'double'],
]);

/**
 * The reply repeats actorId beside ret, so the result can be matched to its CDeleteActor by that
 * id without relying on the order of replies.
 */
export interface SDeleteActor {
  actorId: number;
  ret: number;
}
export const SDeleteActor: MessageType<SDeleteActor> = message('login.SDeleteActor', [
  [1, 'actorId', 'double'],
  [2, 'ret', 'int32'],
]);

export type CRandomName = Record<never, never>;
export const CRandomName: MessageType<CRandomName> = message('login.CRandomName');

export interface SRandomName {
  /**
   * An int32 result code here and in SDeleteActor and SEnterGame, while SCheckIdentity uses the
   * same member name for a boolean. A shared truthiness test on ret would treat those two kinds
   * alike, although a number can stand for more than yes or no.
   */
  ret: number;
  name: string;
}
export const SRandomName: MessageType<SRandomName> = message('login.SRandomName', [
  [1, 'ret', 'int32'],
  [2, 'name', 'string'],
]);

export interface CEnterGame {
  actorId: number;
  pf: number;
}
export const CEnterGame: MessageType<CEnterGame> = message('login.CEnterGame', [
  [1, 'actorId', 'double'],
  [2, 'pf', 'int32'],
]);

export interface SEnterGame {
  ret: number;
}
export const SEnterGame: MessageType<SEnterGame> = message('login.SEnterGame', [
  [1, 'ret', 'int32'],
]);

/**
 * All four members are required by the type, so a sender must fill in returnSelect as well as the
 * account data. It is an int32, not a bool.
 */
export interface CCheckPwd {
  srvId: number;
  account: string;
  pwd: string;
  returnSelect: number;
}
export const CCheckPwd: MessageType<CCheckPwd> = message('login.CCheckPwd', [
  [1, 'srvId', 'int32'],
  [2, 'account', 'string'],
  [3, 'pwd', 'string'],
  [4, 'returnSelect', 'int32'],
]);

export interface SCheckPwd {
  errorCode: number;
}
export const SCheckPwd: MessageType<SCheckPwd> = message('login.SCheckPwd', [
  [1, 'errorCode', 'int32'],
]);

export interface SFcmInfo {
  isOpen: boolean;
  age: number;
  monthRecharge: number;
}
export const SFcmInfo: MessageType<SFcmInfo> = message('login.SFcmInfo', [
  [1, 'isOpen', 'bool'],
  [2, 'age', 'int32'],
  [3, 'monthRecharge', 'int32'],
]);

export interface SFcmLimit {
  type: number;
}
export const SFcmLimit: MessageType<SFcmLimit> = message('login.SFcmLimit', [
  [1, 'type', 'int32'],
]);

export interface CCheckIdentity {
  name: string;
  /**
   * A string, unlike the numeric ids elsewhere in this module. Leading zeros and letters survive:
   * "0012" stays as it is, where a number would turn it into 12.
   */
  id: string;
}
export const CCheckIdentity: MessageType<CCheckIdentity> = message('login.CCheckIdentity', [
  [1, 'name', 'string'],
  [2, 'id', 'string'],
]);

export interface SCheckIdentity {
  ret: boolean;
}
export const SCheckIdentity: MessageType<SCheckIdentity> = message('login.SCheckIdentity', [
  [1, 'ret', 'bool'],
]);

export interface CFcmInfo {
  deviceId: string;
}
export const CFcmInfo: MessageType<CFcmInfo> = message('login.CFcmInfo', [
  [1, 'deviceId', 'string'],
]);
