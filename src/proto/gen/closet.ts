// Made from closet.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

/**
 * The same record is used singly in SNewClothe and repeatedly in SClotheList, so a new or
 * renumbered field here changes both messages.
 */
export interface SClothe {
  id: number;
  count: number;
  dressUpStatus: number;
  /**
   * As an int32 this can hold a Unix time in seconds but not one in milliseconds.
   */
  addTime: number;
  illuStatus: number;
}
export const SClothe: MessageType<SClothe> = message('closet.SClothe', [
  [1, 'id', 'int32'],
  [2, 'count', 'int32'],
  [3, 'dressUpStatus', 'int32'],
  [4, 'addTime', 'int32'],
  [5, 'illuStatus', 'int32'],
]);

export interface SNewClothe {
  /**
   * Holds an SClothe, not the lower-case clothe type declared below, and may be null by its type.
   */
  clothe: SClothe | null;
  source: number;
}
export const SNewClothe: MessageType<SNewClothe> = message('closet.SNewClothe', [
  [1, 'clothe', () => SClothe],
  [2, 'source', 'int32'],
]);

export interface SClotheList {
  list: SClothe[];
}
export const SClotheList: MessageType<SClotheList> = message('closet.SClotheList', [
  [1, 'list', [() => SClothe]],
]);

/**
 * A smaller record than SClothe, with the same numbers for id and count. An SClothe value also
 * passes the type check here, but its other three fields have no row in this table.
 */
export interface clothe {
  id: number;
  count: number;
}
export const clothe: MessageType<clothe> = message('closet.clothe', [
  [1, 'id', 'int32'],
  [2, 'count', 'int32'],
]);

/**
 * One message can name several clothes, each with its own count, so a batch needs no separate
 * message per id.
 */
export interface CDecompose {
  list: clothe[];
}
export const CDecompose: MessageType<CDecompose> = message('closet.CDecompose', [
  [1, 'list', [() => clothe]],
]);

/**
 * Only a status comes back, without the ids or counts from CDecompose. Code that needs to know
 * what was decomposed has to keep the list it sent.
 */
export interface SDecompose {
  status: number;
}
export const SDecompose: MessageType<SDecompose> = message('closet.SDecompose', [
  [1, 'status', 'int32'],
]);

export interface CMake {
  clothesId: number;
}
export const CMake: MessageType<CMake> = message('closet.CMake', [
  [1, 'clothesId', 'int32'],
]);

export type SMakeSuccess = Record<never, never>;
export const SMakeSuccess: MessageType<SMakeSuccess> = message('closet.SMakeSuccess');

/**
 * A wrapper around a single id, so SuitDrawing.drawings is an array of objects. Looking for an id
 * means drawings.some(d => d.clothesId === id); drawings.includes(id) compares objects with a
 * number and finds nothing.
 */
export interface ClothesDrawing {
  clothesId: number;
}
export const ClothesDrawing: MessageType<ClothesDrawing> = message('closet.ClothesDrawing', [
  [1, 'clothesId', 'int32'],
]);

export interface SuitDrawing {
  suitId: number;
  drawings: ClothesDrawing[];
  /**
   * An int32, not a bool, so compare it with a number: a strict test against true never matches.
   */
  isAwarded: number;
}
export const SuitDrawing: MessageType<SuitDrawing> = message('closet.SuitDrawing', [
  [1, 'suitId', 'int32'],
  [2, 'drawings', [() => ClothesDrawing]],
  [3, 'isAwarded', 'int32'],
]);

export interface SDrawingList {
  drawings: SuitDrawing[];
}
export const SDrawingList: MessageType<SDrawingList> = message('closet.SDrawingList', [
  [1, 'drawings', [() => SuitDrawing]],
]);

export interface CDrawingAward {
  suitId: number;
}
export const CDrawingAward: MessageType<CDrawingAward> = message('closet.CDrawingAward', [
  [1, 'suitId', 'int32'],
]);

export interface Suit {
  id: number;
  suitName: string;
  /**
   * Plain numbers here, unlike the drawings of SuitDrawing, so clotheIds.includes(id) works
   * directly.
   */
  clotheIds: number[];
}
export const Suit: MessageType<Suit> = message('closet.Suit', [
  [1, 'id', 'int32'],
  [2, 'suitName', 'string'],
  [3, 'clotheIds', ['int32']],
]);

export interface CUseClothe {
  id: number;
}
export const CUseClothe: MessageType<CUseClothe> = message('closet.CUseClothe', [
  [1, 'id', 'int32'],
]);

