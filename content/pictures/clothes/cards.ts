import { at, drawing, fading, glow, group, path, range } from '../../art/kit/svg.ts';
import {
  type CardQuality,
  cardBack,
  framed,
  type Portrait,
  painting,
  plate,
  velvet,
} from '../../art/places/clothes/memoryCards.ts';
import { head } from '../../art/places/windowHead.ts';
import { CARDS } from '../../ids/cards.ts';
import type { Pictures } from '../../types.ts';

/** How near she stands, where the usual distance doesn't do her suit justice. */
const PORTRAITS: Record<number, Portrait> = {
  10012: { near: 1.5, turn: -3 },
  10014: { near: 1.62, turn: -4 },
  10018: { near: 1.4, turn: -3, mood: 'idle' },
  10020: { near: 1.16, turn: 2 },
  10021: { near: 1.3, turn: 2 },
  10022: { near: 1.42, turn: -3 },
};
const USUAL: Portrait = { near: 1.4, turn: 2 };

/** Silver, lilac and gold frames have the numbers 3 to 1: the finest comes first. */
const FRAMES: [number, CardQuality][] = [[1, 5], [2, 4], [3, 3]]; // biome-ignore format: a table

export default {
  // Every suit that has a card is painted where its style, its colour and its motif say.
  ...Object.fromEntries(
    CARDS.flatMap(({ id }) => {
      const portrait = PORTRAITS[id] ?? USUAL;
      return [
        [`icon/cardIcon/${id}.png`, () => drawing(600, 800, painting(id, portrait))],
        [`icon/cardIcon/${id}_s.png`, () => drawing(600, 800, painting(id, portrait), { scale: 0.5 })],
      ];
    }),
  ),
  ...Object.fromEntries(
    FRAMES.flatMap(([number, quality]) => [
      [`ui/guardHeart/pic_kuang${number}.png`, () => drawing(640, 880, framed(quality))],
      [`ui/guardHeart/image-mzd${number}.png`, () => drawing(340, 70, at(2, 2, plate(quality, 336, 66)), { scale: 2 })],
    ]),
  ),
  /** The light round a card that is about to wake. */
  'ui/guardHeartBg/xzsh_bj.png': () =>
    drawing(
      740,
      740,
      range(24, i => {
        const ray = path(`M370 370L356 ${i % 2 ? 10 : 60}H384Z`, fading('#FFF1C9', 0, 0.6));
        return group(ray, { transform: `rotate(${15 * i} 370 370)` });
      }) + glow(370, 370, 360, '#FFE9B0', 0.85),
    ),
  'ui/guardHeart/asleep.png': () => drawing(640, 880, at(20, 40, cardBack(4)) + framed(4), { scale: 0.5 }),
  'ui/guardHeart/velvet.jpg': () => drawing(960, 1560, velvet(960, 1560)),
  'ui/guardHeart/awning.png': () => drawing(960, 130, head(['#8A6A9A', '#C9AFD6'], '#3B2446', 960)),
} satisfies Pictures;
