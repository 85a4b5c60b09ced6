import { shadow as shadows } from '#engine/skin/tokens';
import { type Emblem, emblem } from '../../art/kit/emblems.ts';
import { menuBar } from '../../art/kit/frames.ts';
import { sparkle } from '../../art/kit/marks.ts';
import { C, circle, drawing, lin, line, path, rect, ring, shadow, text } from '../../art/kit/svg.ts';
import type { Drawing, Sprites } from '../../types.ts';

const { bleed } = shadows.rest;

const icon = (name: Emblem, size: number) => drawing(size, size, emblem(size / 2, size / 2, name, size));

/** A word under a sign. */
const word = (value: string, ink: string = C.plum[700]): Drawing =>
  drawing(64, 32, text(32, 16, value, 'label', ink, { anchor: 'middle', weight: 700 }));

const petal = (tone: string): Drawing =>
  drawing(18, 12, path('M0 6Q5 -2 13 0Q19 2 17 7Q12 13 5 11Q2 10 0 6Z', lin([C.white, tone])));

/** Ground of a name under a sign; the second one is wider. */
const plate = (width: number, off: boolean): Drawing =>
  drawing(
    width,
    30,
    rect(0, 0, width, 30, 15, off ? C.plum[400] : lin([C.plum[700], C.plum[900]]), { opacity: off ? 0.7 : 0.78 }),
    { scale9: [14, 16, 14, 16] },
  );

/** Its left half: the right one is its mirror image, and both grow in their flat part. */
const half = (bar: string): Drawing => drawing(360, MENU, bar, { scale9: [60, 112, 20, 40] });
const MENU = 158;

export default {
  main_icon_gold: icon('coin', 48),
  main_icon_love: icon('heartCoin', 48),
  main_icon_diamond: icon('diamond', 48),
  main_icon_redDiamond: icon('gem', 48),

  /** The switch between home and city shows where it leads. */
  nav_city: icon('city', 80),
  nav_home: icon('home', 80),
  wb_chengshi: word('城市'),
  wb_jia: word('家', C.white),
  /** The way home is what somebody new to the town looks for. */
  plate_home: drawing(
    100,
    92,
    shadow(0, 0, 100, 92, 26) +
      rect(0, 0, 100, 92, 26, lin([C.blush[400], C.blush[600]])) +
      ring(4, 4, 92, 84, 22, C.white, 2, { opacity: 0.75 }) +
      circle(50, 33, 27, C.cream[50]),
    { bleed },
  ),

  /** Ground of the menus: at home with a hill for its middle, in the city without. */
  menu_half: half(menuBar(720, MENU)),
  menu_flat: drawing(
    120,
    120,
    rect(0, 0, 120, 160, 18, lin([C.white, C.blush[50], C.blush[100]])) +
      line('M0 25Q0 7 18 7H102Q120 7 120 25', C.gold[400], 1.5),
    { scale9: [30, 40, 20, 40] },
  ),
  day_night: drawing(
    44,
    44,
    circle(22, 22, 17, lin([C.gold[200], C.gold[400]])) +
      path('M24 5A17 17 0 1 1 8 30A15 15 0 0 0 24 5Z', lin([C.lilac[300], C.lilac[700]])) +
      sparkle(31, 27, 5, C.white),
  ),

  /** Of the street's trees, in the air. */
  petal: petal(C.blush[400]),
  petal_light: petal(C.blush[200]),

  icon_bg_01: plate(84, false),
  icon_bg_02: plate(108, false),
  icon_bgdisable_01: plate(84, true),
  icon_bgdisable_02: plate(108, true),
} satisfies Sprites;
