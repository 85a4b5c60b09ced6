// Made from recollection.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface SInfo {
  picId: number;
  picList: number[];
}
export const SInfo: MessageType<SInfo> = message('recollection.SInfo', [
  [1, 'picId', 'int32'],
  [2, 'picList', ['int32']],
]);

export interface CUpdate {
  picId: number;
}
export const CUpdate: MessageType<CUpdate> = message('recollection.CUpdate', [
  [1, 'picId', 'int32'],
]);
