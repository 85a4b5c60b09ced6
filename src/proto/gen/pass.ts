// Made from pass.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

/**
 * Here awardedStage is a single number, while the pass itself records its awarded entries as lists
 * in SInfo.
 */
export interface Quest {
  id: number;
  process: number;
  awardedStage: number;
}
export const Quest: MessageType<Quest> = message('pass.Quest', [
  [1, 'id', 'int32'],
  [2, 'process', 'int32'],
  [3, 'awardedStage', 'int32'],
]);

/**
 * Awards are tracked in two separate lists, so the same number may appear in baseAwarded, in
 * extraAwarded or in both. A lookup has to pick the right list.
 */
export interface SInfo {
  level: number;
  exp: number;
  baseAwarded: number[];
  extraAwarded: number[];
  questList: Quest[];
  passId: number;
  isPaid: boolean;
}
export const SInfo: MessageType<SInfo> = message('pass.SInfo', [
  [1, 'level', 'int32'],
  [2, 'exp', 'int32'],
  [3, 'baseAwarded', ['int32']],
  [4, 'extraAwarded', ['int32']],
  [5, 'questList', [() => Quest]],
  [6, 'passId', 'int32'],
  [7, 'isPaid', 'bool'],
]);

export interface CBuyExp {
  diamond: number;
}
export const CBuyExp: MessageType<CBuyExp> = message('pass.CBuyExp', [
  [1, 'diamond', 'int32'],
]);

/**
 * Names a level and nothing else. The request cannot say whether the base or the extra award is
 * meant, so the receiver has to decide that itself.
 */
export interface CPassAward {
  level: number;
}
export const CPassAward: MessageType<CPassAward> = message('pass.CPassAward', [
  [1, 'level', 'int32'],
]);

export interface CQuestAward {
  id: number;
}
export const CQuestAward: MessageType<CQuestAward> = message('pass.CQuestAward', [
  [1, 'id', 'int32'],
]);

export interface SUpdateCoin {
  coin: number;
}
export const SUpdateCoin: MessageType<SUpdateCoin> = message('pass.SUpdateCoin', [
  [1, 'coin', 'int32'],
]);
