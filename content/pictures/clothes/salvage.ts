import { at, drawing } from '../../art/kit/svg.ts';
import {
  basketBack,
  basketFront,
  blanket,
  blanketEdge,
  careLabel,
  clayWall,
  purr,
  tableFront,
  unravelling,
  woolCat,
  woolLight,
  wovenLabel,
} from '../../art/places/clothes/woolCorner.ts';
import type { Pictures } from '../../types.ts';

export default {
  'ui/salvage/wall.jpg': () => drawing(960, 460, clayWall(960, 460)),
  'ui/salvage/blanket.jpg': () => drawing(960, 1110, blanket(960, 1110)),
  'ui/salvage/edge.png': () => drawing(960, 40, blanketEdge(960)),
  'ui/salvage/sweater.png': () => drawing(260, 270, unravelling(), { scale: 2 }),
  'ui/salvage/cat.png': () => drawing(234, 234, at(0, 12, woolCat()), { scale: 2 }),
  'ui/salvage/basket_back.png': () => drawing(280, 50, basketBack(280), { scale: 1.5 }),
  'ui/salvage/basket.png': () => drawing(280, 128, basketFront(280), { scale: 1.5 }),
  'ui/salvage/label.png': () => drawing(160, 76, at(2, 5, wovenLabel(156, 64)), { scale: 1.5 }),
  'ui/salvage/label_on.png': () => drawing(160, 76, at(2, 5, wovenLabel(156, 64, { chosen: true })), { scale: 1.5 }),
  'ui/salvage/bar.png': () => drawing(960, 176, tableFront(960, 176)),
  'ui/salvage/purr.png': () => drawing(244, 134, at(6, 4, purr(232, 98))),
  'ui/salvage/light.png': () => drawing(168, 130, woolLight()),
  'ui/salvage/tab.png': () => drawing(164, 80, careLabel(false), { scale: 1.5 }),
  'ui/salvage/tab_on.png': () => drawing(164, 80, careLabel(true), { scale: 1.5 }),
} satisfies Pictures;
