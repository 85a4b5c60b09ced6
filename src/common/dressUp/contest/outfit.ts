import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { bigTypeOf, eClotheType, eClosetSlot as Slot } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';

export interface Worn {
  clotheMap: Record<number, number>;
}

export const isJewelry = ({ slot }: ClosetConf) => bigTypeOf(slot) === eClotheType.CL_JEWELRY;

export const wornRows = ({ clotheMap }: Worn): ClosetConf[] =>
  Object.values(clotheMap)
    .filter(Boolean)
    .map(id => ClosetConfHelp.getClosetConf(id));

/** In a dress, or in a top and a bottom. */
export const isDecent = ({ clotheMap: worn }: Worn) =>
  Boolean(worn[Slot.CLS_SKIRT] || (worn[Slot.CLS_CLOTHES] && worn[Slot.CLS_PANTS]));

/** The clothes by the places where they are worn. */
export function mapOf(rows: readonly ClosetConf[]): Record<number, number> {
  return Object.fromEntries(rows.map(({ slot, id }) => [slot, id]));
}

/** An outfit as a contest keeps it: the default one until she has saved one of her own. */
export function savedRows(clothes: readonly { id: number }[] | undefined): ClosetConf[] {
  const ids = clothes?.length ? clothes.map(({ id }) => id) : ClosetConfHelp.getClosetMiscConf().defaultSuit;
  return ids.map(id => ClosetConfHelp.getClosetConf(id)).filter(Boolean);
}

export interface SavedOutfit {
  clothesList: readonly { id: number }[];
  cardSlots: readonly { slotId: number; cardId: number }[];
}

/** The same clothes with the same cards, in whatever order. */
export function isSameOutfit(a?: SavedOutfit | null, b?: SavedOutfit | null): boolean {
  return a === b || (!!a && !!b && signOf(a) === signOf(b));
}

function signOf({ clothesList, cardSlots }: SavedOutfit): string {
  const clothes = clothesList.map(({ id }) => id).sort((x, y) => x - y);
  const cards = cardSlots.filter(({ cardId }) => cardId).map(({ slotId, cardId }) => `${slotId}:${cardId}`);
  return `${clothes} ${cards.sort()}`;
}
