// Made from actor.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';
import * as comm from './comm.ts';

/**
 * The two lists differ in range. An entry of propSet is an int32 and ends at 2147483647, while
 * propSetDouble also takes fractions, and whole numbers exactly up to 9007199254740991.
 */
export interface SInitBase {
  propSet: number[];
  propSetDouble: number[];
  openServerTime: number;
}
/**
 * A type in brackets marks a repeated field, which is an array in the interface; a bare type is a
 * single value. Number 3 is unused here, and openServerTime keeps 4.
 */
export const SInitBase: MessageType<SInitBase> = message('actor.SInitBase', [
  [1, 'propSet', ['int32']],
  [2, 'propSetDouble', ['double']],
  [4, 'openServerTime', 'int32'],
]);

export interface SServerTime {
  serverTime: number;
}
/**
 * A uint32 reaches 4294967295, but openServerTime and the endTime fields of this module are int32
 * and end at 2147483647. A serverTime above that has no equal among them.
 */
export const SServerTime: MessageType<SServerTime> = message('actor.SServerTime', [
  [1, 'serverTime', 'uint32'],
]);

export interface CBeatTime {
  sendTime: number;
}
/**
 * The field holds 32 bits. Milliseconds since 1970, such as Date.now() gives, are already above
 * 1700000000000 and do not fit; the value put in has to stay below 4294967296.
 */
export const CBeatTime: MessageType<CBeatTime> = message('actor.CBeatTime', [
  [1, 'sendTime', 'uint32'],
]);

export interface SBeatTime {
  sendTime: number;
}
/**
 * The field has the same number and type as in CBeatTime, so a sendTime taken from one fits the
 * other without conversion or loss.
 */
export const SBeatTime: MessageType<SBeatTime> = message('actor.SBeatTime', [
  [1, 'sendTime', 'uint32'],
]);

export interface SUpdateProp {
  values: comm.PropValue[];
}
export const SUpdateProp: MessageType<SUpdateProp> = message('actor.SUpdateProp', [
  [1, 'values', [() => comm.PropValue]],
]);

export interface CUpdateHead {
  head: number;
}
export const CUpdateHead: MessageType<CUpdateHead> = message('actor.CUpdateHead', [
  [1, 'head', 'int32'],
]);

export interface CRename {
  name: string;
}
export const CRename: MessageType<CRename> = message('actor.CRename', [
  [1, 'name', 'string'],
]);

export interface CUpdateSign {
  sign: string;
}
export const CUpdateSign: MessageType<CUpdateSign> = message('actor.CUpdateSign', [
  [1, 'sign', 'string'],
]);

/**
 * None of the four is optional in the type, so code that builds this message has to fill in all of
 * them, and nothing in it marks which one has changed.
 */
export interface SUpdateActor {
  name: string;
  head: number;
  sign: string;
  headFrame: number;
}
export const SUpdateActor: MessageType<SUpdateActor> = message('actor.SUpdateActor', [
  [1, 'name', 'string'],
  [2, 'head', 'int32'],
  [3, 'sign', 'string'],
  [4, 'headFrame', 'int32'],
]);

/**
 * Both halves are text, so numbers and flags have to be converted on the way in and out. Take care
 * with flags: the string 'false' counts as true in a plain condition.
 */
export interface Setting {
  key: string;
  value: string;
}
export const Setting: MessageType<Setting> = message('actor.Setting', [
  [1, 'key', 'string'],
  [2, 'value', 'string'],
]);

export interface SSettings {
  settings: Setting[];
}
export const SSettings: MessageType<SSettings> = message('actor.SSettings', [
  [1, 'settings', [() => Setting]],
]);

export interface CSettings {
  settings: Setting[];
}
/**
 * The shape equals that of SSettings, so TypeScript lets a value of one pass as the other. Only
 * the choice of the constant decides which message is meant.
 */
export const CSettings: MessageType<CSettings> = message('actor.CSettings', [
  [1, 'settings', [() => Setting]],
]);

export interface CActorInfo {
  actorId: number;
}
/**
 * An actorId is a double because it may exceed the int32 limit of 2147483647. It stays exact up to
 * 9007199254740991; above that, neighbouring ids can fall together.
 */
export const CActorInfo: MessageType<CActorInfo> = message('actor.CActorInfo', [
  [1, 'actorId', 'double'],
]);

