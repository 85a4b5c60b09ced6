import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { boutique } from './boutique.ts';
import { TOWN } from './town.ts';

/** Something that a shop sells. */
export interface Good {
  name: string;
  /** Where it comes from. */
  origin: string;
  /** What a customer says of it. */
  said: string;
  /** A garment, one of the `FLOWER_GOODS`, or a sign of everyday things. */
  picture: number | string;
  /** It is made from a drawing that has to be found. */
  needsDrawing?: boolean;
}

/** Goods of one type: the public likes one type of each shop at a time. */
export interface Kind {
  type: string;
  goods: Good[];
}

export interface Product extends Good {
  id: number;
  shop: number;
  type: string;
  typeId: number;
  /** Its place among the goods of its shop, from 0. */
  place: number;
}

const shops: Record<number, Kind[]> = { 1: boutique, ...TOWN };

export const PRODUCTS: Product[] = Object.entries(shops).flatMap(([key, kinds]) => {
  const shop = Number(key);
  const goods = kinds.flatMap(({ type, goods }, i) =>
    goods.map(good => ({ ...good, type, typeId: shop * 10 + i + 1 })),
  );
  return goods.map((good, place) => ({ ...good, shop, place, id: productId(shop, place) }));
});

/** Above the ids of all other things in the bag, since a drawing lies there under its product's. */
function productId(shop: number, place: number): number {
  return 10_001 + shop * 100 + place;
}

export const drawingOf = ({ id }: Product): Award => ({ type: eItemType.ITEM, id, count: 1 });
