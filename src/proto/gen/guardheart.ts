// Made from guardheart.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

/**
 * The interface and the constant below share one name. TypeScript keeps types and values apart, so
 * a single import of Skill gives both the shape and its descriptor.
 */
export interface Skill {
  index: number;
  skillLevel: number;
}
/**
 * The number that opens a row is the protobuf field number, which identifies the value in the
 * binary form. Changing a number makes existing bytes land in another field or be skipped.
 */
export const Skill: MessageType<Skill> = message('guardheart.Skill', [
  [1, 'index', 'int32'],
  [2, 'skillLevel', 'int32'],
]);

export interface Card {
  id: number;
  level: number;
  skills: Skill[];
  state: number;
  exp: number;
  levelAwarded: number[];
}
/**
 * Brackets around a row's type mark a repeated field and pair with the array members above. The
 * arrow hands over Skill when it is called, not while the module loads.
 */
export const Card: MessageType<Card> = message('guardheart.Card', [
  [1, 'id', 'int32'],
  [2, 'level', 'int32'],
  [3, 'skills', [() => Skill]],
  [4, 'state', 'int32'],
  [5, 'exp', 'int32'],
  [6, 'levelAwarded', ['int32']],
]);

export interface useItem {
  id: number;
  count: number;
}
export const useItem: MessageType<useItem> = message('guardheart.useItem', [
  [1, 'id', 'int32'],
  [2, 'count', 'int32'],
]);

export interface CActivateCard {
  id: number;
}
export const CActivateCard: MessageType<CActivateCard> = message('guardheart.CActivateCard', [
  [1, 'id', 'int32'],
]);

export interface SList {
  cards: Card[];
}
export const SList: MessageType<SList> = message('guardheart.SList', [
  [1, 'cards', [() => Card]],
]);

export interface CLevelUp {
  id: number;
  useItems: useItem[];
}
export const CLevelUp: MessageType<CLevelUp> = message('guardheart.CLevelUp', [
  [1, 'id', 'int32'],
  [2, 'useItems', [() => useItem]],
]);

/**
 * Neither the interface nor the descriptor checks that skillIndex matches the index of an existing
 * Skill.
 */
export interface CSkillLevelUp {
  id: number;
  skillIndex: number;
}
export const CSkillLevelUp: MessageType<CSkillLevelUp> = message('guardheart.CSkillLevelUp', [
  [1, 'id', 'int32'],
  [2, 'skillIndex', 'int32'],
]);

export interface CGetLevelAward {
  id: number;
  level: number;
}
export const CGetLevelAward: MessageType<CGetLevelAward> = message('guardheart.CGetLevelAward', [
  [1, 'id', 'int32'],
  [2, 'level', 'int32'],
]);
