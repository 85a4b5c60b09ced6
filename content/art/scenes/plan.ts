import { grown, type ShopName } from './houses.ts';
import { LOT_HEIGHT } from './lot.ts';
import { ROOF_HEIGHT } from './roofs.ts';
import { FLOOR, GROUND_FLOOR } from './shops.ts';

/** The map of the city, as high as the tallest screen, with the ground line of its houses. */
export const MAP = { width: 2160, height: 1560, ground: 1248 } as const;
export const HOUSE_WIDTH = 254;
/** The number of stages in which a shop grows. Before the first there is only its lot. */
export const STAGES = 4;

/** The shops by their ids, and where their left edges are. Between the fourth house and the fifth runs the canal. */
export const SITES: Record<number, { shop: ShopName; x: number }> = {
  1: { shop: 'boutique', x: 305 },
  2: { shop: 'cafe', x: 17 },
  3: { shop: 'flower', x: 593 },
  4: { shop: 'salon', x: 881 },
  5: { shop: 'jewel', x: 1313 },
  6: { shop: 'sweet', x: 1601 },
  7: { shop: 'books', x: 1889 },
};

/** The room beside a house and below its ground line, for what stands before it and for its light on the pavement. */
export interface Margin {
  side: number;
  below: number;
}
export const PICTURE_MARGIN: Margin = { side: 40, below: 44 };
/** The bookshop is a skeleton, which is just as large as what it shows. */
export const bookshopMargin = (stage: number): Margin => ({ side: stage ? 12 : 10, below: stage > 2 ? 35 : 12 });

/** The place on the map of a shop's picture, stage 0 being the lot. */
export function siteBox(id: number, stage: number, { side, below }: Margin) {
  const { shop, x } = SITES[id]!;
  const { floors, top } = grown(shop, stage);
  const above = stage ? GROUND_FLOOR + floors * FLOOR + ROOF_HEIGHT[top] : LOT_HEIGHT;
  return { x: x - side, y: MAP.ground - above, width: HOUSE_WIDTH + 2 * side, height: above + below };
}
