import type { Single } from '../wearing.ts';

type Tags = Single['tags'];
type Kind = readonly [quality: Single['quality'], attribute: Single['attribute'], ...tags: Tags];
/** A find: its number, where it is worn, and what kind of thing it is. */
export const one = (
  number: number,
  wearing: Single['wearing'],
  [quality, attribute, ...tags]: Kind,
  it: Single['piece'],
): Single => ({ number, wearing, quality, attribute, tags, piece: it });
