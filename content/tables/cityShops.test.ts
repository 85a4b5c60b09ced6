/*
 * Checks that the shops' places, still pictures and moving bookshops name exactly the same looks.
 */
import { expect, test } from 'vitest';
import pictures from '../pictures/shops/cityShops.ts';
import bookshops from '../skeletons/scene_building/bookshop.ts';
import tables from './cityShops.ts';

test('every look that a shop can have is drawn, by day and by night, and has its place', () => {
  const looks = Object.keys(tables.BusinessPosConf).map(key => {
    const [shop, stage] = [Math.floor(Number(key) / 100), Number(key) % 100];
    // Stage 0 is named apart: 703 gives build_703, but 700 gives build_7_0.
    return `build_${stage ? key : `${shop}_0`}`;
  });
  const drawn = (folder: number) => looks.filter(look => `ui/scene/${folder}/${look}.png` in pictures);
  const moving = bookshops.map(({ data }) => data.name);
  // A look both drawn and moving would appear twice and fail here.
  expect([...drawn(1), ...moving].sort()).toEqual(looks.sort());
  expect(drawn(2)).toEqual(drawn(1));
});
