import { C, drawing } from '../../art/kit/svg.ts';
import { shelfTag } from '../../art/places/shops/showcase.ts';
import type { Sprites } from '../../types.ts';

const tag = (tone?: string) => () => drawing(124, 42, shelfTag(62, 7, 122, tone));

/** The labels below the goods on a shelf: for what is still locked, and for all else. */
export default { quality_0: tag(C.plum[200]), quality_1: tag() } satisfies Sprites;