export interface SActorInfo {
  actorId: number;
  name: string;
  head: number;
  collectionCount: number;
  sign: string;
  clotheIds: number[];
  guildName: string;
  /**
   * This is a string, whereas SUpdateActor, HeadFrame and CUpdateHeadFrame carry headFrame as a
   * number. Convert before comparing, as '5' === 5 is false.
   */
  headFrame: string;
}
export const SActorInfo: MessageType<SActorInfo> = message('actor.SActorInfo', [
  [1, 'actorId', 'double'],
  [2, 'name', 'string'],
  [3, 'head', 'int32'],
  [4, 'collectionCount', 'int32'],
  [5, 'sign', 'string'],
  [6, 'clotheIds', ['int32']],
  [7, 'guildName', 'string'],
  [8, 'headFrame', 'string'],
]);

export interface SUpdateLastDayPT {
  goldPT: number;
  starPT: number;
}
/**
 * Only goldPT may pass 2147483647 or have a fraction; starPT is an int32. SUpdateMaxPt divides its
 * two fields in the same way.
 */
export const SUpdateLastDayPT: MessageType<SUpdateLastDayPT> = message('actor.SUpdateLastDayPT', [
  [1, 'goldPT', 'double'],
  [2, 'starPT', 'int32'],
]);

export interface SUpdateMaxPt {
  goldMaxPT: number;
  starMaxPT: number;
}
export const SUpdateMaxPt: MessageType<SUpdateMaxPt> = message('actor.SUpdateMaxPt', [
  [1, 'goldMaxPT', 'double'],
  [2, 'starMaxPT', 'int32'],
]);

export interface SRechargeState {
  firsts: number[];
}
export const SRechargeState: MessageType<SRechargeState> = message('actor.SRechargeState', [
  [1, 'firsts', ['int32']],
]);

export interface SVipInfo {
  level: number;
  exp: number;
  awardedLevels: number[];
  weekAwardableLevels: number[];
  /**
   * Sent as a 32-bit float, which keeps about seven digits: 0.1 comes back as 0.10000000149011612.
   * Round before showing it, and do not compare it with === to a decimal amount.
   */
  chargeTotal: number;
}
export const SVipInfo: MessageType<SVipInfo> = message('actor.SVipInfo', [
  [1, 'level', 'int32'],
  [2, 'exp', 'int32'],
  [3, 'awardedLevels', ['int32']],
  [4, 'weekAwardableLevels', ['int32']],
  [5, 'chargeTotal', 'float'],
]);

export interface CVipAward {
  level: number;
}
export const CVipAward: MessageType<CVipAward> = message('actor.CVipAward', [
  [1, 'level', 'int32'],
]);

export interface CVipWeekAward {
  level: number;
}
export const CVipWeekAward: MessageType<CVipWeekAward> = message('actor.CVipWeekAward', [
  [1, 'level', 'int32'],
]);

export interface SPrivilegeCard {
  weekCardDays: number;
  isWeekCardAwarded: boolean;
  monthCardDays: number;
  isMonthCardAwarded: boolean;
  exAwardedMonths: number[];
}
export const SPrivilegeCard: MessageType<SPrivilegeCard> = message('actor.SPrivilegeCard', [
  [1, 'weekCardDays', 'int32'],
  [2, 'isWeekCardAwarded', 'bool'],
  [3, 'monthCardDays', 'int32'],
  [4, 'isMonthCardAwarded', 'bool'],
  [5, 'exAwardedMonths', ['int32']],
]);

export interface CPrivilegeCardAward {
  type: number;
}
export const CPrivilegeCardAward: MessageType<CPrivilegeCardAward> = message('actor.CPrivilegeCardAward', [
  [1, 'type', 'int32'],
]);

export interface CPrivilegeExAward {
  month: number;
}
export const CPrivilegeExAward: MessageType<CPrivilegeExAward> = message('actor.CPrivilegeExAward', [
  [1, 'month', 'int32'],
]);

export interface SSysPreview {
  sysId: number;
  unsatisfiedCondIndex: number;
}
export const SSysPreview: MessageType<SSysPreview> = message('actor.SSysPreview', [
  [1, 'sysId', 'int32'],
  [2, 'unsatisfiedCondIndex', 'int32'],
]);

