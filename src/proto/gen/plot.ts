// Made from plot.proto by "npm run proto". Change it there.
import { type MessageType, message } from '../message.ts';

export interface ExtraPlot {
  sectionId: number;
  extraId: number;
  isFought: boolean;
}
export const ExtraPlot: MessageType<ExtraPlot> = message('plot.ExtraPlot', [
  [1, 'sectionId', 'int32'],
  [2, 'extraId', 'int32'],
  [3, 'isFought', 'bool'],
]);

export interface SInfo {
  sectionId: number;
  chapterId: number;
  /**
   * A string, not a counter, so comparing two values with < goes by characters: "10" sorts before
   * "9". Its inner format is not described by the descriptor.
   */
  progress: string;
  awardedSections: number[];
  extraPlots: ExtraPlot[];
  sectionFinishTime: number;
  isFailed: boolean;
  suit: CMatchClothes | null;
}
/**
 * The suit row points at CMatchClothes, which is declared later in the module. Reading it directly
 * would fail during loading, so the arrow has to stay.
 */
export const SInfo: MessageType<SInfo> = message('plot.SInfo', [
  [1, 'sectionId', 'int32'],
  [2, 'chapterId', 'int32'],
  [3, 'progress', 'string'],
  [4, 'awardedSections', ['int32']],
  [5, 'extraPlots', [() => ExtraPlot]],
  [6, 'sectionFinishTime', 'int32'],
  [7, 'isFailed', 'bool'],
  [8, 'suit', () => CMatchClothes],
]);

/**
 * Carries one ExtraPlot, where SInfo carries the whole list. The entry has both sectionId and
 * extraId, which lets a reader find the one it belongs to; null must be handled first.
 */
export interface SUpdateExtraPlot {
  extraPlot: ExtraPlot | null;
}
export const SUpdateExtraPlot: MessageType<SUpdateExtraPlot> = message('plot.SUpdateExtraPlot', [
  [1, 'extraPlot', () => ExtraPlot],
]);

export interface CFinishDialogue {
  dialogueId: number;
}
export const CFinishDialogue: MessageType<CFinishDialogue> = message('plot.CFinishDialogue', [
  [1, 'dialogueId', 'int32'],
]);

/**
 * Adds extraId to what CFinishDialogue sends. A value of this type is therefore also accepted
 * where CFinishDialogue is expected, and the compiler will not flag the wrong choice.
 */
export interface CFinishExtraDialogue {
  dialogueId: number;
  extraId: number;
}
export const CFinishExtraDialogue: MessageType<CFinishExtraDialogue> = message('plot.CFinishExtraDialogue', [
  [1, 'dialogueId', 'int32'],
  [2, 'extraId', 'int32'],
]);

export interface CGetAward {
  sectionId: number;
}
export const CGetAward: MessageType<CGetAward> = message('plot.CGetAward', [
  [1, 'sectionId', 'int32'],
]);

/**
 * Has no fields, like CNextChapter, so it cannot state which section to move to. The receiver
 * depends on the position it already holds.
 */
export type CNextSection = Record<never, never>;
export const CNextSection: MessageType<CNextSection> = message('plot.CNextSection');

export type CNextChapter = Record<never, never>;
export const CNextChapter: MessageType<CNextChapter> = message('plot.CNextChapter');

export interface Clothes {
  id: number;
}
export const Clothes: MessageType<Clothes> = message('plot.Clothes', [
  [1, 'id', 'int32'],
]);

export interface CardSlot {
  slotId: number;
  cardId: number;
}
export const CardSlot: MessageType<CardSlot> = message('plot.CardSlot', [
  [1, 'slotId', 'int32'],
  [2, 'cardId', 'int32'],
]);

/**
 * Serves twice: as a message of its own and as the suit inside SInfo. A change to its fields
 * therefore affects both uses.
 */
export interface CMatchClothes {
  sectionId: number;
  clothesList: Clothes[];
  cardSlots: CardSlot[];
}
export const CMatchClothes: MessageType<CMatchClothes> = message('plot.CMatchClothes', [
  [1, 'sectionId', 'int32'],
  [2, 'clothesList', [() => Clothes]],
  [3, 'cardSlots', [() => CardSlot]],
]);

export interface SMatchClothes {
  result: boolean;
  power: number;
  sectionId: number;
  clothesMatch: boolean;
}
export const SMatchClothes: MessageType<SMatchClothes> = message('plot.SMatchClothes', [
  [1, 'result', 'bool'],
  [2, 'power', 'int32'],
  [3, 'sectionId', 'int32'],
  [4, 'clothesMatch', 'bool'],
]);

export interface CExtraMatchClothes {
  id: number;
  clothesList: Clothes[];
  cardSlots: CardSlot[];
}
/**
 * Field numbers and wire types equal those of CMatchClothes; only the name of field 1 differs. Id
 * 12 and sectionId 12 both encode as the bytes 08 0C, so decoding with the wrong descriptor gives
 * no error, just a misread number.
 */
export const CExtraMatchClothes: MessageType<CExtraMatchClothes> = message('plot.CExtraMatchClothes', [
  [1, 'id', 'int32'],
  [2, 'clothesList', [() => Clothes]],
  [3, 'cardSlots', [() => CardSlot]],
]);

export interface SExtraMatchClothes {
  id: number;
  result: boolean;
  power: number;
  clothesMatch: boolean;
}
/**
 * Unlike the request pair, the two results are numbered differently: result is 2 and power 3 here,
 * against 1 and 2 in SMatchClothes. The descriptors are not interchangeable.
 */
export const SExtraMatchClothes: MessageType<SExtraMatchClothes> = message('plot.SExtraMatchClothes', [
  [1, 'id', 'int32'],
  [2, 'result', 'bool'],
  [3, 'power', 'int32'],
  [4, 'clothesMatch', 'bool'],
]);

export interface ProcessSwitch {
  enable: boolean;
}
export const ProcessSwitch: MessageType<ProcessSwitch> = message('plot.ProcessSwitch', [
  [1, 'enable', 'bool'],
]);

export interface CExtraPlotSuit {
  extraId: number;
}
export const CExtraPlotSuit: MessageType<CExtraPlotSuit> = message('plot.CExtraPlotSuit', [
  [1, 'extraId', 'int32'],
]);

/**
 * Returns extraId together with the suit, so the answer can be matched to the CExtraPlotSuit that
 * named the same extraId.
 */
export interface SExtraPlotSuit {
  extraId: number;
  clothesList: Clothes[];
  cardSlots: CardSlot[];
}
export const SExtraPlotSuit: MessageType<SExtraPlotSuit> = message('plot.SExtraPlotSuit', [
  [1, 'extraId', 'int32'],
  [2, 'clothesList', [() => Clothes]],
  [3, 'cardSlots', [() => CardSlot]],
]);

export interface SectionData {
  sectionId: number;
  /**
   * Plain text as far as the descriptor is concerned. Writer and reader have to agree on its
   * format, and a parse failure is for the reader to handle.
   */
  data: string;
}
export const SectionData: MessageType<SectionData> = message('plot.SectionData', [
  [1, 'sectionId', 'int32'],
  [2, 'data', 'string'],
]);

export interface CSectionData {
  sectionId: number;
}
export const CSectionData: MessageType<CSectionData> = message('plot.CSectionData', [
  [1, 'sectionId', 'int32'],
]);
