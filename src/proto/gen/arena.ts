// Made from arena.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';
import * as comm from './comm.ts';

export interface RankInfo {
  dan: number;
  rank: number;
  power: number;
}
/**
 * The numbering starts at 4. Numbers need not begin at 1 or be dense, and moving these down would
 * make old and new encodings unreadable to each other.
 */
export const RankInfo: MessageType<RankInfo> = message('arena.RankInfo', [
  [4, 'dan', 'int32'],
  [5, 'rank', 'int32'],
  [6, 'power', 'int32'],
]);

export interface BaseInfo {
  surplusChallenge: number;
  buyCount: number;
  theme: number[];
  seasonId: number;
  seasonTime: number[];
  awardCount: number;
  refreshCount: number;
  totalChallengeCount: number;
  isEnd: boolean;
  weekEnding: boolean;
  /**
   * Unlike isEnd and weekEnding this is an int32, not a bool, so a comparison with true is never
   * met, even when the value is 1.
   */
  isTipsConfirmed: number;
}
export const BaseInfo: MessageType<BaseInfo> = message('arena.BaseInfo', [
  [1, 'surplusChallenge', 'int32'],
  [2, 'buyCount', 'int32'],
  [3, 'theme', ['int32']],
  [4, 'seasonId', 'int32'],
  [5, 'seasonTime', ['int32']],
  [6, 'awardCount', 'int32'],
  [7, 'refreshCount', 'int32'],
  [8, 'totalChallengeCount', 'int32'],
  [9, 'isEnd', 'bool'],
  [10, 'weekEnding', 'bool'],
  [11, 'isTipsConfirmed', 'int32'],
]);

/**
 * A message held as a single field can be absent, hence the null in rankInfo and attr. Check both
 * before reading through them: an Actor with a name and head may still come without a rank or
 * attributes.
 */
export interface Actor {
  index: number;
  actorId: number;
  name: string;
  head: number;
  rankInfo: RankInfo | null;
  attr: ChallengeData | null;
  headFrame: number;
}
/**
 * ChallengeData is declared further down, so its arrow is required and not a matter of style.
 * Replaced by the bare constant, the module would fail on loading.
 */
export const Actor: MessageType<Actor> = message('arena.Actor', [
  [1, 'index', 'int32'],
  [2, 'actorId', 'double'],
  [3, 'name', 'string'],
  [4, 'head', 'int32'],
  [5, 'rankInfo', () => RankInfo],
  [6, 'attr', () => ChallengeData],
  [7, 'headFrame', 'int32'],
]);

export interface Clothes {
  id: number;
  propValues: comm.PropValue[];
}
export const Clothes: MessageType<Clothes> = message('arena.Clothes', [
  [1, 'id', 'int32'],
  [2, 'propValues', [() => comm.PropValue]],
]);

export interface Skill {
  id: number;
  lv: number;
}
export const Skill: MessageType<Skill> = message('arena.Skill', [
  [1, 'id', 'int32'],
  [2, 'lv', 'int32'],
]);

export interface skillProps {
  skillId: number;
  clothesId: number;
  propValues: comm.PropValue[];
}
/**
 * The lower-case name is part of the message name 'arena.skillProps' and has to match it in case.
 * The entry differs from Skill: it has no lv, but names a clothesId and carries its own
 * propValues.
 */
