// Made from lottery.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';
import * as comm from './comm.ts';

export interface CLotteryInfo {
  type: number;
}
export const CLotteryInfo: MessageType<CLotteryInfo> = message('lottery.CLotteryInfo', [
  [1, 'type', 'int32'],
]);

export interface CLotteryDo {
  type: number;
  index: number;
}
export const CLotteryDo: MessageType<CLotteryDo> = message('lottery.CLotteryDo', [
  [1, 'type', 'int32'],
  [2, 'index', 'int32'],
]);

export interface CLotteryFinish {
  type: number;
}
export const CLotteryFinish: MessageType<CLotteryFinish> = message('lottery.CLotteryFinish', [
  [1, 'type', 'int32'],
]);

/**
 * Both counters are numbers of uses, not remaining uses, so a caller that wants to show what is
 * left must know the limits from another source.
 */
export interface SWishInfo {
  freeUsed: number;
  adFreeUsed: number;
}
export const SWishInfo: MessageType<SWishInfo> = message('lottery.SWishInfo', [
  [1, 'freeUsed', 'int32'],
  [2, 'adFreeUsed', 'int32'],
]);

/**
 * Award comes from the comm module through a namespace import. It serves as a type here and as a
 * value in the descriptor below, so that import cannot become type-only.
 */
export interface SLotteryDo {
  type: number;
  awards: comm.Award[];
}
export const SLotteryDo: MessageType<SLotteryDo> = message('lottery.SLotteryDo', [
  [1, 'type', 'int32'],
  [2, 'awards', [() => comm.Award]],
]);

/**
 * Replaces no single entry: the message has just the list of ids, and an empty list is valid.
 */
export interface SWishPoolInfo {
  ids: number[];
}
export const SWishPoolInfo: MessageType<SWishPoolInfo> = message('lottery.SWishPoolInfo', [
  [1, 'ids', ['int32']],
]);
