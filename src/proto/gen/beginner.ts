// Made from beginner.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface SLoginInfo {
  loginDayCnt: number;
  awardDayCnt: number;
  awardSetId: number;
}
export const SLoginInfo: MessageType<SLoginInfo> = message('beginner.SLoginInfo', [
  [1, 'loginDayCnt', 'int32'],
  [2, 'awardDayCnt', 'int32'],
  [3, 'awardSetId', 'int32'],
]);

export type CGetLoginAward = Record<never, never>;
export const CGetLoginAward: MessageType<CGetLoginAward> = message('beginner.CGetLoginAward');
