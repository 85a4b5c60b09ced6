import { GARMENTS } from '../../art/heroine/closet/index.ts';
import { part } from '../../art/heroine/skeleton.ts';
import type { Skeleton } from '../../types.ts';

/** One skeleton for each garment, named by its number. */
const closet: Skeleton[] = GARMENTS.map(({ id, look }) => part(String(id), look().layers));
export default closet;
