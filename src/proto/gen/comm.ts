// Made from comm.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface Award {
  type: number;
  id: number;
  count: number;
}
export const Award: MessageType<Award> = message('comm.Award', [
  [1, 'type', 'int32'],
  [2, 'id', 'int32'],
  [3, 'count', 'int32'],
]);

export interface PropValue {
  type: number;
  value: number;
  /**
   * A fraction or a number beyond the int32 range can travel only here: 2.5 and 3000000000 both
   * fit in vDouble, and neither fits in value.
   */
  vDouble: number;
}
export const PropValue: MessageType<PropValue> = message('comm.PropValue', [
  [1, 'type', 'int32'],
  [2, 'value', 'int32'],
  [3, 'vDouble', 'double'],
]);

/**
 * The payload is one string, so structured content must be turned into text before sending and
 * parsed again after receipt. The schema checks nothing inside it. SClientData has the same shape
 * under a different full name.
 */
export interface CClientData {
  data: string;
}
export const CClientData: MessageType<CClientData> = message('comm.CClientData', [
  [1, 'data', 'string'],
]);

export interface CUseADCouponItem {
  adType: number;
  /**
   * Every parameter is a string, so numbers must be converted to text first, and the order in the
   * array is the only thing that tells them apart.
   */
  params: string[];
}
export const CUseADCouponItem: MessageType<CUseADCouponItem> = message('comm.CUseADCouponItem', [
  [1, 'adType', 'int32'],
  [2, 'params', ['string']],
]);

export interface STipmsg {
  type: number;
  msg: string;
}
export const STipmsg: MessageType<STipmsg> = message('comm.STipmsg', [
  [1, 'type', 'int32'],
  [2, 'msg', 'string'],
]);

export interface SClientData {
  data: string;
}
export const SClientData: MessageType<SClientData> = message('comm.SClientData', [
  [1, 'data', 'string'],
]);

export interface SAwardList {
  list: Award[];
}
export const SAwardList: MessageType<SAwardList> = message('comm.SAwardList', [
  [1, 'list', [() => Award]],
]);

export interface STimeaccelerate {
  time: number;
}
export const STimeaccelerate: MessageType<STimeaccelerate> = message('comm.STimeaccelerate', [
  [1, 'time', 'int32'],
]);

export interface AccelerateInfo {
  usedCount: number;
}
export const AccelerateInfo: MessageType<AccelerateInfo> = message('comm.AccelerateInfo', [
  [1, 'usedCount', 'int32'],
]);

export interface SNotice {
  displayPos: number;
  msg: string;
}
export const SNotice: MessageType<SNotice> = message('comm.SNotice', [
  [1, 'displayPos', 'int32'],
  [2, 'msg', 'string'],
]);

/**
 * Behaves like {} for the compiler, so objects with properties are accepted too, although the
 * message defines no fields.
 */
export type Empty = Record<never, never>;
export const Empty: MessageType<Empty> = message('comm.Empty');

/**
 * All six coordinates are int32, so a fractional position such as 1.5 has to be rounded or scaled
 * beforehand. The property names keep their underscores, as in dest_x.
 */
export interface TestMove {
  x: number;
  y: number;
  z: number;
  dest_x: number;
  dest_y: number;
  dest_z: number;
}
export const TestMove: MessageType<TestMove> = message('comm.TestMove', [
  [1, 'x', 'int32'],
  [2, 'y', 'int32'],
  [3, 'z', 'int32'],
  [4, 'dest_x', 'int32'],
  [5, 'dest_y', 'int32'],
  [6, 'dest_z', 'int32'],
]);

export interface TestUseSkill {
  id: number;
  handle: bigint;
  x: number;
  y: number;
  move_x: number;
  move_y: number;
  dir: number;
  move_type: number;
  /**
   * An array of bigint, so searches need a bigint as well: for [5n], includes(5n) is true and
   * includes(5) is false.
   */
  target: bigint[];
}
export const TestUseSkill: MessageType<TestUseSkill> = message('comm.TestUseSkill', [
  [1, 'id', 'int32'],
  [2, 'handle', 'int64'],
  [3, 'x', 'int32'],
  [4, 'y', 'int32'],
  [5, 'move_x', 'int32'],
  [6, 'move_y', 'int32'],
  [7, 'dir', 'int32'],
  [8, 'move_type', 'int32'],
  [9, 'target', ['int64']],
]);
