import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';

/** Where the drawings of suits, and of their single pieces, are given. Those of a suit come first. */
interface Drawings {
  suits?: number[];
  clothes?: number[];
}

/** By the section of the story that awards them. */
export const STORY_DRAWINGS: Record<number, Drawings> = {
  8: { suits: [10004], clothes: [120004] },
  10: { clothes: [30004, 70004] },
  12: { clothes: [130004] },
  14: { suits: [10009], clothes: [20009, 90009] },
  16: { clothes: [130009] },
  19: { suits: [10012], clothes: [50012, 110012] },
  21: { clothes: [30012, 70012] },
};

/** By the man, and by the level of the bond that awards them. */
export const BOND_DRAWINGS: Record<number, Record<number, Drawings>> = {
  1: {
    2: { suits: [10015] },
    3: { clothes: [30015] },
    5: { clothes: [20015] },
    6: { clothes: [130015] },
    8: { clothes: [100015] },
  },
  2: { 2: { suits: [10016] }, 3: { clothes: [40016] }, 5: { clothes: [50016] }, 6: { clothes: [130016] } },
};

export function awardsOf({ suits = [], clothes = [] }: Drawings = {}): Award[] {
  return [
    ...suits.map(id => ({ type: eItemType.SUIT_DRAWING, id, count: 1 })),
    ...clothes.map(id => ({ type: eItemType.CLOTHES_DRAWING, id, count: 1 })),
  ];
}
