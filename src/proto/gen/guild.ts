// Made from guild.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface Member {
  /**
   * Sent as a double, which holds whole numbers exactly up to 9007199254740991, where int32 stops
   * at 2147483647. CJoin, CRemoveMember and CSetPos carry actorId the same way and have to stay in
   * step with this type.
   */
  actorId: number;
  actorName: string;
  head: number;
  /**
   * Travels as int32, as joinTime does, so the largest value is 2147483647. A millisecond clock
   * reading such as 1700000000000 does not fit.
   */
  offlineTime: number;
  collectionCount: number;
  pos: number;
  weekActive: number;
  totalActive: number;
  joinTime: number;
  headFrame: number;
}
export const Member: MessageType<Member> = message('guild.Member', [
  [1, 'actorId', 'double'],
  [2, 'actorName', 'string'],
  [3, 'head', 'int32'],
  [4, 'offlineTime', 'int32'],
  [5, 'collectionCount', 'int32'],
  [6, 'pos', 'int32'],
  [7, 'weekActive', 'int32'],
  [8, 'totalActive', 'int32'],
  [9, 'joinTime', 'int32'],
  [10, 'headFrame', 'int32'],
]);

/**
 * An entry offers three places for its value: an int32, a double and a string. The message has no
 * marker for which one counts, so the reader must know that from elsewhere.
 */
export interface guildPropValue {
  id: number;
  value: number;
  valueDouble: number;
  valueStr: string;
}
/**
 * The three value rows are separate fields, not a protobuf oneof, so the format lets several of
 * them be filled at once.
 */
export const guildPropValue: MessageType<guildPropValue> = message('guild.guildPropValue', [
  [1, 'id', 'int32'],
  [2, 'value', 'int32'],
  [3, 'valueDouble', 'double'],
  [4, 'valueStr', 'string'],
]);

/**
 * Apart from its two Member lists, a guild has no named fields. Its other data travels as
 * propValues entries, so a missing property shows up as a failed lookup at run time, not as a
 * compile error.
 */
export interface Guild {
  propValues: guildPropValue[];
  members: Member[];
  joinList: Member[];
}
/**
 * Members and joinList use the same Member descriptor. Field number 2 or 3 is what tells the two
 * lists apart in the binary form, so swapping those numbers would mix them up without a decoding
 * error.
 */
export const Guild: MessageType<Guild> = message('guild.Guild', [
  [1, 'propValues', [() => guildPropValue]],
  [2, 'members', [() => Member]],
  [3, 'joinList', [() => Member]],
]);

export interface SMyGuild {
  /**
   * Code has to handle null here before it touches propValues or the lists. SGuildUpdate has the
   * same shape, so the compiler accepts one where the other is expected, and the descriptor makes
   * the difference.
   */
  guild: Guild | null;
}
export const SMyGuild: MessageType<SMyGuild> = message('guild.SMyGuild', [
  [1, 'guild', () => Guild],
]);

export interface SActorGuildInfo {
  quitTime: number;
}
export const SActorGuildInfo: MessageType<SActorGuildInfo> = message('guild.SActorGuildInfo', [
  [1, 'quitTime', 'int32'],
]);

/**
 * A message without fields: the descriptor gets a name and no rows. In protobuf such a body
 * encodes to zero bytes, so what it conveys is the message type itself.
 */
export type CMyJoinList = Record<never, never>;
export const CMyJoinList: MessageType<CMyJoinList> = message('guild.CMyJoinList');

/**
 * Here joinList holds Guild entries, while SGuildJoinList uses the same member name for Member
 * entries. Check which message is at hand before sharing code between them.
 */
export interface SMyJoinList {
  joinList: Guild[];
}
export const SMyJoinList: MessageType<SMyJoinList> = message('guild.SMyJoinList', [
  [1, 'joinList', [() => Guild]],
]);

export type CGuildJoinList = Record<never, never>;
export const CGuildJoinList: MessageType<CGuildJoinList> = message('guild.CGuildJoinList');

export interface SGuildJoinList {
  joinList: Member[];
}
export const SGuildJoinList: MessageType<SGuildJoinList> = message('guild.SGuildJoinList', [
  [1, 'joinList', [() => Member]],
]);

/**
 * The type member is a bare int32 with no enum behind it, so the compiler accepts a value that the
 * receiver does not know. SUpdateMyJoinList follows the same pattern with Guild entries.
 */
