import { headPicture } from '../../art/heroine/headPicture.ts';
import type { Pictures } from '../../types.ts';

/** What a new player wears, as far as it shows. */
const FIRST_CLOTHES = [10052, 40052];

export default {
  /** The picture of everybody who has none of her own. */
  'icon/roleIcon_0.png': () => headPicture(FIRST_CLOTHES),
} satisfies Pictures;
