/** All that a page of the wardrobe needs to describe its pieces. */
import type { Colour } from '../colour.ts';
import { HAIR, hairShades } from '../hair.ts';
import { HAIRSTYLES, type HairstyleName } from '../hairstyles.ts';

export * as bags from '../bags.ts';
export * as behind from '../behind.ts';
export * as bottoms from '../bottoms.ts';
export * as coats from '../coats.ts';
export { CLOTH, GOLD, SILVER } from '../colour.ts';
export * as dresses from '../dresses.ts';
export * as effects from '../effects.ts';
export * as footwear from '../footwear.ts';
export * as gowns from '../gowns.ts';
export * as handheld from '../handheld.ts';
export * as headwear from '../headwear.ts';
export * as jewels from '../jewellery.ts';
export { freckles, IRIS, makeup } from '../makeup.ts';
export { flower, heart, PATTERN, sparkle, star } from '../pattern.ts';
export * as tops from '../tops.ts';
export { piece, type Single, type Suit } from '../wearing.ts';

export const hair = (style: HairstyleName, colour: keyof typeof HAIR, tie: Colour = '#f6a9bb', tip?: string) =>
  HAIRSTYLES[style](hairShades(HAIR[colour], tip), tie);
