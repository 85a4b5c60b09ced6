import { at, type Point, rect } from '../kit/svg.ts';
import { hedge } from './green.ts';
import type { Light } from './light.ts';
import { crossing, ground } from './pavement.ts';
import { MAP } from './plan.ts';
import { cloud, sky, skyline } from './sky.ts';

/** The layers of the street, back to front, each as a picture of its own on the map (`plan.ts`). */

/** The lowest screen shows the map from here. */
const TOP = MAP.height - 1280;

/** Where the main screen leaves it room. */
const SUN: Point = [470, 250];

/** The sky with towers so far away that they stand still. By day the clouds are pictures of their own, which drift. */
export const heaven = (L: Light, w: number) =>
  rect(0, 0, w, MAP.height, 0, L.sky[3]) +
  rect(0, 0, w, TOP + 1, 0, L.sky[0]) +
  at(0, TOP, sky(w, 985, L, SUN)) +
  (L.lit
    ? cloud(190, TOP + 300, 1.1, L) +
      cloud(560, TOP + 200, 0.8, L, 0.8) +
      cloud(880, TOP + 370, 1, L, 0.8) +
      cloud(400, TOP + 440, 0.7, L, 0.7) +
      cloud(700, TOP - 40, 0.9, L, 0.7)
    : '') +
  skyline(w, TOP + 800, L, { seed: 11, tall: 400, tone: '#D9C9E4', depth: 0.62 });

/** The nearer towers; their feet are at the lower edge. */
export const TOWERS = { width: 1320, height: 400 } as const;
export const towers = (L: Light) =>
  skyline(TOWERS.width, TOWERS.height - 10, L, { seed: 4, tall: 300, tone: '#E8BFCB', depth: 0.3 });

/** Pavement and road. */
export const land = (L: Light) =>
  ground(MAP.width, 0, MAP.height - MAP.ground + 2, L) + crossing(MAP.width * 0.4, 98, L);

/** The hedge before everything. */
export const HEDGE = 64;
export const front = (L: Light) =>
  rect(0, HEDGE - 34, MAP.width, 34, 0, L.t('#F4E2DC')) + hedge(0, HEDGE + 4, MAP.width, L, { h: 56 });
