import { at, drawing } from '../../art/kit/svg.ts';
import { bench, boards, coatShadow, doorbell, frosted, rail } from '../../art/places/people/cloakroom.ts';
import type { Pictures } from '../../types.ts';

export default {
  'ui/places/members/wall.jpg': () => drawing(720, 1560, boards(720, 1560)),
  'ui/places/members/rail.png': () => drawing(720, 54, rail(720), { scale: 1.5 }),
  'ui/places/members/waiting.png': () =>
    drawing(688, 212, at(4, 4, frosted(680, 198, [10014, 10009, 10011])), { scale: 1.5 }),
  'ui/places/members/nobody.png': () => drawing(688, 212, at(4, 4, frosted(680, 198, [])), { scale: 1.5 }),
  'ui/places/members/coat_shadow.png': () => drawing(112, 112, coatShadow()),
  'ui/places/members/bell.png': () => drawing(96, 84, at(2, 2, doorbell()), { scale: 2 }),
  'ui/places/members/bench.png': () => drawing(720, 150, at(0, 18, bench(720, 132))),
} satisfies Pictures;
