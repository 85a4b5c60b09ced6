import { drawing } from '../art/kit/svg.ts';
import { cabin, fair, MODES, presents, runningLamps, snowman } from '../art/places/days/winterFair.ts';
import type { Pictures } from '../types.ts';

export default {
  'ui/menu/fair.jpg': () => drawing(960, 1600, fair(1600, 240)),
  'ui/menu/snowman.png': () => drawing(170, 220, snowman(), { scale: 1.5 }),
  'ui/menu/presents.png': () => drawing(190, 156, presents(), { scale: 1.5 }),
  'ui/menu/lamps.png': () => drawing(480, 480, runningLamps()),
  ...Object.fromEntries(
    MODES.map(mode => [`ui/menu/${mode}.png`, () => drawing(420, 460, cabin(mode), { scale: 1.5 })]),
  ),
} satisfies Pictures;
