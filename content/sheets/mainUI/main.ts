import { type Emblem, emblem } from '../../art/kit/emblems.ts';
import { C, drawing, lin, line, rect, text } from '../../art/kit/svg.ts';
import type { Drawing, Sprites } from '../../types.ts';

const icon = (name: Emblem, size: number) => drawing(size, size, emblem(size / 2, size / 2, name, size));

/** A word under a sign. */
const word = (value: string): Drawing =>
  drawing(64, 32, text(32, 16, value, 'label', C.plum[700], { anchor: 'middle', weight: 700 }));

/** Ground of a name under a sign; the second one is wider. */
const plate = (width: number, off: boolean): Drawing =>
  drawing(
    width,
    30,
    rect(0, 0, width, 30, 15, off ? C.plum[400] : lin([C.plum[700], C.plum[900]]), { opacity: off ? 0.7 : 0.78 }) +
      (off ? '' : line(`M16 26H${width - 16}`, C.gold[300], 1, { opacity: 0.5 })),
    { scale9: [14, 16, 14, 16] },
  );

export default {
  main_icon_gold: icon('coin', 48),
  main_icon_love: icon('heartCoin', 48),
  main_icon_diamond: icon('diamond', 48),
  main_icon_redDiamond: icon('gem', 48),

  /** The switch between home and city shows where it leads. */
  nav_city: icon('city', 80),
  nav_home: icon('home', 80),
  wb_chengshi: word('城市'),
  wb_jia: word('家'),

  icon_bg_01: plate(84, false),
  icon_bg_02: plate(108, false),
  icon_bgdisable_01: plate(84, true),
  icon_bgdisable_02: plate(108, true),
} satisfies Sprites;