/**
 * CUseClothe has the same single id field, so the compiler will not notice a clothe id passed as a
 * suit id or the other way round.
 */
export interface CUseSuit {
  id: number;
}
export const CUseSuit: MessageType<CUseSuit> = message('closet.CUseSuit', [
  [1, 'id', 'int32'],
]);

/**
 * Nothing in the type ties suitId to an entry of suitList. A lookup by Suit.id can come back
 * undefined and needs handling.
 */
export interface SDressUpInfo {
  suitId: number;
  suitList: Suit[];
}
export const SDressUpInfo: MessageType<SDressUpInfo> = message('closet.SDressUpInfo', [
  [1, 'suitId', 'int32'],
  [2, 'suitList', [() => Suit]],
]);

export interface IllustrationSuit {
  id: number;
  /**
   * Typed as a number like the field of the same name in SuitDrawing, so a strict comparison with
   * true never holds.
   */
  isAwarded: number;
  qualityCollected: number;
  attrCollected: number;
}
export const IllustrationSuit: MessageType<IllustrationSuit> = message('closet.IllustrationSuit', [
  [1, 'id', 'int32'],
  [2, 'isAwarded', 'int32'],
  [3, 'qualityCollected', 'int32'],
  [4, 'attrCollected', 'int32'],
]);

export interface SIllustrationInfo {
  suitList: IllustrationSuit[];
}
export const SIllustrationInfo: MessageType<SIllustrationInfo> = message('closet.SIllustrationInfo', [
  [1, 'suitList', [() => IllustrationSuit]],
]);

export interface CIllustrationAward {
  suitId: number;
}
export const CIllustrationAward: MessageType<CIllustrationAward> = message('closet.CIllustrationAward', [
  [1, 'suitId', 'int32'],
]);

/**
 * Carries one complete IllustrationSuit, the same record that SIllustrationInfo lists. A held list
 * can be brought up to date by replacing the entry with the same id, once suit is known not to be
 * null.
 */
export interface SIllustrationAward {
  suit: IllustrationSuit | null;
}
export const SIllustrationAward: MessageType<SIllustrationAward> = message('closet.SIllustrationAward', [
  [1, 'suit', () => IllustrationSuit],
]);

export interface CIllustrationCheckClothe {
  clotheId: number;
}
export const CIllustrationCheckClothe: MessageType<CIllustrationCheckClothe> = message('closet.CIllustrationCheckClothe', [
  [1, 'clotheId', 'int32'],
]);

export interface SIllustrationLevelInfo {
  qualityList: SIllustrationLevelInfo_QualityItem[];
  attrList: SIllustrationLevelInfo_AttrItem[];
}
/**
 * Both item constants are declared after this one. The arrow functions delay reading them, as
 * direct references would throw a ReferenceError at load.
 */
export const SIllustrationLevelInfo: MessageType<SIllustrationLevelInfo> = message('closet.SIllustrationLevelInfo', [
  [1, 'qualityList', [() => SIllustrationLevelInfo_QualityItem]],
  [2, 'attrList', [() => SIllustrationLevelInfo_AttrItem]],
]);

/**
 * Nested in SIllustrationLevelInfo, so the full name has a dot where this identifier has an
 * underscore.
 */
export interface SIllustrationLevelInfo_QualityItem {
  quality: number;
  level: number;
  exp: number;
}
export const SIllustrationLevelInfo_QualityItem: MessageType<SIllustrationLevelInfo_QualityItem> = message('closet.SIllustrationLevelInfo.QualityItem', [
  [1, 'quality', 'int32'],
  [2, 'level', 'int32'],
  [3, 'exp', 'int32'],
]);

/**
 * Shares level and exp with the quality item but is keyed by attrType, so the two lists need
 * separate lookups even where the key numbers happen to be equal.
 */
export interface SIllustrationLevelInfo_AttrItem {
  attrType: number;
  level: number;
  exp: number;
}
export const SIllustrationLevelInfo_AttrItem: MessageType<SIllustrationLevelInfo_AttrItem> = message('closet.SIllustrationLevelInfo.AttrItem', [
  [1, 'attrType', 'int32'],
  [2, 'level', 'int32'],
  [3, 'exp', 'int32'],
]);

export interface CIllustrationCollect {
  suitId: number;
  type: number;
}
export const CIllustrationCollect: MessageType<CIllustrationCollect> = message('closet.CIllustrationCollect', [
  [1, 'suitId', 'int32'],
  [2, 'type', 'int32'],
]);
