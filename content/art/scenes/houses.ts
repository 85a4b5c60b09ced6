import { C } from '../kit/svg.ts';
import type { AWNING } from './awnings.ts';
import type { Pane } from './panes.ts';
import type { ROOF } from './roofs.ts';

/** A house is walls, trim, panes, a roof, an awning and a show window: change any value to get a new one. */
export interface House {
  name: string;
  /** An open sign for what it will sell, which the board on its building site shows. */
  sells: string;
  wall: string;
  trim: string;
  accent: string;
  roof: string;
  floors: number;
  pane: Pane['kind'];
  /** Shutters, flower boxes. */
  shut?: string;
  box?: string;
  balcony?: boolean;
  top: keyof typeof ROOF;
  awning: keyof typeof AWNING;
  cloth: [string, string];
  front: string;
  /** It has come to fame: flags, roses and gold. */
  festive?: boolean;
}

export const SHOPS = {
  boutique: {
    name: '时装屋',
    sells: 'dress',
    wall: '#FBE0DF',
    trim: '#FFFFFF',
    accent: C.blush[500],
    roof: '#B7849B',
    floors: 2,
    pane: 'arch',
    balcony: true,
    top: 'mansard',
    awning: 'scallop',
    cloth: ['#FFF8F4', C.blush[400]],
    front: '#F7C9CE',
  },
  cafe: {
    name: '咖啡馆',
    sells: 'hot-beverage',
    wall: '#F9EBD7',
    trim: '#FFFDF8',
    accent: '#D99A7C',
    roof: '#C08E76',
    floors: 1,
    pane: 'rect',
    shut: '#A9C9B4',
    box: '#D9A98A',
    top: 'terrace',
    awning: 'shell',
    cloth: ['#D99A7C', '#EDBF9F'],
    front: '#B98570',
  },
  flower: {
    name: '花店',
    sells: 'tulip',
    wall: '#DDF0E4',
    trim: '#FFFFFF',
    accent: C.mint[400],
    roof: '#84C7AE',
    floors: 1,
    pane: 'arch',
    box: '#FFFFFF',
    top: 'greenhouse',
    awning: 'scallop',
    cloth: ['#FFFFFF', C.mint[300]],
    front: '#A5D9C4',
  },
  salon: {
    name: '美发沙龙',
    sells: 'scissors',
    wall: '#DCE8F6',
    trim: '#FFFFFF',
    accent: C.lilac[500],
    roof: '#8EA6CC',
    floors: 2,
    pane: 'rect',
    shut: '#B9A7DB',
    top: 'curl',
    awning: 'shell',
    cloth: ['#A78FD4', '#CDBBEA'],
    front: '#B4C4E6',
  },
  jewel: {
    name: '珠宝行',
    sells: 'gem-stone',
    wall: '#F6E9D3',
    trim: '#FFF9EC',
    accent: C.gold[500],
    roof: '#7E6A9B',
    floors: 1,
    pane: 'arch',
    box: '#E7C98E',
    top: 'dome',
    awning: 'canopy',
    cloth: [C.plum[700], C.plum[500]],
    front: C.plum[700],
  },
  sweet: {
    name: '甜品店',
    sells: 'shortcake',
    wall: '#F8E2C4',
    trim: '#FFFFFF',
    accent: C.blush[400],
    roof: C.blush[300],
    floors: 1,
    pane: 'arch',
    box: C.blush[300],
    top: 'icing',
    awning: 'scallop',
    cloth: [C.mint[200], '#FFFFFF'],
    front: '#F9D9C8',
  },
  books: {
    name: '书店',
    sells: 'books',
    wall: '#EFD9CF',
    trim: '#FFFDF8',
    accent: C.mint[700],
    roof: '#9C6B72',
    floors: 1,
    pane: 'rect',
    shut: '#6FA796',
    box: '#B98570',
    top: 'gable',
    awning: 'canopy',
    cloth: [C.mint[900], C.mint[700]],
    front: '#3F7D72',
  },
} satisfies Record<string, House>;
export type ShopName = keyof typeof SHOPS;

/**
 * How a shop grows from one renovation to the next: the ground floor with the roof on it, an upper storey, everything
 * that belongs to it, and fame.
 */
export function grown(name: ShopName, stage: number): House {
  const house: House = SHOPS[name];
  if (stage >= 4) return { ...house, festive: true };
  if (stage === 3) return house;
  return { ...house, floors: Math.max(0, stage - 1), shut: undefined, box: undefined, balcony: false };
}
