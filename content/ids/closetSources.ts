import { eItemType } from '#config/itemTypes';
import type { ClosetConf } from '#config/rows/ClosetConf';
import { GET } from './ways.ts';

/** Suits that have a place of their own; all others are wished for. */
const PLACES: Record<number, keyof typeof GET> = {
  10052: 'story',
  10014: 'seasonShop',
  10019: 'arenaShop',
  10029: 'guildShop',
};

export const isWished = (suit: number, quality: number) => quality >= 2 && !PLACES[suit];

/** Where a garment comes from, and what is left of a copy to spare. */
export function comingAndGoing(
  suit: number,
  quality: number,
): Pick<ClosetConf, 'getWay' | 'decomposable' | 'decomposeGet'> {
  const place = PLACES[suit];
  const fromShops = quality <= 3 ? [GET.clothesShop] : [];
  return {
    getWay: place ? [GET[place]] : [...(isWished(suit, quality) ? [GET.wish] : []), ...fromShops],
    ...(quality >= 2 && {
      decomposable: 1,
      decomposeGet: [{ type: eItemType.ITEM, id: 2000 + quality, count: quality }],
    }),
  };
}
