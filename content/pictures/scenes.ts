import { size } from '#engine/skin/tokens';
import { drawing } from '../art/kit/svg.ts';
import { DAY, type Light, NIGHT } from '../art/scenes/light.ts';
import { loginScene, WIDTH } from '../art/scenes/login.ts';
import { room } from '../art/scenes/room.ts';
import type { Pictures } from '../types.ts';

/** As tall as the tallest screen; shorter ones show the lower part. */
const { w, maxH } = size.stage;

/** She stands higher on the screen while she is dressed: then there is more of her floor before her. */
const FLOOR = 560;
const home = (outside: Light) => drawing(w, maxH + FLOOR, room(DAY, maxH, outside, FLOOR));

export default {
  /** Behind the wardrobe and on the home screen. */
  'ui/home/0.jpg': () => home(DAY),
  /** On the evening on which it all begins. */
  'ui/home/room_night.jpg': () => home(NIGHT),
  'ui/login/login_bg.jpg': () => drawing(WIDTH, maxH, loginScene(DAY, maxH)),
} satisfies Pictures;