export interface SUpdateGuildJoinList {
  type: number;
  joinList: Member[];
}
export const SUpdateGuildJoinList: MessageType<SUpdateGuildJoinList> = message('guild.SUpdateGuildJoinList', [
  [1, 'type', 'int32'],
  [2, 'joinList', [() => Member]],
]);

export interface SUpdateMyJoinList {
  type: number;
  joinList: Guild[];
}
export const SUpdateMyJoinList: MessageType<SUpdateMyJoinList> = message('guild.SUpdateMyJoinList', [
  [1, 'type', 'int32'],
  [2, 'joinList', [() => Guild]],
]);

export interface SGuildUpdate {
  guild: Guild | null;
}
export const SGuildUpdate: MessageType<SGuildUpdate> = message('guild.SGuildUpdate', [
  [1, 'guild', () => Guild],
]);

/**
 * None of the four members is optional. A caller that wants to change just the notice still has to
 * supply guildHead, joinMode and guildName, so it needs the current values at hand.
 */
export interface CChangeGuildInfo {
  guildHead: number;
  joinMode: number;
  guildName: string;
  notice: string;
}
export const CChangeGuildInfo: MessageType<CChangeGuildInfo> = message('guild.CChangeGuildInfo', [
  [1, 'guildHead', 'int32'],
  [2, 'joinMode', 'int32'],
  [3, 'guildName', 'string'],
  [4, 'notice', 'string'],
]);

export interface SChangeGuildRes {
  res: boolean;
}
export const SChangeGuildRes: MessageType<SChangeGuildRes> = message('guild.SChangeGuildRes', [
  [1, 'res', 'bool'],
]);

export interface CSearchGuild {
  search: string;
  rsf: boolean;
}
export const CSearchGuild: MessageType<CSearchGuild> = message('guild.CSearchGuild', [
  [1, 'search', 'string'],
  [2, 'rsf', 'bool'],
]);

/**
 * Results are full Guild messages, the same type as in SMyGuild, so code that reads propValues
 * works for both. A search without hits can be expressed as an empty guildList.
 */
export interface SSearchGuild {
  guildList: Guild[];
  lastRsfTime: number;
}
export const SSearchGuild: MessageType<SSearchGuild> = message('guild.SSearchGuild', [
  [1, 'guildList', [() => Guild]],
  [2, 'lastRsfTime', 'int32'],
]);

export interface CCreateGuild {
  guildName: string;
  guildHead: number;
}
/**
 * Field numbers count per message: guildHead is 2 here but 1 in CChangeGuildInfo. Do not carry
 * numbers over from one descriptor to the other.
 */
export const CCreateGuild: MessageType<CCreateGuild> = message('guild.CCreateGuild', [
  [1, 'guildName', 'string'],
  [2, 'guildHead', 'int32'],
]);

export interface CJoinGuild {
  guildId: number;
}
export const CJoinGuild: MessageType<CJoinGuild> = message('guild.CJoinGuild', [
  [1, 'guildId', 'int32'],
]);

export interface CCancelJoinGuild {
  guildId: number;
}
export const CCancelJoinGuild: MessageType<CCancelJoinGuild> = message('guild.CCancelJoinGuild', [
  [1, 'guildId', 'int32'],
]);

/**
 * One message serves both answers to a join request: isAgree true accepts the actor and false
 * turns the actor down.
 */
export interface CJoin {
  isAgree: boolean;
  actorId: number;
}
export const CJoin: MessageType<CJoin> = message('guild.CJoin', [
  [1, 'isAgree', 'bool'],
  [2, 'actorId', 'double'],
]);

export interface CRemoveMember {
  actorId: number;
}
export const CRemoveMember: MessageType<CRemoveMember> = message('guild.CRemoveMember', [
  [1, 'actorId', 'double'],
]);

export interface CSetPos {
  actorId: number;
  pos: number;
}
export const CSetPos: MessageType<CSetPos> = message('guild.CSetPos', [
  [1, 'actorId', 'double'],
  [2, 'pos', 'int32'],
]);

export interface SMemberList {
  type: number;
  members: Member[];
}
export const SMemberList: MessageType<SMemberList> = message('guild.SMemberList', [
  [1, 'type', 'int32'],
  [2, 'members', [() => Member]],
]);

/**
 * Neither this message nor CQuit names a guild or an actor, so the receiver has to work out whom
 * it concerns from its own context.
 */
export type CDissolution = Record<never, never>;
export const CDissolution: MessageType<CDissolution> = message('guild.CDissolution');

