/** All that a page of the wardrobe needs to describe its pieces. */
import type { Colour } from '../colour.ts';
import { HAIR, hairShades } from '../hair.ts';
import { HAIRSTYLES, type HairstyleName } from '../hairstyles.ts';

export * as bottoms from '../bottoms.ts';
export { CLOTH, GOLD, SILVER } from '../colour.ts';
export { PATTERN } from '../pattern.ts';
export * as tops from '../tops.ts';
export { piece, type Suit } from '../wearing.ts';

export const hair = (style: HairstyleName, colour: keyof typeof HAIR, tie: Colour = '#f6a9bb', tip?: string) =>
  HAIRSTYLES[style](hairShades(HAIR[colour], tip), tie);
