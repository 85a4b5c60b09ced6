import { drawing } from '../../art/kit/svg.ts';
import { FELT, felt, feltTip, knit, needles, rod, roll, WOOL, type Wool } from '../../art/places/story/storyScarf.ts';
import type { Sprites } from '../../types.ts';

/** The story so far: a scarf in everybody's own wool. */
export default {
  ...Object.fromEntries(
    (Object.keys(WOOL) as Wool[]).flatMap(wool => [
      [`knit_${wool}`, drawing(80, 54, knit(wool))],
      [`felt_${wool}`, drawing(FELT, FELT + 6, felt(wool), { scale9: [24, 24, 30, 24] })],
    ]),
  ),
  felt_tip: drawing(26, 28, feltTip()),
  scarf_roll: drawing(640, 40, roll(640, 40)),
  scarf_rod: drawing(704, 60, rod()),
  scarf_needles: drawing(720, 196, needles('player')),
} satisfies Sprites;
