import { C, drawing } from '../art/kit/svg.ts';
import { noto } from '../art/noto.ts';
import { car } from '../art/scenes/cars.ts';
import { DAY, NIGHT } from '../art/scenes/light.ts';
import { cloud } from '../art/scenes/sky.ts';
import type { Pictures } from '../types.ts';

/** The cars of the city by day (1) and by night (2): their lights reach out before them. */
const CARS: Record<string, NonNullable<Parameters<typeof car>[3]>> = {
  car_van: { kind: 'van', tone: C.mint[300] },
  car_cab: { kind: 'cab', tone: C.gold[300] },
  car_mini: { kind: 'mini', tone: C.blush[400] },
  car_lilac: { kind: 'mini', tone: C.lilac[300] },
  car_sky: { kind: 'cab', tone: C.sky[300] },
};
const LIGHTS = { 1: DAY, 2: NIGHT };

const cars = Object.entries(CARS).flatMap(([name, look]) =>
  Object.entries(LIGHTS).flatMap(([state, light]) => [
    [`ui/scene/sceneObj/${state}/${name}.png`, () => drawing(430, 140, car(115, 126, light, look))],
    [
      `ui/scene/sceneObj/${state}/${name}_left.png`,
      () => drawing(430, 140, car(315, 126, light, { ...look, flip: true })),
    ],
  ]),
);

const clouds = [1.25, 1, 0.8, 0.6, 0.45, 0.35].map((size, i) => [
  `ui/scene/cloudObj/cloud_${i + 1}.png`,
  () => drawing(Math.ceil(264 * size), Math.ceil(116 * size), cloud(132 * size, 114 * size, size, DAY)),
]);

/** Looks of the airship and of its banner, for the windows that offer them. */
const LOOKS = { airship_1: 'balloon', airship_2: 'unicorn', airship_3: 'crescent-moon', banner_1: 'ribbon', banner_2: 'bouquet', banner_3: 'rainbow' }; // biome-ignore format: a table
const looks = Object.entries(LOOKS).map(([name, sign]) => [
  `icon/showIcon/${name}.png`,
  () => drawing(128, 128, noto(sign), { scale: 2.2 }),
]);

export default Object.fromEntries([...cars, ...clouds, ...looks]) satisfies Pictures;
