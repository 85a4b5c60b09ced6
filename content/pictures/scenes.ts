import { size } from '#engine/skin/tokens';
import { at, blurBox, C, drawing, group, lin, rect } from '../art/kit/svg.ts';
import { DAY, NIGHT } from '../art/scenes/light.ts';
import { loginScene, WIDTH } from '../art/scenes/login.ts';
import { room } from '../art/scenes/room.ts';
import { corner } from '../art/scenes/street.ts';
import type { Pictures } from '../types.ts';

/** As tall as the tallest screen; shorter ones show the lower part. */
const { w, maxH } = size.stage;

/** She stands higher on the screen while she is dressed: then there is more of her floor before her. */
const FLOOR = 560;

/** Part of a scene, enlarged and out of focus, so that the people before it stand out. */
function ground(scene: string, x: number, y: number, scale: number) {
  const veil = lin([[C.white, 0, 0.1], [C.blush[200], 1, 0.3]]); // biome-ignore format: two stops
  const blurred = group(at(x, y, scene, scale), { filter: blurBox(4, 0, 0, w, maxH) });
  return drawing(w, maxH, blurred + rect(0, 0, w, maxH, 0, veil));
}

export default {
  /** Behind the wardrobe and on the home screen. */
  'ui/home/0.jpg': () => drawing(w, maxH + FLOOR, room(DAY, maxH, DAY, FLOOR)),
  'ui/home/room_night.jpg': () => drawing(w, maxH, room(DAY, maxH, NIGHT)),
  'ui/login/login_bg.jpg': () => drawing(WIDTH, maxH, loginScene(DAY, maxH)),
  'ui/dialogue/background/street.jpg': () => ground(corner(DAY), -560, -309, 1.55),
  'ui/dialogue/background/street_night.jpg': () => ground(corner(NIGHT), -560, -309, 1.55),
  'ui/dialogue/background/home.jpg': () => ground(room(DAY, maxH), -110, -300, 1.3),
} satisfies Pictures;