export const skillProps: MessageType<skillProps> = message('arena.skillProps', [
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
  /**
   * The first skillProps is the property, the second the type. In the rows below, the quoted name
   * is the property and the arrow returns the constant.
   */
  skillProps: skillProps[];
}
export const CardSlot: MessageType<CardSlot> = message('arena.CardSlot', [
  [1, 'slotId', 'int32'],
  [2, 'cardId', 'int32'],
  [3, 'propValues', [() => comm.PropValue]],
  [4, 'level', 'int32'],
  [5, 'skills', [() => Skill]],
  [6, 'skillProps', [() => skillProps]],
]);

/**
 * This is where the nesting is deepest: a suit holds clothes and card slots, and a slot holds
 * skills and skillProps, with propValues at several levels. None of these lists includes the
 * values of another level by itself.
 */
export interface Suit {
  index: number;
  clothesList: Clothes[];
  cardSlots: CardSlot[];
}
export const Suit: MessageType<Suit> = message('arena.Suit', [
  [1, 'index', 'int32'],
  [2, 'clothesList', [() => Clothes]],
  [3, 'cardSlots', [() => CardSlot]],
]);

export interface ChallengeData {
  propValues: comm.PropValue[];
  suitList: Suit[];
}
/**
 * The numbers go from 1 to 4 directly. A new field must not simply take 2 or 3 without a look at
 * the .proto, where a number may be reserved.
 */
export const ChallengeData: MessageType<ChallengeData> = message('arena.ChallengeData', [
  [1, 'propValues', [() => comm.PropValue]],
  [4, 'suitList', [() => Suit]],
]);

export interface ChallengeLog {
  result: boolean;
  dan: number;
  rank: number;
  /**
   * A full Actor, which may be null, and whose own attr and rankInfo may be null in turn. Reading
   * enemy.rankInfo.rank takes two checks.
   */
  enemy: Actor | null;
  theme: number[];
  rankStatus: number;
  logTime: number;
  flag: number;
}
export const ChallengeLog: MessageType<ChallengeLog> = message('arena.ChallengeLog', [
  [1, 'result', 'bool'],
  [2, 'dan', 'int32'],
  [3, 'rank', 'int32'],
  [4, 'enemy', () => Actor],
  [5, 'theme', ['int32']],
  [6, 'rankStatus', 'int32'],
  [7, 'logTime', 'int32'],
  [8, 'flag', 'int32'],
]);

export interface CRankList {
  type: number;
}
export const CRankList: MessageType<CRankList> = message('arena.CRankList', [
  [1, 'type', 'int32'],
]);

export interface SRankList {
  type: number;
  list: Actor[];
  /**
   * Held apart from list and possibly null, so do not count on finding it among the entries or on
   * its being there.
   */
  self: Actor | null;
  theme: number[];
}
/**
 * Number 4 is passed over and theme has 5. Counting the rows instead of reading the numbers would
 * give theme the wrong one.
 */
export const SRankList: MessageType<SRankList> = message('arena.SRankList', [
  [1, 'type', 'int32'],
  [2, 'list', [() => Actor]],
  [3, 'self', () => Actor],
  [5, 'theme', ['int32']],
]);

export type CInfo = Record<never, never>;
export const CInfo: MessageType<CInfo> = message('arena.CInfo');

/**
 * The single messages base and rank may be null, while suitList and enemy are arrays, where having
 * nothing means length 0. Parts of this also travel alone: a Suit in SUpdateSuit, the enemy list
 * in SUpdateEnemy and counters of BaseInfo in messages of their own.
 */
export interface SInfo {
  base: BaseInfo | null;
  rank: RankInfo | null;
  suitList: Suit[];
  enemy: Actor[];
}
export const SInfo: MessageType<SInfo> = message('arena.SInfo', [
  [1, 'base', () => BaseInfo],
  [2, 'rank', () => RankInfo],
  [3, 'suitList', [() => Suit]],
  [4, 'enemy', [() => Actor]],
]);

export interface CSuit {
  suit: Suit | null;
}
/**
 * The one field may be null by its type, so a CSuit without a suit can be built and passes the
 * type check; set it before encoding.
 */
export const CSuit: MessageType<CSuit> = message('arena.CSuit', [
  [1, 'suit', () => Suit],
]);

export interface SUpdateSuit {
  suit: Suit | null;
}
export const SUpdateSuit: MessageType<SUpdateSuit> = message('arena.SUpdateSuit', [
  [1, 'suit', () => Suit],
]);

export type CBuyChallengeCount = Record<never, never>;
export const CBuyChallengeCount: MessageType<CBuyChallengeCount> = message('arena.CBuyChallengeCount');

export interface SUpdateSurplusChallenge {
  surplusChallenge: number;
}
export const SUpdateSurplusChallenge: MessageType<SUpdateSurplusChallenge> = message('arena.SUpdateSurplusChallenge', [
  [1, 'surplusChallenge', 'int32'],
]);

export interface SUpdateAwardCount {
  awardCount: number;
}
/**
 * Numbers count only within their own message: awardCount is 1 here but 6 in BaseInfo. The bytes
 * of one therefore cannot be read with the constant of the other.
 */
export const SUpdateAwardCount: MessageType<SUpdateAwardCount> = message('arena.SUpdateAwardCount', [
  [1, 'awardCount', 'int32'],
]);

export interface SUpdateBuyCount {
  buyCount: number;
}
export const SUpdateBuyCount: MessageType<SUpdateBuyCount> = message('arena.SUpdateBuyCount', [
  [1, 'buyCount', 'int32'],
]);

export type CRefresh = Record<never, never>;
export const CRefresh: MessageType<CRefresh> = message('arena.CRefresh');

export interface SUpdateRefreshCount {
  refreshCount: number;
}
export const SUpdateRefreshCount: MessageType<SUpdateRefreshCount> = message('arena.SUpdateRefreshCount', [
  [1, 'refreshCount', 'int32'],
]);

export interface SUpdateEnemy {
  enemy: Actor[];
}
/**
 * The list has number 4, as in SInfo, although it is the only field here. It does not restart at 1
 * as the counter updates do.
 */
export const SUpdateEnemy: MessageType<SUpdateEnemy> = message('arena.SUpdateEnemy', [
  [4, 'enemy', [() => Actor]],
]);

export interface SShopInfo {
  arenaCoin: number;
  oldArenaCoin: number;
  maxWeekDan: number;
}
export const SShopInfo: MessageType<SShopInfo> = message('arena.SShopInfo', [
  [1, 'arenaCoin', 'int32'],
  [2, 'oldArenaCoin', 'int32'],
  [3, 'maxWeekDan', 'int32'],
]);

export interface CShopBuy {
  id: number;
}
export const CShopBuy: MessageType<CShopBuy> = message('arena.CShopBuy', [
  [1, 'id', 'int32'],
]);

export interface CChallenge {
  index: number;
}
/**
 * The target is given by an int32 index and not by actorId, which is a double and need not fit
 * into this field.
 */
export const CChallenge: MessageType<CChallenge> = message('arena.CChallenge', [
  [1, 'index', 'int32'],
]);

/**
 * Here self and enemy are bare ChallengeData, not the Actor that SRankList and ChallengeLog use,
 * so no name, head or actorId comes with them. Along with rank, either may be null.
 */
export interface SChallenge {
  rank: RankInfo | null;
  self: ChallengeData | null;
  enemy: ChallengeData | null;
  result: boolean;
  totalChallengeCount: number;
}
export const SChallenge: MessageType<SChallenge> = message('arena.SChallenge', [
  [1, 'rank', () => RankInfo],
  [2, 'self', () => ChallengeData],
  [3, 'enemy', () => ChallengeData],
  [4, 'result', 'bool'],
  [5, 'totalChallengeCount', 'int32'],
]);

export type CGetChallengeAward = Record<never, never>;
export const CGetChallengeAward: MessageType<CGetChallengeAward> = message('arena.CGetChallengeAward');

export interface SGetChallengeAward {
  isDanAward: boolean;
}
export const SGetChallengeAward: MessageType<SGetChallengeAward> = message('arena.SGetChallengeAward', [
  [1, 'isDanAward', 'bool'],
]);

export type CChallengeLog = Record<never, never>;
export const CChallengeLog: MessageType<CChallengeLog> = message('arena.CChallengeLog');

export interface SChallengeLog {
  log: ChallengeLog[];
}
export const SChallengeLog: MessageType<SChallengeLog> = message('arena.SChallengeLog', [
  [1, 'log', [() => ChallengeLog]],
]);

export interface SUpdateSeason {
  seasonId: number;
  isEnd: boolean;
  weekEnding: boolean;
}
/**
 * The fields also occur in BaseInfo, under other numbers: isEnd is 9 there and 2 here. Copy the
 * values by name.
 */
export const SUpdateSeason: MessageType<SUpdateSeason> = message('arena.SUpdateSeason', [
  [1, 'seasonId', 'int32'],
  [2, 'isEnd', 'bool'],
  [3, 'weekEnding', 'bool'],
]);

/**
 * No fields here, while the CGetAward of the achieve module has an id. As the empty type accepts
 * that one too, a wrong import is not caught by the compiler; check the path.
 */
export type CGetAward = Record<never, never>;
export const CGetAward: MessageType<CGetAward> = message('arena.CGetAward');

export interface SGetAward {
  type: number;
  dan: number;
  rank: number;
}
export const SGetAward: MessageType<SGetAward> = message('arena.SGetAward', [
  [1, 'type', 'int32'],
  [2, 'dan', 'int32'],
  [3, 'rank', 'int32'],
]);

export type CWeekConfirm = Record<never, never>;
/**
 * With no field list the encoded body is empty, so the message says nothing beyond the fact that
 * it was sent.
 */
export const CWeekConfirm: MessageType<CWeekConfirm> = message('arena.CWeekConfirm');
