/*
 * Guards the lookup in `drawGood`, where any picture that is a key of `FLOWER_GOODS` is drawn as a
 * flower.
 */
import { expect, it } from 'vitest';
import { FLOWER_GOODS } from './flowers.ts';
import { PRODUCTS } from './index.ts';

it('only the florist’s goods are drawn as flowers, whatever the others are called', () => {
  const shops = PRODUCTS.filter(({ picture }) => picture in FLOWER_GOODS).map(({ shop }) => shop);
  expect([...new Set(shops)]).toEqual([3]);
});
