/*
 * Supplies the sky, wires, birds, signs and speech tips of one place, each drawn only when its
 * entry is called. Most entries are written out; those of the birds are worked out from the keys
 * of BIRDS, so a bird added there gets its pictures here too.
 */
import { C, drawing } from '../../art/kit/svg.ts';
import {
  BIRDS,
  bird,
  bubbleTip,
  morningSky,
  notes,
  tiles,
  watcher,
  wire,
  wireSign,
} from '../../art/places/people/rooftops.ts';
import type { Pictures } from '../../types.ts';

/**
 * Object.keys gives plain strings; the cast brings back the key type, so that bird(name) is still
 * checked.
 */
const birds = Object.keys(BIRDS) as (keyof typeof BIRDS)[];
/**
 * Order matters, because a later key replaces an equal earlier one. A bird called "cat" would lose
 * its picture to the entry for the cat further down, while one called "sky" would replace the sky
 * above.
 */
export default {
  'ui/places/talk/sky.png': () => drawing(720, 700, morningSky(720, 700)),
  'ui/places/talk/wire.png': () => drawing(720, 60, wire(720), { scale: 2 }),
  ...Object.fromEntries(
    birds.flatMap(name => [
      [`ui/places/talk/${name}.png`, () => drawing(110, 130, bird(name), { scale: 2 })],
      [`ui/places/talk/${name}_on.png`, () => drawing(110, 130, bird(name, true), { scale: 2 })],
    ]),
  ),
  'ui/places/talk/notes.png': () => drawing(50, 60, notes(C.blush[600]), { scale: 2 }),
  'ui/places/talk/sign.png': () => drawing(140, 66, wireSign(false), { scale: 2 }),
  'ui/places/talk/sign_on.png': () => drawing(140, 66, wireSign(true), { scale: 2 }),
  /** As wide as somebody's name. */
  'ui/places/talk/sign_wide.png': () => drawing(140, 66, wireSign(true), { scale9: [24, 44, 24, 44] }),
  'ui/places/talk/roof.png': () => drawing(720, 148, tiles(720, 148)),
  'ui/places/talk/cat.png': () => drawing(70, 80, watcher(), { scale: 2 }),
  'ui/places/talk/tip.png': () => drawing(26, 22, bubbleTip(C.white), { scale: 2 }),
  'ui/places/talk/tip_mine.png': () => drawing(26, 22, bubbleTip(C.blush[600]), { scale: 2 }),
} satisfies Pictures;
