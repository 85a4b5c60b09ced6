/** All that a page of the wardrobe needs to describe its pieces. */
import type { Colour } from '../colour.ts';
import { HAIR, hairShades } from '../hair.ts';
import { HAIRSTYLES, type HairstyleName } from '../hairstyles.ts';

export * as bags from '../clothes/bags.ts';
export * as beside from '../clothes/beside.ts';
export * as boots from '../clothes/boots.ts';
export * as bottoms from '../clothes/bottoms.ts';
export * as coats from '../clothes/coats.ts';
export * as crowns from '../clothes/crowns.ts';
export * as dresses from '../clothes/dresses.ts';
export * as effects from '../clothes/effects.ts';
export * as extras from '../clothes/extras.ts';
export * as gowns from '../clothes/gowns.ts';
export * as handheld from '../clothes/handheld.ts';
export * as hats from '../clothes/hats.ts';
export * as jewels from '../clothes/jewels.ts';
export * as robes from '../clothes/robes.ts';
export * as shoes from '../clothes/shoes.ts';
export * as tops from '../clothes/tops.ts';
export * as wings from '../clothes/wings.ts';
export { CLOTH, GOLD, SILVER } from '../colour.ts';
export { freckles, IRIS, makeup } from '../makeup.ts';
export { flower, heart, PATTERN, sparkle, star } from '../pattern.ts';
export { piece, type Single, type Suit } from '../wearing.ts';

/**
 * Runs the chosen style at once, handing it two things: the shades worked out from the named entry
 * in HAIR, with tip passed along even when it is undefined, and the tie colour, which goes to the
 * style as given and not through hairShades. Both names are typed by the tables they index, so a
 * misspelt style or colour stops at type checking instead of ending as a lookup that finds
 * nothing.
 */
export const hair = (style: HairstyleName, colour: keyof typeof HAIR, tie: Colour = '#f6a9bb', tip?: string) =>
  HAIRSTYLES[style](hairShades(HAIR[colour], tip), tie);
