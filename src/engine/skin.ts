/** What a skin file needs. */
export { type Bound, bind, type ElementData } from './skin/data.ts';
export { FULL } from './skin/places.ts';
export type { Children } from './skin/props.ts';
export { skin } from './skin/theme.ts';
export { color, motion, opacity, quality, radius, role, size, space } from './skin/tokens.ts';
