import { circle, clip, drawing } from '../../art/kit/svg.ts';
import {
  brassMoon,
  brassSun,
  choice,
  clockBody,
  enamel,
  hourShield,
  longSky,
  rim,
  streetOfHours,
} from '../../art/places/days/skyClock.ts';
import type { Pictures } from '../../types.ts';

/** The half dial: what is seen through it, and its rim. */
const [R, RIM] = [292, 44];
const seen = (always?: 0 | 1) =>
  drawing(2 * R, R, clip(circle(R, R, R, '#000'), streetOfHours(R, always)), { scale: 1.5 });
export default {
  'ui/places/light/sky.jpg': () => drawing(720, 1560, longSky(720, 1560)),
  'ui/places/light/hours.png': () => seen(),
  'ui/places/light/day.png': () => seen(0),
  'ui/places/light/night.png': () => seen(1),
  'ui/places/light/rim.png': () => drawing(2 * (R + RIM), R + RIM, rim(R, RIM), { scale: 1.5 }),
  'ui/places/light/at_18.png': () => drawing(96, 56, hourShield('18:00'), { scale: 1.5 }),
  'ui/places/light/at_6.png': () => drawing(96, 56, hourShield('06:00'), { scale: 1.5 }),
  'ui/places/light/sun.png': () => drawing(132, 132, brassSun(), { scale: 1.5 }),
  'ui/places/light/moon.png': () => drawing(132, 132, brassMoon(), { scale: 1.5 }),
  'ui/places/light/body.png': () => drawing(696, 664, clockBody(696, 640)),
  ...Object.fromEntries(
    (['day', 'clock', 'now', 'night'] as const).map(kind => [
      `ui/places/light/choice_${kind}.png`,
      () => drawing(128, 128, choice(kind), { scale: 1.5 }),
    ]),
  ),
  ...Object.fromEntries(
    (['day', 'clock', 'now', 'night'] as const).flatMap(kind =>
      [false, true].map(on => [
        `ui/places/light/plate_${kind}${on ? '_on' : ''}.png`,
        () => drawing(304, 192, enamel(kind, on), { scale: 1.5 }),
      ]),
    ),
  ),
} satisfies Pictures;
