import type { Tables } from '#config/ConfigUtil';
import { eItemType as K } from '#config/itemTypes';
import type { MakeClothesConf, SuitDrawingConf } from '#config/rows/clothesMake';
import { diamonds } from '../awards.ts';
import { tableOf } from '../rows.ts';

/** Where drawings come from has a tab each: the story, bonds, and what is there for a while only. */
const [STORY, FOR_A_WHILE, BONDS] = [1, 2, 3];

/** The clothes that go into a piece, and how many scraps of which stars. */
type Recipe = [piece: number, from: [clothes: number, count: number][], scraps: [stars: number, count: number]];
interface Suit {
  type: number;
  unlock: string;
  diamonds: number;
  pieces: Recipe[];
}

const SUITS: Record<number, Suit> = {
  10004: {
    type: STORY,
    unlock: '通关故事2-2获得',
    diamonds: 60,
    pieces: [
      [120004, [[130003, 1]], [1, 4]],
      [30004, [[40003, 1], [10003, 1]], [1, 8]],
      [70004, [[70003, 1], [60003, 1]], [1, 6]],
      [130004, [[130003, 1], [150003, 1]], [2, 4]],
    ],
  },
  10009: {
    type: STORY,
    unlock: '通关故事3-2获得',
    diamonds: 90,
    pieces: [
      [20009, [[50004, 1], [20008, 2]], [2, 10]],
      [90009, [[130008, 1], [90008, 1]], [2, 6]],
      [130009, [[130008, 2], [130003, 1]], [2, 8]],
    ],
  },
  10012: {
    type: STORY,
    unlock: '通关故事4-1获得',
    diamonds: 90,
    pieces: [
      [50012, [[50006, 1], [20008, 1]], [2, 8]],
      [110012, [[30007, 2], [160006, 1]], [2, 6]],
      [30012, [[30004, 1], [30007, 1], [40002, 1]], [3, 6]],
      [70012, [[70007, 1], [70006, 1]], [2, 10]],
    ],
  },
  10015: {
    type: BONDS,
    unlock: '提升羁绊等级获得',
    diamonds: 90,
    pieces: [
      [30015, [[30007, 6], [10004, 1]], [2, 8]],
      [20015, [[40004, 1], [50004, 1]], [3, 6]],
      [130015, [[130008, 1], [120004, 1]], [3, 60]],
      [100015, [[120004, 2]], [3, 4]],
    ],
  },
  10016: {
    type: BONDS,
    unlock: '提升羁绊等级获得',
    diamonds: 120,
    pieces: [
      [40016, [[40004, 2], [30004, 1]], [3, 8]],
      [50016, [[50004, 2], [20008, 1]], [3, 12]],
      [130016, [[130007, 1], [120004, 1]], [3, 8]],
    ],
  },
  10024: {
    type: FOR_A_WHILE,
    unlock: '夜校课程获得',
    diamonds: 150,
    pieces: [
      [90024, [[10004, 2], [40004, 1]], [4, 6]],
      [130024, [[20008, 2], [90008, 2]], [4, 4]],
      [20024, [[20008, 2], [50004, 2], [40004, 2]], [5, 3]],
    ],
  },
}; // biome-ignore format: recipes are a table

/** What a window says of a piece follows from where its drawing comes from. */
const GET_TYPES: Record<number, number> = { [STORY]: 1, [BONDS]: 2, [FOR_A_WHILE]: 3 };

const suits = Object.entries(SUITS).map(([id, suit]) => ({ id: Number(id), ...suit }));

export default {
  SuitDrawingConf: tableOf(
    suits.map(({ id, type, unlock, diamonds: count }, index): [number, SuitDrawingConf] => [
      id,
      { suitId: id, type, index: index + 1, unlock, awards: [diamonds(count)] },
    ]),
  ),
  MakeClothesConf: tableOf(
    suits.flatMap(({ type, pieces }) =>
      pieces.map(([clothesId, costs, [stars, count]], index): [number, MakeClothesConf] => [
        clothesId,
        {
          clothesId,
          costs,
          otherCosts: [{ type: K.ITEM, id: 2000 + stars, count }],
          index: index + 1,
          getType: GET_TYPES[type]!,
        },
      ]),
    ),
  ),
} satisfies Partial<Tables>;
