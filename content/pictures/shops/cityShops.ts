/*
 * Draws the shop houses stage by stage: one set for the map in each light, and a daytime set for
 * the two ids that windows show differently. Both lists hold pairs of path and function, which the
 * export joins into one object. All the functions end in picture, so a house is drawn only when
 * its path is asked for.
 */
import { at, drawing } from '../../art/kit/svg.ts';
import { BEFORE } from '../../art/scenes/beforeShops.ts';
import { grown, SHOPS } from '../../art/scenes/houses.ts';
import { DAY, type Light, NIGHT } from '../../art/scenes/light.ts';
import { lot } from '../../art/scenes/lot.ts';
import { PICTURE_MARGIN, SITES, STAGES, siteBox, HOUSE_WIDTH as w } from '../../art/scenes/plan.ts';
import { shop } from '../../art/scenes/shops.ts';
import type { Pictures } from '../../types.ts';

/** The shops in all their stages, by day (1) and by night (2). The seventh is a skeleton. */
const LIGHTS = { 1: DAY, 2: NIGHT };
/**
 * Left out of the map's list below and added to the one for windows.
 */
const SKELETON = 7;

/**
 * Stage 0 draws the lot, later stages the grown house.
 */
function picture(id: number, stage: number, light: Light) {
  const name = SITES[id]!.shop;
  const { width, height } = siteBox(id, stage, PICTURE_MARGIN);
  const { side, below } = PICTURE_MARGIN;
  const house = stage
    ? shop(0, 0, name, light, { w, house: grown(name, stage) })
    : lot(0, 0, SHOPS[name], light, { w });
  // The origin of the house goes to the left margin and to the line "below" above the lower edge,
  // so the margin stays free around it. From stage 3 on, the things from BEFORE are added after
  // the house and so cover it where they overlap.
  return drawing(width, height, at(side, height - below, house + (stage > 2 ? BEFORE[name](light) : '')));
}

/**
 * One more than STAGES, because stage 0 counts as a look too.
 */
const looks = Array.from({ length: STAGES + 1 }, (_, stage) => stage);
/**
 * Shop 6 gives build_601 at stage 1 but build_6_0 at stage 0.
 */
const nameOf = (id: number, stage: number) => `build_${stage ? id * 100 + stage : `${id}_0`}`;

const onMap = Object.entries(LIGHTS).flatMap(([folder, light]) =>
  Object.keys(SITES)
    .map(Number)
    .filter(id => id !== SKELETON)
    .flatMap(id =>
      looks.map(stage => [`ui/scene/${folder}/${nameOf(id, stage)}.png`, () => picture(id, stage, light)]),
    ),
);

/** Windows show most shops as the map does. These have pictures of their own there. */
const inWindows = [
  [6, '_a'],
  [SKELETON, ''],
].flatMap(([id, more]) =>
  looks.map(stage => [
    `ui/business/houses/${nameOf(Number(id), stage)}${more}.png`,
    () => picture(Number(id), stage, DAY),
  ]),
);

export default Object.fromEntries([...onMap, ...inWindows]) satisfies Pictures;
