import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';

/** Clothes by wearing slot. A slot that was emptied holds 0. */
export type ClotheMap = Record<number, number>;

/** An outfit that the player has saved, or 0 for one that nobody saves. */
export interface OutfitPlan {
  id: number;
  /** Empty until the player gives it one. */
  suitName: string;
  clotheMap: ClotheMap;
}

/** One step of trying clothes on. */
export interface Outfit extends OutfitPlan {
  /** What this step took off: avatars take it off before they dress. */
  unSelectedId?: number[];
  /** So much has changed that avatars may undress first. */
  bTakeOffAllPreParts?: boolean;
}

/** The clothes by their slots; of two for one slot the later one. */
export function wear(ids: readonly number[]): ClotheMap {
  const map: ClotheMap = {};
  for (const id of ids) {
    const row = ClosetConfHelp.getClosetConf(id);
    if (row) map[row.slot] = id;
  }
  return map;
}

/** The worn clothes, in the order of their slots. */
export function wornClothes({ clotheMap }: OutfitPlan): number[] {
  return Object.values(clotheMap).filter(Boolean);
}

export function isSame(a: ClotheMap, b: ClotheMap): boolean {
  const slots = Object.keys(a);
  return slots.length === Object.keys(b).length && slots.every(slot => a[Number(slot)] === b[Number(slot)]);
}
