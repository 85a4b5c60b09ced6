// Made from airship.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface SInfo {
  airshipSkinId: number;
  bannerSkinId: number;
  bannerContent: string;
  airshipSkinList: number[];
  bannerSkinList: number[];
}
/**
 * The arena module exports an SInfo as well. The prefix keeps the message names apart, but code
 * that needs both types has to import them under an alias or a namespace.
 */
export const SInfo: MessageType<SInfo> = message('airship.SInfo', [
  [1, 'airshipSkinId', 'int32'],
  [2, 'bannerSkinId', 'int32'],
  [3, 'bannerContent', 'string'],
  [4, 'airshipSkinList', ['int32']],
  [5, 'bannerSkinList', ['int32']],
]);

/**
 * These are the first three fields of SInfo under the same numbers. All are required, so changing
 * bannerContent alone still means filling in both skin ids.
 */
export interface CUpdate {
  airshipSkinId: number;
  bannerSkinId: number;
  bannerContent: string;
}
export const CUpdate: MessageType<CUpdate> = message('airship.CUpdate', [
  [1, 'airshipSkinId', 'int32'],
  [2, 'bannerSkinId', 'int32'],
  [3, 'bannerContent', 'string'],
]);
