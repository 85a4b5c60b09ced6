import { eClosetSlot, eClosetSlotName, eJewelrySlot } from '#config/outfits/closetTypes';

const {
  CLS_HAIR,
  CLS_SKIRT,
  CLS_COAT,
  CLS_CLOTHES,
  CLS_PANTS,
  CLS_SOCKS,
  CLS_SHOE,
  CLS_MAKEUP,
  CLS_JEWELRY_OTHER_BAIJIAN,
  CLS_JEWELRY_OTHER_WEIBA,
  CLS_JEWELRY_OTHER_QIANJING,
  CLS_JEWELRY_All,
} = eClosetSlot;

export interface ScoreRow {
  label: string;
  score: number;
}

/** From the head down; the last are shown first. */
const ORDER: readonly eClosetSlot[] = [
  CLS_HAIR,
  CLS_COAT,
  CLS_SKIRT,
  CLS_MAKEUP,
  ...[9, 15, 10, 14, 11, 16, 12, 21, 13, 17, 18, 23, 22, 20, 19],
  CLS_SOCKS,
  CLS_SHOE,
];
/** Whoever wears nothing there gets nothing for it. */
const ALWAYS = [CLS_SHOE, CLS_SOCKS, CLS_MAKEUP, CLS_SKIRT, CLS_HAIR];
const OTHERS = [CLS_JEWELRY_OTHER_QIANJING, CLS_JEWELRY_OTHER_WEIBA, CLS_JEWELRY_OTHER_BAIJIAN];

/** What an outfit is judged by, after its scores by slots less 1. Top and bottom count together, in the dress's place. */
export function scoreRows(scores: readonly (number | undefined)[]): ScoreRow[] {
  const of = (slot: eClosetSlot) => scores[slot - 1] ?? 0;
  const isTwoPieces = of(CLS_CLOTHES) !== 0;
  const worn = (slot: eClosetSlot) => (slot === CLS_SKIRT && isTwoPieces ? of(CLS_CLOTHES) + of(CLS_PANTS) : of(slot));
  const slots = ORDER.filter(slot => ALWAYS.includes(slot) || of(slot) !== 0);
  const rows = slots.map(slot => ({ label: labelOf(slot, isTwoPieces), score: worn(slot) }));
  if (!slots.some(slot => eJewelrySlot.includes(slot))) {
    rows.splice(2, 0, { label: eClosetSlotName[CLS_JEWELRY_All], score: 0 });
  }
  return rows;
}

function labelOf(slot: eClosetSlot, isTwoPieces: boolean): string {
  if (slot === CLS_SKIRT && isTwoPieces) return '上下装';
  return OTHERS.includes(slot) ? '其他' : eClosetSlotName[slot];
}
