// Made from expsummary.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface SummaryInfo {
  cumulativeExp: number;
  /**
   * The gold amounts are doubles and can exceed 2147483647, whereas cntGoldUpdateTime is an int32
   * and cannot.
   */
  cntGold: number;
  cntGoldUpdateTime: number;
  cntGoldTarget: number;
}
export const SummaryInfo: MessageType<SummaryInfo> = message('expsummary.SummaryInfo', [
  [1, 'cumulativeExp', 'double'],
  [2, 'cntGold', 'double'],
  [3, 'cntGoldUpdateTime', 'int32'],
  [4, 'cntGoldTarget', 'double'],
]);

export interface SInfo {
  info: SummaryInfo | null;
  CDEndTime: number;
  CDClearTimes: number;
}
export const SInfo: MessageType<SInfo> = message('expsummary.SInfo', [
  [1, 'info', () => SummaryInfo],
  [2, 'CDEndTime', 'int32'],
  [3, 'CDClearTimes', 'int32'],
]);

export type CInfo = Record<never, never>;
export const CInfo: MessageType<CInfo> = message('expsummary.CInfo');

export interface CSummary {
  type: number;
}
export const CSummary: MessageType<CSummary> = message('expsummary.CSummary', [
  [1, 'type', 'int32'],
]);

export interface SSummary {
  /**
   * Here info is an SInfo, whose own info is a SummaryInfo, and either may be null. Reaching the
   * gold takes both steps, as in msg.info?.info?.cntGold.
   */
  info: SInfo | null;
}
export const SSummary: MessageType<SSummary> = message('expsummary.SSummary', [
  [1, 'info', () => SInfo],
]);

export interface CClearCD {
  type: number;
}
export const CClearCD: MessageType<CClearCD> = message('expsummary.CClearCD', [
  [1, 'type', 'int32'],
]);

export interface SClearCD {
  CDEndTime: number;
  CDClearTimes: number;
}
/**
 * Numbering starts at 2, giving these fields the same numbers as in SInfo. If they became 1 and 2
 * on one side only, an incoming CDEndTime under 2 would be taken for CDClearTimes.
 */
export const SClearCD: MessageType<SClearCD> = message('expsummary.SClearCD', [
  [2, 'CDEndTime', 'int32'],
  [3, 'CDClearTimes', 'int32'],
]);
