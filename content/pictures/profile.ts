import { GARMENTS } from '../art/heroine/closet/index.ts';
import { DEFAULTS } from '../art/heroine/defaults.ts';
import { portrait } from '../art/heroine/outfit.ts';
import { stillLayers } from '../art/heroine/wearing.ts';
import { at, C, lin, rect } from '../art/kit/svg.ts';
import type { Drawing, Pictures } from '../types.ts';

/** What a new player wears, as far as it shows. */
const FIRST_CLOTHES = [10052, 40052];
const SIZE = 200;
/** How much of her it shows: from above the hair to the shoulders. */
const VIEW = { x: 236, y: 92, width: 250 };

/** The picture of everybody who has none of her own. */
function face(): Drawing {
  const worn = GARMENTS.filter(({ id }) => FIRST_CLOTHES.includes(id)).map(garment => stillLayers(garment.look()));
  const scale = SIZE / VIEW.width;
  const { svg } = portrait([DEFAULTS[80000], ...worn]);
  const ground = rect(0, 0, SIZE, SIZE, 0, lin([C.blush[100], C.blush[300]]));
  return { svg: ground + at(-VIEW.x * scale, -VIEW.y * scale, svg, scale), width: SIZE, height: SIZE };
}

export default { 'icon/roleIcon_0.png': face } satisfies Pictures;
