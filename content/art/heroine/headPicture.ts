/** Her head and shoulders, as players see each other. */
import type { Drawing } from '../../types.ts';
import { at, C, drawing, lin, rect } from '../kit/svg.ts';
import { GARMENTS } from './closet/index.ts';
import { DEFAULTS } from './defaults.ts';
import { portrait } from './outfit.ts';
import { stillLayers, type Wearing } from './wearing.ts';

const SIZE = 200;
/** From above the hair to the shoulders. */
const VIEW = { x: 236, y: 92, width: 250 };
/** What reaches into it; all else is left out. */
const SHOWN: readonly Wearing[] = [
  'hair',
  'makeup',
  'head',
  'clip',
  'face',
  'ear',
  'neck',
  'chest',
  'top',
  'dress',
  'coat',
];

/** In these clothes, by their numbers. */
export function headPicture(clothes: readonly number[]): Drawing {
  const worn = GARMENTS.filter(({ id, wearing }) => clothes.includes(id) && SHOWN.includes(wearing));
  const isWorn = (wearing: Wearing) => worn.some(garment => garment.wearing === wearing);
  const own = [...(isWorn('hair') ? [] : [DEFAULTS[10000]]), ...(isWorn('makeup') ? [] : [DEFAULTS[80000]])];
  const scale = SIZE / VIEW.width;
  const { svg } = portrait([...own, ...worn.map(garment => stillLayers(garment.look()))]);
  const ground = rect(0, 0, SIZE, SIZE, 0, lin([C.blush[100], C.blush[300]]));
  return drawing(SIZE, SIZE, ground + at(-VIEW.x * scale, -VIEW.y * scale, svg, scale));
}
