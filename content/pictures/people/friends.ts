import { at, C, drawing } from '../../art/kit/svg.ts';
import {
  doorLight,
  friendWindow,
  hanger,
  houseFront,
  litDoor,
  wallLight,
} from '../../art/places/people/eveningHouse.ts';
import type { Pictures } from '../../types.ts';

export default {
  /** Its foot stands on the lower edge of the screen: higher ones show more wall, below the same eaves. */
  'ui/places/friends/house.jpg': () => drawing(720, 1560, houseFront(720, 1560, 1384)),
  'ui/places/friends/eaves.jpg': () => drawing(720, 142, houseFront(720, 142, 1384)),
  /** Its middle is the door's. */
  'ui/places/friends/door.png': () => drawing(720, 1280, doorLight(720, 1280, 1104) + at(200, 224, litDoor())),
  ...Object.fromEntries(
    (['home', 'away', 'chosen'] as const).map(state => [
      `ui/places/friends/window_${state}.png`,
      () => drawing(132, 136, at(10, 6, friendWindow(state)), { scale: 2 }),
    ]),
  ),
  'ui/places/friends/hanger.png': () => drawing(32, 32, hanger(C.plum[700]), { scale: 2 }),
  'ui/places/friends/light.png': () => drawing(360, 120, wallLight(360, 120)),
} satisfies Pictures;
