/*
 * Makes one part for each entry of DEFAULTS, named by its key, and adds two parts through
 * emptyPart.
 */
import { DEFAULTS, OPEN_HAND } from '../../art/heroine/defaults.ts';
import { emptyPart, part } from '../../art/heroine/skeleton.ts';
import type { Skeleton } from '../../types.ts';

/** Parts that every avatar needs, whatever she wears. */
const defaults: Skeleton[] = [
  ...Object.entries(DEFAULTS).map(([name, layers]) => part(name, layers)),
  emptyPart('body_hand_2', OPEN_HAND),
  emptyPart('blank', ['blank']),
];
export default defaults;
