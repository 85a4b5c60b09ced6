/** The whole wardrobe: every page, and what the tables, skeletons and pictures need to know of each garment. */
import type { Attribute, Piece, Suit, Wearing } from '../wearing.ts';
import { WEARING } from '../wearing.ts';
import { daily } from './daily.ts';

export const SUITS: readonly Suit[] = [...daily].sort((a, b) => a.id - b.id);

export interface Garment extends Piece {
  id: number;
  wearing: Wearing;
  /** 0 for a piece that belongs to no suit. */
  suit: number;
  quality: number;
  attribute: Attribute;
}
/** A garment's number tells where it is worn and to which suit it belongs: 40052 is the top of suit 10052. */
export const GARMENTS: readonly Garment[] = SUITS.flatMap(({ id, quality, attribute, pieces }) =>
  Object.entries(pieces).map(
    ([wearing, piece]): Garment => ({
      ...piece,
      id: WEARING[wearing as Wearing] * 10000 + (id % 10000),
      wearing: wearing as Wearing,
      suit: id,
      quality,
      attribute,
    }),
  ),
).sort((a, b) => a.id - b.id);
