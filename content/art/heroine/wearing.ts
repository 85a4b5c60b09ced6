/** What a piece of the wardrobe is, and where it is worn. */
import type { Moving } from './moving.ts';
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
  /** What moves by itself, by the body slot that it hangs in; an effect's lie before and behind her. */
  moving?: Readonly<Record<string, Moving>>;
}

/** All layers of a look when nothing moves. */
export const stillLayers = ({ layers, moving = {} }: Look): Layers => ({
  ...layers,
  ...Object.fromEntries(
    Object.entries(moving).flatMap(([slot, it]) =>
      'limbs' in it ? [[slot, () => it.limbs.map(limb => limb.draw()).join('')]] : [],
    ),
  ),
});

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

export const ATTRIBUTES = ['charm', 'grace', 'lively'] as const;
/** What guests ask for. The tables know these tags by their place here, from 1. */
export const TAGS = {
  colour: ['pink', 'red', 'yellow', 'green', 'blue', 'purple', 'white', 'dark'],
  style: ['daily', 'office', 'school', 'sport', 'sweet', 'oriental', 'evening', 'fantasy'],
  motif: ['flowers', 'lace', 'checks', 'stars', 'knit', 'stripes', 'bows', 'nature'],
} as const;
export interface Suit {
  id: number;
  name: string;
  quality: 1 | 2 | 3 | 4 | 5;
  attribute: (typeof ATTRIBUTES)[number];
  tags: readonly [
    colour: (typeof TAGS.colour)[number],
    style: (typeof TAGS.style)[number],
    motif: (typeof TAGS.motif)[number],
  ];
  /** One piece for each place where something is worn. */
  pieces: Partial<Record<Exclude<Wearing, 'effect'>, Piece>>;
  /** Goes with the suit, but is none of its pieces. */
  effect?: Piece;
}
/** A piece of its own: its number within its place in the wardrobe, from 9000 on. */
export interface Single extends Pick<Suit, 'quality' | 'attribute' | 'tags'> {
  number: number;
  wearing: Wearing;
  piece: Piece;
}

/** Skeletons that a garment has beside its own. */
export const grippingName = (id: number) => `${id}_1`;
export const movingName = (id: number, slot: string) => `${id}_${slot}`;
