/*
 * Draws what hangs and stands backstage at a contest, such as flowers, bulbs, a score sign and
 * notes. The crowns are made from a list of three themes, the rest is written out, and each is
 * drawn on call.
 */
import { at, drawing } from '../../art/kit/svg.ts';
import { backstage, bulb, crown, flowers, scoreSign, stickyNote, wallHook } from '../../art/places/story/backstage.ts';
import type { Pictures } from '../../types.ts';

/**
 * Themes are numbered by their place in the list, so charm is theme_1.png and lively theme_3.png.
 * Put a new one at the end, or the others change their files.
 */
export default {
  'ui/places/contest/backstage.jpg': () => drawing(720, 720, at(0, 60, backstage()), { scale: 1.25 }),
  'ui/places/contest/flowers.png': () => drawing(150, 180, flowers(), { scale: 1.5 }),
  'ui/places/contest/bulb_on.png': () => drawing(72, 72, bulb(true), { scale: 2 }),
  'ui/places/contest/bulb_off.png': () => drawing(72, 72, bulb(false), { scale: 2 }),
  ...Object.fromEntries(
    (['charm', 'grace', 'lively'] as const).map((theme, i) => [
      `ui/places/contest/theme_${i + 1}.png`,
      () => drawing(88, 88, crown(theme), { scale: 2 }),
    ]),
  ),
  'ui/places/contest/sign.png': () => drawing(212, 136, at(8, 8, scoreSign()), { scale: 2 }),
  'ui/places/contest/hook.png': () => drawing(96, 64, wallHook(), { scale: 2 }),
  'ui/places/contest/note.png': () => drawing(202, 96, at(4, 4, stickyNote(190, 80)), { scale: 2 }),
} satisfies Pictures;
