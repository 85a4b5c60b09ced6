/** The whole wardrobe: every page, and what the tables, skeletons and pictures need to know of each garment. */
import { type Piece, type Suit, WEARING, type Wearing } from '../wearing.ts';
import { daily } from './daily.ts';
import { singles } from './singles.ts';
import { sweet } from './sweet.ts';
import { town } from './town.ts';
import { trinkets } from './trinkets.ts';
import { wonder } from './wonder.ts';

export const SUITS: readonly Suit[] = [...daily, ...town, ...sweet, ...wonder].sort((a, b) => a.id - b.id);

export interface Garment extends Piece, Pick<Suit, 'quality' | 'attribute' | 'tags'> {
  id: number;
  wearing: Wearing;
  /** 0 for a piece that belongs to no suit. */
  suit: number;
}

/** A garment's number tells where it is worn and to which suit it belongs: 40052 is the top of suit 10052. */
export const garmentId = (wearing: Wearing, number: number) => WEARING[wearing] * 10000 + (number % 10000);

const ofSuit = ({ id, pieces, effect, ...shared }: Suit): Garment[] => [
  ...Object.entries(pieces).map(([name, piece]) => {
    const wearing = name as Wearing;
    return { ...shared, ...piece, id: garmentId(wearing, id), wearing, suit: id };
  }),
  ...(effect ? [{ ...shared, ...effect, id: garmentId('effect', id), wearing: 'effect' as const, suit: 0 }] : []),
];

export const GARMENTS: readonly Garment[] = [
  ...SUITS.flatMap(ofSuit),
  ...[...singles, ...trinkets].map(({ number, wearing, piece, ...shared }) => ({
    ...shared,
    ...piece,
    id: garmentId(wearing, number),
    wearing,
    suit: 0,
  })),
].sort((a, b) => a.id - b.id);
