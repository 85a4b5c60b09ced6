/*
 * Draws the guild's sideboard and, apart from it, the six things that stand on it, all as SVG
 * strings. sideboard() paints only furniture with blank cards; thing() builds one object by name
 * from THINGS, and things lists those names. The caller puts objects and doors together. Doors
 * repeat every 120 px and objects are 110 wide, so one fits above each door.
 */
import { MONEY } from '../../items/money.ts';
import { emblem } from '../../kit/emblems.ts';
import { rose } from '../../kit/flowers.ts';
import { at, BRASS, C, circle, clip, lin, oval, path, pick, random, range, rect, ring } from '../../kit/svg.ts';
import { fade } from '../fade.ts';
import { KNOBS, sewnButton } from './buttonCounter.ts';
import { WOOD } from './guildHall.ts';

/** The sideboard in the guild's house: a thing stands on it for all that one does here. */

/** Six doors, each with a card for its name, every 120 px; the top is 24 high. */
export const sideboard = (w: number, h = 190) =>
  fade(0, -26, w, 28, '#2A1822', [0, 0.45]) +
  rect(0, 0, w, h, 0, lin([WOOD[1]!, WOOD[2]!])) +
  fade(0, 22, w, 18, '#2A1822', [0.4, 0]) +
  range(6, i =>
    at(
      i * 120,
      0,
      rect(7, 36, 106, h - 48, 9, lin([WOOD[0]!, WOOD[1]!])) +
        ring(12, 41, 96, h - 58, 6, '#8A5344', 2, { opacity: 0.55 }) +
        ring(14, 43, 96, h - 58, 6, C.white, 1.2, { opacity: 0.25 }) +
        rect(14, 56, 92, 44, 7, BRASS) +
        rect(17, 59, 86, 38, 5, lin(['#FFFEFA', '#F8EBDB'])) +
        circle(60, 122, 8, BRASS) +
        circle(58, 119, 2.6, C.white, { opacity: 0.7 }),
    ),
  ) +
  rect(0, 0, w, 24, 0, lin(['#F3C39B', WOOD[0]!, WOOD[1]!])) +
  rect(0, 1, w, 3, 0, C.white, { opacity: 0.55 });

/**
 * The shadow under a thing, with its middle at x 55. `w` is half its width.
 */
const ground = (w = 38) => oval(55, 112, w, 6, '#3F2338', { opacity: 0.35 });

/** The guild's jar of buttons, closed, 84 wide and 104 high. */
function buttonJar(): string {
  // Seeded anew on each call, so the jar looks the same whenever it is drawn.
  const next = random(5);
  const glass = 'M16 22H68Q78 26 78 40V90Q78 102 66 102H18Q6 102 6 90V40Q6 26 16 22Z';
  // Buttons are laid from the bottom up, each a pixel higher on average, from about y 94 to 31, so
  // later ones cover earlier ones. The brown behind them fills the gaps. Glass edge and lid come
  // last, over the buttons.
  return (
    path(glass, '#EAF6F6', { opacity: 0.5 }) +
    clip(
      path(glass, '#000'),
      rect(0, 58, 84, 50, 0, '#8A5A52') +
        range(64, i =>
          sewnButton(10 + next() * 64, 98 - i - next() * 8, 6 + next() * 4, pick(KNOBS, Math.floor(next() * 9)), 2),
        ),
    ) +
    path(glass, 'none', { stroke: C.white, 'stroke-width': 2.6, opacity: 0.85 }) +
    path('M14 36Q13 60 15 84', 'none', {
      stroke: C.white,
      'stroke-width': 5,
      'stroke-linecap': 'round',
      opacity: 0.6,
    }) +
    rect(12, 8, 60, 16, 5, lin([C.blush[400], C.blush[600]])) +
    rect(14, 11, 56, 3, 1.5, C.white, { opacity: 0.5 }) +
    circle(42, 5, 6, BRASS)
  );
}

/** 110 x 122 each; they stand on y 112. */
const THINGS = {
  /** A hat on its stand: the members. */
  members: () =>
    ground(30) +
    rect(51, 62, 8, 46, 3, lin([C.gold[300], C.gold[500]], 'h')) +
    path('M30 112Q30 102 55 102Q80 102 80 112Z', lin([C.gold[300], C.gold[500]])) +
    path('M6 64Q55 38 104 64Q98 82 55 80Q12 82 6 64Z', lin(['#FBE8BE', '#E6C183'])) +
    path('M28 56Q26 20 55 20Q84 20 82 56Q55 46 28 56Z', lin(['#FFF3D6', '#F0D49A'])) +
    path('M27 46Q55 36 83 46L82 58Q55 48 28 58Z', C.blush[500]) +
    rose(78, 50, 11, ['#FFF6EA', '#F3C6B4']) +
    rose(66, 47, 8, ['#FFE1DF', '#E88A9C']),
  // The jar is 84 wide, so 13 brings its middle to 55, above the shadow. The emblems below do the
  // same: 7 + 48, 5 + 50, 6 + 49.
  donate: () => ground(36) + at(13, 9, buttonJar()),
  welfare: () => ground(38) + at(7, 22, emblem(48, 48, 'welfare', 104)),
  rank: () => ground(30) + at(5, 19, emblem(50, 48, 'arena', 106)),
  // The entry is looked up only when this is drawn; if MONEY lacked it, the call would throw then,
  // not on loading.
  funds: () => ground(42) + at(-2, 12, MONEY.guildFund!(), 0.9),
  shop: () => ground(36) + at(6, 20, emblem(49, 49, 'store', 104)),
} as const;
/**
 * Keeps the order written above, from members to shop.
 */
export const things = Object.keys(THINGS) as (keyof typeof THINGS)[];
export const thing = (name: keyof typeof THINGS) => THINGS[name]();
