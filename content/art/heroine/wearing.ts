/** What a piece of the wardrobe is, and where it is worn. */
import type { Layers } from './slots.ts';

/** The wearing slots by their names here; their numbers are those of the tables. */
export const WEARING = {
  hair: 1,
  dress: 2,
  coat: 3,
  top: 4,
  bottom: 5,
  socks: 6,
  shoes: 7,
  makeup: 8,
  head: 9,
  ear: 10,
  neck: 11,
  hand: 12,
  hold: 13,
  face: 14,
  clip: 15,
  chest: 16,
  back: 17,
  waist: 18,
  leg: 19,
  ornament: 20,
  glove: 21,
  tail: 22,
  front: 23,
  effect: 99,
} as const;
export type Wearing = keyof typeof WEARING;

/** How a piece looks: on her, and on its icon where that shows it otherwise. */
export interface Look {
  layers: Layers;
  /** A drawing of its own for the icon, in any size: shoes from the side, a rolled belt. */
  icon?: () => string;
  /** The same piece while her right hand is closed round something. */
  gripping?: Layers;
  /** It is held, and closes her right hand. */
  closesHand?: boolean;
}

export interface Piece {
  name: string;
  /** What she thinks when she looks at it. */
  des: string;
  look: () => Look;
}
export const piece = (name: string, des: string, look: () => Layers | Look): Piece => ({
  name,
  des,
  look: () => {
    const it = look();
    return 'layers' in it ? it : { layers: it };
  },
});

export type Attribute = 'charm' | 'grace' | 'lively';
export interface Suit {
  id: number;
  name: string;
  quality: 1 | 2 | 3 | 4 | 5;
  attribute: Attribute;
  /** One piece for each place where something is worn. */
  pieces: Partial<Record<Wearing, Piece>>;
}
