// Made from achieve.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

/**
 * The interface types the value and the constant of the same name describes its encoding.
 * TypeScript keeps types and values apart, so one import of the name can serve for both.
 */
export interface Achieve {
  id: number;
  process: number;
  awardedStage: number;
}
/**
 * On the wire a field is known by its number, not by its name or its place in this list, so the
 * jump from 2 to 4 has to stay.
 */
export const Achieve: MessageType<Achieve> = message('achieve.Achieve', [
  [1, 'id', 'int32'],
  [2, 'process', 'double'],
  [4, 'awardedStage', 'int32'],
]);

export type CAchieveList = Record<never, never>;
export const CAchieveList: MessageType<CAchieveList> = message('achieve.CAchieveList');

export interface SAchieveList {
  list: Achieve[];
}
export const SAchieveList: MessageType<SAchieveList> = message('achieve.SAchieveList', [
  [1, 'list', [() => Achieve]],
]);

export interface GoldProcessSwitch {
  enable: boolean;
}
export const GoldProcessSwitch: MessageType<GoldProcessSwitch> = message('achieve.GoldProcessSwitch', [
  [1, 'enable', 'bool'],
]);

export interface CGetAward {
  id: number;
}
export const CGetAward: MessageType<CGetAward> = message('achieve.CGetAward', [
  [1, 'id', 'int32'],
]);
