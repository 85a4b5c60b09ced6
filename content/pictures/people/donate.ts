import { size } from '#engine/skin/tokens';
import { at, drawing } from '../../art/kit/svg.ts';
import {
  bigJar,
  buttonCard,
  cabinet,
  cabinetTop,
  falling,
  jarLabel,
  openDrawer,
  shutDrawer,
  spot,
  stone,
} from '../../art/places/people/buttonCounter.ts';
import type { Pictures } from '../../types.ts';

/** Orchid: no other place has it. */
const TONE = '#C98BC4';
export default {
  'ui/places/donate/cabinet.jpg': () => drawing(720, 1560, cabinet(720, 1560, TONE)),
  'ui/places/donate/top.png': () => drawing(720, 152 + size.stage.beyond, cabinetTop(720, size.stage.beyond, TONE)),
  'ui/places/donate/drawer.png': () =>
    drawing(680, 172, at(4, 2, openDrawer(672, 160, TONE)), { scale9: [40, 345, 50, 320] }),
  'ui/places/donate/shut.png': () =>
    drawing(680, 172, at(4, 2, shutDrawer(672, 160, TONE)), { scale9: [40, 40, 50, 40] }),
  'ui/places/donate/stone.png': () => drawing(720, 640, at(0, 16, stone(720, 620, TONE))),
  /** As full as the guild's funds: from nearly nothing to the brim. */
  ...Object.fromEntries(
    [0.06, 0.3, 0.64, 0.94].map((full, i) => [
      `ui/places/donate/jar_${i}.png`,
      () => drawing(300, 386, bigJar(full), { scale: 1.5 }),
    ]),
  ),
  'ui/places/donate/falling.png': () => drawing(70, 92, falling('#F2C45E'), { scale: 2 }),
  'ui/places/donate/label.png': () => drawing(216, 100, jarLabel(), { scale: 2 }),
  'ui/places/donate/spot.png': () => drawing(400, 400, spot(200)),
  ...Object.fromEntries(
    (['film', 'star', 'gem', 'level', 'call'] as const).map(kind => [
      `ui/places/donate/${kind}.png`,
      () => drawing(224, 472, at(4, 4, buttonCard(kind)), { scale: 2 }),
    ]),
  ),
} satisfies Pictures;
