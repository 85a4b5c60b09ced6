/*
 * Supplies the pieces of the place for guests' gifts, from the box and its bow to the cards and
 * the light behind them. Every entry wraps one helper's markup in a canvas and draws it only when
 * called.
 */
import { at, drawing } from '../../art/kit/svg.ts';
import {
  boxBow,
  chosenLight,
  doily,
  footShadow,
  giftBox,
  hollow,
  namedBoard,
  rays,
  storyCard,
} from '../../art/places/shops/keepsakes.ts';
import type { Pictures } from '../../types.ts';

/**
 * The two cards sit at (4, 4) and leave 4 at the right and 16 below: 4 + 340 of 360, and 4 + 150
 * of 170. The rays get 250, half the side of their square.
 */
export default {
  'ui/places/gifts/hollow.png': () => drawing(672, 620, hollow(672, 620), { scale9: [60, 60, 80, 60] }),
  'ui/places/gifts/board.png': () => drawing(628, 74, namedBoard(628), { scale: 1.5 }),
  'ui/places/gifts/foot.png': () => drawing(120, 24, footShadow()),
  'ui/places/gifts/chosen.png': () => drawing(160, 160, chosenLight(), { scale: 1.5 }),
  'ui/places/gifts/card.png': () => drawing(680, 360, at(4, 4, storyCard(672, 340))),
  'ui/places/gifts/doily.png': () => drawing(216, 216, doily(), { scale: 1.5 }),
  'ui/places/gifts/box.png': () => drawing(560, 520, giftBox()),
  'ui/places/gifts/tag.png': () => drawing(568, 170, at(4, 4, storyCard(560, 150))),
  'ui/places/gifts/rays.png': () => drawing(500, 500, rays(250)),
  'ui/places/gifts/bow.png': () => drawing(200, 130, boxBow(), { scale: 1.5 }),
} satisfies Pictures;