export type CQuit = Record<never, never>;
export const CQuit: MessageType<CQuit> = message('guild.CQuit');

export interface CDonate {
  type: number;
}
export const CDonate: MessageType<CDonate> = message('guild.CDonate', [
  [1, 'type', 'int32'],
]);

export interface SDonate {
  adCnt: number;
  starCnt: number;
  diamondCnt: number;
  freeStarDonated: boolean;
}
export const SDonate: MessageType<SDonate> = message('guild.SDonate', [
  [1, 'adCnt', 'int32'],
  [2, 'starCnt', 'int32'],
  [3, 'diamondCnt', 'int32'],
  [4, 'freeStarDonated', 'bool'],
]);

export interface Gift {
  type: number;
  buyCnt: number;
}
export const Gift: MessageType<Gift> = message('guild.Gift', [
  [1, 'type', 'int32'],
  [2, 'buyCnt', 'int32'],
]);

/**
 * A Gift row pairs a type with a count, while a BoughtGift is one entry with its own id, expiry
 * and gotten flag. Several entries can therefore share a type.
 */
export interface BoughtGift {
  id: number;
  type: number;
  expirationTime: number;
  isGotten: boolean;
}
export const BoughtGift: MessageType<BoughtGift> = message('guild.BoughtGift', [
  [1, 'id', 'int32'],
  [2, 'type', 'int32'],
  [3, 'expirationTime', 'int32'],
  [4, 'isGotten', 'bool'],
]);

export interface SWelfare {
  giftList: Gift[];
  boughtGiftList: BoughtGift[];
}
export const SWelfare: MessageType<SWelfare> = message('guild.SWelfare', [
  [1, 'giftList', [() => Gift]],
  [2, 'boughtGiftList', [() => BoughtGift]],
]);

/**
 * Carries a type, whereas CGetGift carries an id. Both are plain numbers, so the compiler will not
 * notice if a caller mixes them up.
 */
export interface CBuyGift {
  type: number;
}
export const CBuyGift: MessageType<CBuyGift> = message('guild.CBuyGift', [
  [1, 'type', 'int32'],
]);

export interface CGetGift {
  id: number;
}
export const CGetGift: MessageType<CGetGift> = message('guild.CGetGift', [
  [1, 'id', 'int32'],
]);

export type CRankList = Record<never, never>;
export const CRankList: MessageType<CRankList> = message('guild.CRankList');

export interface SRankList {
  list: SRankList_RankItem[];
}
/**
 * The descriptor named in this row is declared further down. The arrow delays reading it; a direct
 * reference would throw a ReferenceError here, because a const cannot be read before its
 * declaration has run.
 */
export const SRankList: MessageType<SRankList> = message('guild.SRankList', [
  [1, 'list', [() => SRankList_RankItem]],
]);

export interface SRankList_RankItem {
  idx: number;
  head: number;
  name: string;
  level: number;
  active: number;
}
/**
 * The dot in the string marks a message nested inside SRankList, as protobuf writes it. A
 * TypeScript identifier cannot hold a dot, hence the underscore in the constant's name.
 */
export const SRankList_RankItem: MessageType<SRankList_RankItem> = message('guild.SRankList.RankItem', [
  [1, 'idx', 'int32'],
  [2, 'head', 'int32'],
  [3, 'name', 'string'],
  [4, 'level', 'int32'],
  [5, 'active', 'int32'],
]);

export type CGetChatRead = Record<never, never>;
export const CGetChatRead: MessageType<CGetChatRead> = message('guild.CGetChatRead');

export type CSetChatRead = Record<never, never>;
export const CSetChatRead: MessageType<CSetChatRead> = message('guild.CSetChatRead');

export interface SChatRead {
  lastReadTime: number;
}
export const SChatRead: MessageType<SChatRead> = message('guild.SChatRead', [
  [1, 'lastReadTime', 'int32'],
]);

export interface SUpdateCoin {
  coin: number;
}
/**
 * The package prefix is part of the message name. It keeps this one apart from pass.SUpdateCoin,
 * which has the same field.
 */
export const SUpdateCoin: MessageType<SUpdateCoin> = message('guild.SUpdateCoin', [
  [1, 'coin', 'int32'],
]);

export type CUpgrade = Record<never, never>;
export const CUpgrade: MessageType<CUpgrade> = message('guild.CUpgrade');

export type CRecruit = Record<never, never>;
export const CRecruit: MessageType<CRecruit> = message('guild.CRecruit');
