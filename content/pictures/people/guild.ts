import { size } from '#engine/skin/tokens';
import { at, C, drawing } from '../../art/kit/svg.ts';
import {
  chalkRing,
  jacketBack,
  pincushion,
  sewing,
  waistband,
  wovenLabel,
} from '../../art/places/people/denimJacket.ts';
import { emblemCount, guildEmblem } from '../../art/places/people/guildEmblems.ts';
import { banner, copySign, hall, nameScroll, plaque } from '../../art/places/people/guildHall.ts';
import { sideboard, thing, things } from '../../art/places/people/sideboard.ts';
import type { Pictures } from '../../types.ts';

/** So much more of the jacket is seen behind a notch, and behind a bar. */
const BEYOND = size.stage.beyond;

export default {
  ...Object.fromEntries(
    Array.from({ length: emblemCount }, (_, i) => [
      `ui/guild/guildIcon/icon_lmhz${String(i + 1).padStart(2, '0')}.png`,
      () => drawing(128, 128, guildEmblem(i + 1), { scale: 2.5 }),
    ]),
  ),
  'ui/places/guild/denim.jpg': () => drawing(720, 1560 + BEYOND, jacketBack(720, 1560 + BEYOND, BEYOND)),
  'ui/places/guild/waistband.png': () => drawing(720, 158 + BEYOND, at(0, 16, waistband(720, 142 + BEYOND))),
  'ui/places/guild/label.png': () => drawing(476, 108, at(8, 6, wovenLabel(460, 88)), { scale: 1.5 }),
  'ui/places/guild/pins.png': () => drawing(130, 120, pincushion(), { scale: 1.5 }),
  'ui/places/guild/chalk.png': () => drawing(150, 150, chalkRing(75), { scale: 2 }),
  'ui/places/guild/sewing.png': () => drawing(300, 150, sewing(), { scale: 2 }),

  'ui/places/guild/hall.jpg': () => drawing(720, 1280, hall(720, 1280)),
  'ui/places/guild/banner.png': () => drawing(344, 456, at(4, 4, banner()), { scale: 1.5 }),
  'ui/places/guild/scroll.png': () => drawing(500, 90, nameScroll(), { scale: 1.5 }),
  'ui/places/guild/plaque.png': () => drawing(172, 100, at(2, 2, plaque()), { scale: 2 }),
  'ui/places/guild/copy.png': () => drawing(32, 32, copySign(C.white), { scale: 2 }),
  'ui/places/guild/sideboard.png': () => drawing(720, 216, at(0, 26, sideboard(720))),
  ...Object.fromEntries(
    things.map(name => [`ui/places/guild/${name}.png`, () => drawing(110, 122, thing(name), { scale: 2 })]),
  ),
} satisfies Pictures;
