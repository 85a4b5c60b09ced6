/*
 * Draws the shop's room and window: wallpaper, valance, awning and show window in each shop's
 * tones, and the shelf, slate, fence and street that all shops share. ofShop turns one row of
 * TONES into five pairs of short name and function. The export puts the folder before those names
 * and adds the shared pictures, whose paths are written in full.
 */
import { size } from '#engine/skin/tokens';
import { at, C, circle, drawing, lin, range, rect } from '../../art/kit/svg.ts';
import { chalk, salesWindow, slate, windowBox } from '../../art/places/shops/salesWindow.ts';
import { beforeShop, kerb } from '../../art/places/shops/shopStreet.ts';
import { pane, shelf, showWindow, valance, wall } from '../../art/places/shops/showcase.ts';
import { head } from '../../art/places/windowHead.ts';
import { SHOPS } from '../../art/scenes/houses.ts';
import { DAY } from '../../art/scenes/light.ts';
import { SITES } from '../../art/scenes/plan.ts';
import type { Pictures } from '../../types.ts';

/** The wallpaper and the show window of each shop, in its own colour. */
const TONES: Record<number, [light: string, deep: string]> = {
  1: ['#F6B4BF', '#D9768A'],
  2: ['#E3B394', '#B9785A'],
  3: ['#93DBC5', '#4FAE97'],
  4: ['#BFAAE4', '#8A6FC0'],
  5: ['#C9A9C4', '#7C5578'],
  6: ['#F9C9A8', '#E0895F'],
  7: ['#9CC7B7', '#3F7D72'],
};
/** Planks around a building site, in the colours of its awning. It repeats. */
const fence = (w: number, h: number) =>
  rect(0, 0, w, h, 0, '#F6E3CC') +
  range(3, i => rect(i * 40, 0, 38, h, 0, lin([i === 1 ? '#FDEFE0' : '#FBE8D4', '#F6DEC4']))) +
  range(
    3,
    i =>
      circle(i * 40 + 19, 14, 2.4, C.gold[500], { opacity: 0.6 }) +
      circle(i * 40 + 19, 226, 2.4, C.gold[500], { opacity: 0.6 }),
  );

const WIDE = size.stage.wide;
/**
 * Added to the canvas, to the scene's height and to its y alike, so the street keeps its distance
 * from the lower edge.
 */
const SKY = size.stage.beyond;
/**
 * Height of one repeat. The shelf starts at 116, which leaves 62 for it.
 */
const SHELF = 178;

/**
 * The id arrives as a string, hence Number before SITES is asked. The wall is drawn 848 high and
 * moved up by 400, so its tile of 48 shows only the part from 400 to 448. The sales window, 720
 * wide, starts at 120 on a canvas of 960 and is told of those 120 at its sides.
 */
const ofShop = ([id, [light, deep]]: [string, [string, string]]): [string, () => ReturnType<typeof drawing>][] => [
  [`wall_${id}.jpg`, () => drawing(48, 48, at(0, -400, wall(48, 848, light)))],
  [`valance_${id}.png`, () => drawing(48, 48, valance(48, SHOPS[SITES[Number(id)]!.shop].cloth))],
  [`awning_${id}.png`, () => drawing(60, 130, head(SHOPS[SITES[Number(id)]!.shop].cloth, deep, 60))],
  [`shops/sales_${id}.jpg`, () => drawing(960, 520, at(120, 0, salesWindow(720, 520, deep, 120)))],
  [`shops/window_${id}.jpg`, () => drawing(720, 240, showWindow(720, 240, deep, { rail: 44 }))],
];

/**
 * Each shared picture that repeats must end where it begins again. The fence is 120 wide because
 * its three planks stand 40 apart, each 38 wide with a gap of 2. Its height of 240 puts the dots
 * at 14 and 226 equally far from both edges.
 */
export default Object.fromEntries([
  ...Object.entries(TONES)
    .flatMap(ofShop)
    .map(([name, draw]) => [`ui/business/${name}`, draw]),
  [
    'ui/business/before_shop.jpg',
    () => drawing(WIDE, 760 + SKY, beforeShop(DAY, ['cafe', 'salon'], { w: WIDE, h: 760 + SKY, y: 566 + SKY })),
  ],
  ['ui/business/window_box.png', () => drawing(668, 46, windowBox(668))],
  [
    'ui/business/slate.png',
    () =>
      drawing(300, 190, slate(300, 190) + chalk(48, 54, 0.8, '#F6C2C8') + chalk(252, 122, 0.7, '#F7E7C5'), {
        scale: 2,
      }),
  ],
  // One piece of board, which repeats in both directions.
  ['ui/business/shelf.png', () => drawing(48, SHELF, at(0, 116, shelf(48)))],
  ['ui/business/pane.png', () => drawing(720, 196, pane(720, 196))],
  ['ui/business/fence.jpg', () => drawing(120, 240, fence(120, 240))],
  ['ui/business/kerb.jpg', () => drawing(120, 160, kerb(120, DAY))],
]) satisfies Pictures;
