// Made from matchtrial.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

/**
 * A message around a single number, so a list of clothes is written as [{ id: 7 }] and not as [7].
 * The two forms also differ in the binary encoding.
 */
export interface Clothes {
  id: number;
}
export const Clothes: MessageType<Clothes> = message('matchtrial.Clothes', [
  [1, 'id', 'int32'],
]);

export interface CardSlot {
  slotId: number;
  cardId: number;
}
export const CardSlot: MessageType<CardSlot> = message('matchtrial.CardSlot', [
  [1, 'slotId', 'int32'],
  [2, 'cardId', 'int32'],
]);

export interface Suit {
  clothesList: Clothes[];
  cardSlots: CardSlot[];
}
/**
 * Numbering starts at 2 and leaves 1 unused. Do not close the gap: moving clothesList to 1 would
 * break exchange with a peer that still uses 2.
 */
export const Suit: MessageType<Suit> = message('matchtrial.Suit', [
  [2, 'clothesList', [() => Clothes]],
  [3, 'cardSlots', [() => CardSlot]],
]);

export interface SInfo {
  theme: number;
  nextTheme: number;
  surplusChallenge: number;
  /**
   * Null is part of the type, so check it before reading clothesList or cardSlots. An existing
   * suit with two empty lists is a different case from null.
   */
  suit: Suit | null;
  power: number;
  passNum: number;
  challengeCnt: number;
}
export const SInfo: MessageType<SInfo> = message('matchtrial.SInfo', [
  [1, 'theme', 'int32'],
  [2, 'nextTheme', 'int32'],
  [3, 'surplusChallenge', 'int32'],
  [4, 'suit', () => Suit],
  [5, 'power', 'int32'],
  [6, 'passNum', 'int32'],
  [7, 'challengeCnt', 'int32'],
]);

export interface CSaveSuit {
  suit: Suit | null;
}
export const CSaveSuit: MessageType<CSaveSuit> = message('matchtrial.CSaveSuit', [
  [1, 'suit', () => Suit],
]);

export interface CChallenge {
  num: number;
  times: number;
}
export const CChallenge: MessageType<CChallenge> = message('matchtrial.CChallenge', [
  [1, 'num', 'int32'],
  [2, 'times', 'int32'],
]);

export interface SChallenge {
  result: boolean;
  power: number;
  times: number;
  surplusChallenge: number;
  passNum: number;
  challengeCnt: number;
}
/**
 * SChallenge repeats several SInfo members under other numbers: passNum is 5 here and 6 there,
 * challengeCnt 6 here and 7 there. Copy values by name, never by field number.
 */
export const SChallenge: MessageType<SChallenge> = message('matchtrial.SChallenge', [
  [1, 'result', 'bool'],
  [2, 'power', 'int32'],
  [3, 'times', 'int32'],
  [4, 'surplusChallenge', 'int32'],
  [5, 'passNum', 'int32'],
  [6, 'challengeCnt', 'int32'],
]);

export type CGetChallengeAward = Record<never, never>;
export const CGetChallengeAward: MessageType<CGetChallengeAward> = message('matchtrial.CGetChallengeAward');

export type CInfo = Record<never, never>;
export const CInfo: MessageType<CInfo> = message('matchtrial.CInfo');