export interface SSysPreviewList {
  list: SSysPreview[];
}
/**
 * The entries are the same SSysPreview that also exists as a message of its own, so a field added
 * there shows up in both places.
 */
export const SSysPreviewList: MessageType<SSysPreviewList> = message('actor.SSysPreviewList', [
  [1, 'list', [() => SSysPreview]],
]);

export interface SDelSysPreview {
  sysId: number;
}
/**
 * Only the sysId is carried, not the whole preview, so whoever keeps a list of previews has to
 * find the entry by that id.
 */
export const SDelSysPreview: MessageType<SDelSysPreview> = message('actor.SDelSysPreview', [
  [1, 'sysId', 'int32'],
]);

export interface HeadFrame {
  headFrame: number;
  endTime: number;
}
export const HeadFrame: MessageType<HeadFrame> = message('actor.HeadFrame', [
  [1, 'headFrame', 'int32'],
  [2, 'endTime', 'int32'],
]);

export interface SHeadFrameList {
  list: HeadFrame[];
}
export const SHeadFrameList: MessageType<SHeadFrameList> = message('actor.SHeadFrameList', [
  [1, 'list', [() => HeadFrame]],
]);

export interface CUpdateHeadFrame {
  headFrame: number;
}
export const CUpdateHeadFrame: MessageType<CUpdateHeadFrame> = message('actor.CUpdateHeadFrame', [
  [1, 'headFrame', 'int32'],
]);

export interface CHeadImgSign {
  token: string;
  clothesIds: number[];
}
export const CHeadImgSign: MessageType<CHeadImgSign> = message('actor.CHeadImgSign', [
  [1, 'token', 'string'],
  [2, 'clothesIds', ['int32']],
]);

export interface SHeadImgSign {
  sign: string;
}
export const SHeadImgSign: MessageType<SHeadImgSign> = message('actor.SHeadImgSign', [
  [1, 'sign', 'string'],
]);

export interface SFirstRecharge {
  state: number;
  confId: number;
}
export const SFirstRecharge: MessageType<SFirstRecharge> = message('actor.SFirstRecharge', [
  [1, 'state', 'int32'],
  [2, 'confId', 'int32'],
]);

/**
 * To TypeScript this is the empty object type, which accepts objects with any keys. A property set
 * by mistake is therefore not reported, and with no field list here it has no number to travel
 * under.
 */
export type CFirstRechargeAward = Record<never, never>;
export const CFirstRechargeAward: MessageType<CFirstRechargeAward> = message('actor.CFirstRechargeAward');

export type SNewDay = Record<never, never>;
export const SNewDay: MessageType<SNewDay> = message('actor.SNewDay');

export interface STimeLimitGift {
  gifts: STimeLimitGift_Gift[];
}
/**
 * STimeLimitGift_Gift is a constant declared further down. The arrow puts off reading it; a direct
 * reference would throw a ReferenceError while the module loads. For the same reason message()
 * must not call the arrow at once.
 */
export const STimeLimitGift: MessageType<STimeLimitGift> = message('actor.STimeLimitGift', [
  [1, 'gifts', [() => STimeLimitGift_Gift]],
]);

export interface STimeLimitGift_Gift {
  id: number;
  endTime: number;
}
/**
 * The type is nested inside STimeLimitGift, which the message name writes with a dot. An
 * identifier cannot contain one, so the TypeScript name has an underscore.
 */
export const STimeLimitGift_Gift: MessageType<STimeLimitGift_Gift> = message('actor.STimeLimitGift.Gift', [
  [1, 'id', 'int32'],
  [2, 'endTime', 'int32'],
]);

export interface SVoucher {
  isEnabled: boolean;
  awardedIds: number[];
}
export const SVoucher: MessageType<SVoucher> = message('actor.SVoucher', [
  [1, 'isEnabled', 'bool'],
  [2, 'awardedIds', ['int32']],
]);

export interface CVoucherAward {
  id: number;
}
export const CVoucherAward: MessageType<CVoucherAward> = message('actor.CVoucherAward', [
  [1, 'id', 'int32'],
]);

export interface CADFinish {
  adType: number;
  params: string[];
}
/**
 * Every entry of params is a string, so a numeric parameter has to be turned into text first; the
 * order of the array is kept.
 */
export const CADFinish: MessageType<CADFinish> = message('actor.CADFinish', [
  [1, 'adType', 'int32'],
  [2, 'params', ['string']],
]);
