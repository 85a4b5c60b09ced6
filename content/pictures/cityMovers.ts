import { C, drawing } from '../art/kit/svg.ts';
import { noto } from '../art/noto.ts';
import { boat } from '../art/scenes/canal.ts';
import { car } from '../art/scenes/cars.ts';
import { DAY, NIGHT } from '../art/scenes/light.ts';
import { airship, cloud } from '../art/scenes/sky.ts';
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

/** Ships on the canal, as seen from the bridge. Their waterline is 90 below the upper edge. */
const SHIPS = { ship_flowers: C.mint[400], ship_fruit: C.gold[400] };
const ships = Object.entries(SHIPS).flatMap(([name, tone]) =>
  Object.entries(LIGHTS).map(([state, light]) => [
    `ui/scene/sceneObj/${state}/${name}.png`,
    () => drawing(72, 100, boat(36, 90, light, tone)),
  ]),
);

/** It pulls its banner on the left: 136 pixels of the picture. */
const airships = Object.entries(LIGHTS).map(([state, light]) => [
  `ui/scene/sceneObj/${state}/airShip.png`,
  () => drawing(386, 136, airship(268, 50, light, { scale: 0.62 })),
]);

/** By the kinds of `CloudObjectConf`, the nearest first: each as large as its kind is drawn. */
const CLOUDS: Record<number, { size: [number, number]; puffs: [x: number, y: number, scale: number][][] }> = {
  1: { size: [680, 256], puffs: [[[200, 236, 1.45], [470, 246, 1.75]], [[240, 246, 1.8], [520, 226, 1.1]]] },
  2: { size: [417, 191], puffs: [[[150, 180, 1.1], [290, 186, 1.05]], [[208, 186, 1.5]]] },
  3: { size: [440, 161], puffs: [[[130, 152, 0.95], [300, 156, 1.15]], [[170, 156, 1.2], [340, 146, 0.75]]] },
  4: { size: [213, 95], puffs: [[[106, 92, 0.78]], [[74, 88, 0.5], [136, 92, 0.6]]] },
}; // biome-ignore format: a table
const clouds = Object.entries(CLOUDS).flatMap(([kind, { size, puffs }]) =>
  puffs.map((shape, i) => [
    `ui/scene/cloudObj/cloud_${kind}${'ab'[i]}.png`,
    () => drawing(...size, shape.map(([x, y, scale]) => cloud(x, y, scale, DAY)).join('')),
  ]),
);

/** Looks of the airship and of its banner, for the windows that offer them. */
const LOOKS = { airship_1: 'balloon', airship_2: 'unicorn', airship_3: 'crescent-moon', banner_1: 'ribbon', banner_2: 'bouquet', banner_3: 'rainbow' }; // biome-ignore format: a table
const looks = Object.entries(LOOKS).map(([name, sign]) => [
  `icon/showIcon/${name}.png`,
  () => drawing(128, 128, noto(sign), { scale: 2.2 }),
]);

export default Object.fromEntries([...cars, ...ships, ...airships, ...clouds, ...looks]) satisfies Pictures;
