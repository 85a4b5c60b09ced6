// Made from tower.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';
import * as comm from './comm.ts';

export interface Clothes {
  id: number;
  propValues: comm.PropValue[];
}
export const Clothes: MessageType<Clothes> = message('tower.Clothes', [
  [1, 'id', 'int32'],
  [2, 'propValues', [() => comm.PropValue]],
]);

export interface Skill {
  id: number;
  lv: number;
}
export const Skill: MessageType<Skill> = message('tower.Skill', [
  [1, 'id', 'int32'],
  [2, 'lv', 'int32'],
]);

export interface skillProps {
  skillId: number;
  clothesId: number;
  propValues: comm.PropValue[];
}
export const skillProps: MessageType<skillProps> = message('tower.skillProps', [
  [1, 'skillId', 'int32'],
  [2, 'clothesId', 'int32'],
  [3, 'propValues', [() => comm.PropValue]],
]);

export interface CardSlot {
  slotId: number;
  cardId: number;
  propValues: comm.PropValue[];
  level: number;
  skills: Skill[];
  skillProps: skillProps[];
}
export const CardSlot: MessageType<CardSlot> = message('tower.CardSlot', [
  [1, 'slotId', 'int32'],
  [2, 'cardId', 'int32'],
  [3, 'propValues', [() => comm.PropValue]],
  [4, 'level', 'int32'],
  [5, 'skills', [() => Skill]],
  [6, 'skillProps', [() => skillProps]],
]);

export interface Suit {
  clothesList: Clothes[];
  cardSlots: CardSlot[];
}
export const Suit: MessageType<Suit> = message('tower.Suit', [
  [2, 'clothesList', [() => Clothes]],
  [3, 'cardSlots', [() => CardSlot]],
]);

export interface Tower {
  attrType: number;
  level: number;
  suit: Suit | null;
}
export const Tower: MessageType<Tower> = message('tower.Tower', [
  [1, 'attrType', 'int32'],
  [2, 'level', 'int32'],
  [3, 'suit', () => Suit],
]);

export interface SInfo {
  towerList: Tower[];
}
export const SInfo: MessageType<SInfo> = message('tower.SInfo', [
  [1, 'towerList', [() => Tower]],
]);

export interface CSaveSuit {
  attrType: number;
  suit: Suit | null;
}
export const CSaveSuit: MessageType<CSaveSuit> = message('tower.CSaveSuit', [
  [1, 'attrType', 'int32'],
  [2, 'suit', () => Suit],
]);

export interface CChallenge {
  attrType: number;
}
export const CChallenge: MessageType<CChallenge> = message('tower.CChallenge', [
  [1, 'attrType', 'int32'],
]);

export interface SChallenge {
  result: boolean;
  power: number;
  attrType: number;
  level: number;
}
export const SChallenge: MessageType<SChallenge> = message('tower.SChallenge', [
  [1, 'result', 'bool'],
  [2, 'power', 'int32'],
  [3, 'attrType', 'int32'],
  [4, 'level', 'int32'],
]);

export interface CRankList {
  attrType: number;
  isFirst: boolean;
}
export const CRankList: MessageType<CRankList> = message('tower.CRankList', [
  [1, 'attrType', 'int32'],
  [2, 'isFirst', 'bool'],
]);

export interface Actor {
  actorId: number;
  rank: number;
  head: number;
  headFrame: number;
  name: string;
  towerLevel: number;
  suit: Suit | null;
  towerLevelTime: number;
}
export const Actor: MessageType<Actor> = message('tower.Actor', [
  [1, 'actorId', 'double'],
  [2, 'rank', 'int32'],
  [3, 'head', 'int32'],
  [4, 'headFrame', 'int32'],
  [5, 'name', 'string'],
  [6, 'towerLevel', 'int32'],
  [7, 'suit', () => Suit],
  [8, 'towerLevelTime', 'int32'],
]);

export interface SRankList {
  attrType: number;
  list: Actor[];
  self: Actor | null;
}
export const SRankList: MessageType<SRankList> = message('tower.SRankList', [
  [1, 'attrType', 'int32'],
  [2, 'list', [() => Actor]],
  [3, 'self', () => Actor],
]);

export interface CGetChallengeAward {
  attrType: number;
}
export const CGetChallengeAward: MessageType<CGetChallengeAward> = message('tower.CGetChallengeAward', [
  [1, 'attrType', 'int32'],
]);
