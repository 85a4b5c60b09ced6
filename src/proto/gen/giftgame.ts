// Made from giftgame.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface SInfo {
  energy: number;
  energyMax: number;
  energyRecTime: number;
  level: number;
  awardIds: number[];
  bombPos: number[];
  bombCnt: number;
  bombFlag: boolean;
  noRetry: boolean;
  energyMaxIncrCnt: number;
  energyAddCnt: number;
}
/**
 * Number 8 is skipped between bombCnt and bombFlag. Moving bombFlag down to 8 would stop it
 * matching a peer that still writes it under 9.
 */
export const SInfo: MessageType<SInfo> = message('giftgame.SInfo', [
  [1, 'energy', 'int32'],
  [2, 'energyMax', 'int32'],
  [3, 'energyRecTime', 'int32'],
  [4, 'level', 'int32'],
  [5, 'awardIds', ['int32']],
  [6, 'bombPos', ['int32']],
  [7, 'bombCnt', 'int32'],
  [9, 'bombFlag', 'bool'],
  [10, 'noRetry', 'bool'],
  [11, 'energyMaxIncrCnt', 'int32'],
  [12, 'energyAddCnt', 'int32'],
]);

export type CEnter = Record<never, never>;
export const CEnter: MessageType<CEnter> = message('giftgame.CEnter');

/**
 * Carries energy and its time but not energyMax, so the maximum has to be kept from SInfo.
 */
export interface SEnter {
  energy: number;
  energyRecTime: number;
}
export const SEnter: MessageType<SEnter> = message('giftgame.SEnter', [
  [1, 'energy', 'int32'],
  [2, 'energyRecTime', 'int32'],
]);

export interface CGetGift {
  pos: number;
}
export const CGetGift: MessageType<CGetGift> = message('giftgame.CGetGift', [
  [1, 'pos', 'int32'],
]);

/**
 * The position from CGetGift is not repeated, so the sender must remember which pos it asked for.
 */
export interface SGetGift {
  awardId: number;
  noRetry: boolean;
  bombFlag: boolean;
  bombCnt: number;
}
/**
 * Fields named as in SInfo have other numbers here: bombCnt is 4 instead of 7, and noRetry is 2
 * instead of 10.
 */
export const SGetGift: MessageType<SGetGift> = message('giftgame.SGetGift', [
  [1, 'awardId', 'int32'],
  [2, 'noRetry', 'bool'],
  [3, 'bombFlag', 'bool'],
  [4, 'bombCnt', 'int32'],
]);

export type CExit = Record<never, never>;
export const CExit: MessageType<CExit> = message('giftgame.CExit');

export type SExit = Record<never, never>;
export const SExit: MessageType<SExit> = message('giftgame.SExit');

export interface SCancelBomb {
  bombFlag: boolean;
}
/**
 * The only field has number 2, not 1, and must keep it to match the other end.
 */
export const SCancelBomb: MessageType<SCancelBomb> = message('giftgame.SCancelBomb', [
  [2, 'bombFlag', 'bool'],
]);
